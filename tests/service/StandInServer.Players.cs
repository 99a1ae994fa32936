/*
 * Keeps the player's documents and mails in memory and answers the storage and message box calls
 * from them. Changes stay for the life of the server, so a test can save or read something and
 * then look at Documents or Mails. Rewards go through Run, which changes the same blocks that the
 * game rule answers use.
 */
using KOL.Base;
using KOL.Base.Test;
using KOL.Storage;
using qo.Service.Storage;
using Sample;

namespace Tests;

public sealed partial class StandInServer
{
    /// <summary>The player's documents.</summary>
    public Dictionary<string, string> Documents { get; } = new() { ["notes"] = """{"day":1}""" };

    /// <summary>
    /// The first mail has no rewards, so it can be read but never pays. The second pays gems and
    /// stones.
    /// </summary>
    public List<RecvMessage> Mails { get; } =
    [
        new() { MessageId = "m1", Title = new LocalizedText { DefaultText = "Welcome" }, Status = new MessageStatus { CreatedAt = FirstDay } },
        new()
        {
            MessageId = "m2",
            Title = new LocalizedText { DefaultText = "A gift" },
            Rewards = [new KolItemUpdate { Type = typeof(Gem), AmountChange = 5 }, new KolItemUpdate { Type = typeof(Stuff), Id = "stone", AmountChange = 2 }],
            Status = new MessageStatus { CreatedAt = FirstDay },
        },
    ];

    void AnswerStorage()
    {
        Answer("/storage/api/loadalldata/", _ => new LoadAllDataResponse { Datas = Documents });
        // Keys without a document are left out of the answer and cause no error.
        Answer("/storage/api/loaddatas/", call => new LoadDatasResponse
        {
            Datas = call.Json["Keys"].Select(key => (string)key).Where(Documents.ContainsKey).ToDictionary(key => key, key => Documents[key]),
        });
        Answer("/storage/api/savedatas/", call =>
        {
            foreach (var (key, value) in call.Json["Datas"].ToObject<Dictionary<string, string>>()) Documents[key] = value;
            return new SaveDatasResponse();
        });
        Answer("/storage/api/patchdatas/", call =>
        {
            // A patch whose hash doesn't fit its data turns the document into "damaged", which a
            // test can see. A document that doesn't exist yet is patched from "{}".
            foreach (var (key, patch) in call.Json["Datas"].ToObject<Dictionary<string, PatchObj>>())
                Documents[key] = KolGameRuleHash.GetHash(patch.Data) == patch.Hash ? new JsonDelta().Patch(Documents.GetValueOrDefault(key, "{}"), patch.Data) : "damaged";
            return new PatchDatasResponse();
        });
    }

    void AnswerMail()
    {
        Answer("/messagebox/api/getmessagelist/", _ => new GetMessageListResponse { Messages = Mails });
        Answer("/messagebox/api/updatemessagestatus/", call =>
        {
            // Single throws for an id that no mail has.
            var mail = Mails.Single(mail => mail.MessageId == (string)call.Json["MessageId"]);
            mail.Status.ReadAt = DateTime.UtcNow;
            // Worked out before the flag below is set, so a mail pays once: asked twice for m2,
            // the first answer brings an update and the second an empty list.
            var pays = (bool)call.Json["RecieveReward"] && !mail.RewardReceived && mail.Rewards is not null;
            mail.RewardReceived |= pays;
            return new UpdateMessageStatusResponse
            {
                UpdatedMessageId = mail.MessageId,
                GameRuleDataUpdated = pays ? [Run(new KolUpdateMyItemsInputParam<SampleData> { Items = mail.Rewards })] : [],
            };
        });
    }
}
