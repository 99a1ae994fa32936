/*
 * Damages single members of a good save and starts the game with the result. The constructor plays
 * for a while and keeps the save as text; each try parses that text anew, changes the tree, and
 * hands it to Restart, which writes it and loads the game from it. One test damages the members in
 * turn and then uses the game through LookAround, another compares the undamaged parts, and the
 * last one blocks the file into which a damaged save would be put aside.
 */
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Vantor;

namespace Tests;

/// <summary>A save of another version, or one that somebody has edited: what can't be used costs no more than itself.</summary>
public partial class DamagedSaveTests : PlayerTests
{
    static readonly string SaveFile = DataFolder.File("user.dat");

    /// <summary>
    /// What can happen to a value. The token handed over is the value of a member, so to leave the
    /// member out its parent, the property, has to go.
    /// </summary>
    static readonly (string Name, Action<JToken> Do)[] Damages =
    [
        ("missing", static member => member.Parent.Remove()),
        ("null", static member => member.Replace(JValue.CreateNull())),
        ("a text", static member => member.Replace("gone")),
        ("a large number", static member => member.Replace(99_999_999_999)),
        ("a negative number", static member => member.Replace(-7)),
    ];

    /// <summary>
    /// What names one thing among many: a guid, a number or a table key. Guids are tried first, or
    /// only the digits in them would match. Without its key, the path
    /// UserCurrency.m_CurrencyDatas.Currency_Gold.Aggregate is the same as that of any other
    /// currency, and one of them is enough.
    /// </summary>
    [GeneratedRegex("[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}|[0-9]+|[A-Z][A-Za-z]*_\\w+")]
    private static partial Regex Keys { get; }

    /// <summary>
    /// The good save as text. Trees are made from it again and again, since damage changes them in
    /// place.
    /// </summary>
    readonly string json;

    public DamagedSaveTests()
    {
        NewPlayer.PlayForAWhile();
        User.Save();
        json = LocalSaveFile.LoadData(SaveFile);
    }

    /// <summary>Without a copy that could help.</summary>
    static void Restart(JObject save)
    {
        LocalSaveFile.SaveData(SaveFile, "1", save.ToString(Formatting.None));
        File.Delete(SaveFile + ".copy");
        DataManager.Instance.Initialize();
    }

    /// <summary>Every member once; what is said of one creature or currency holds for all. Many at a time, or it would take long.</summary>
    [Fact]
    public void EveryMemberMayBeDamaged()
    {
        const int Rounds = 15;
        var members = SaveTree(json).Descendants().OfType<JProperty>().Select(static member => member.Path).DistinctBy(static path => Keys.Replace(path, "")).ToList();
        foreach (var (name, damage) in Damages)
            for (var round = 0; round < Rounds; round++)
            {
                var save = SaveTree(json);
                // Round 0 takes members 0, 15, 30 and so on, round 1 takes 1, 16, 31. After 15
                // rounds each member has had its turn with this damage.
                var hit = members.Where((_, i) => i % Rounds == round).ToList();
                foreach (var path in hit)
                    if (save.SelectToken(path) is { } member) damage(member);
                try
                {
                    Restart(save);
                    LookAround();
                }
                catch (Exception error)
                {
                    // Names the damage and all members of the round, since the error alone doesn't
                    // tell which of them caused it.
                    Assert.Fail($"{name} in place of one of {string.Join(", ", hit)}: {error}");
                }
            }
    }

    [Theory]
    [InlineData("UserCurrency.m_CurrencyDatas.Currency_Gold.Aggregate")]
    [InlineData("UserAccount.m_Avatars")]
    [InlineData("UserField.FieldObjectDatas.FieldObject_000001.CreatedAt")]
    [InlineData("UserMail._mails[0].rewardData.ArtifactData")]
    public void TheOthersStayAsTheyWere(string path)
    {
        // The first name in the path is the part that may change: UserCurrency for the first row.
        var part = path[..path.IndexOf('.')];
        foreach (var (_, damage) in Damages)
        {
            var save = SaveTree(json);
            damage(save.SelectToken(path));
            Restart(save);
            // Starting the game counts a login, so the number is put back to that of the kept save
            // before the two are compared.
            User.Account.Statistics.logins = 1;
            Assert.Equal(Without(part, json), Without(part, DataManager.UserData.ToJson()));
        }
        // The damaged save must have been put aside under a name of its own.
        Assert.NotEmpty(Directory.GetFiles(DataFolder.Path, "user.dat.damaged*"));
    }

    /// <summary>A folder in the place of the copy stands for a disk that takes nothing more.</summary>
    [Fact]
    public void TheGameStartsWithoutRoomForACopy()
    {
        var taken = Directory.CreateDirectory(SaveFile + ".damaged1");
        try
        {
            var save = SaveTree(json);
            // A text where a number belongs, so that the start has something to mend and to put
            // aside.
            save["UserAccount"]["Xp"] = "gone";
            Restart(save);
            Assert.Equal((2, "Localize_Save_Mended"), (User.Creature.GetOwnCreatureCount(), SaveTrouble.Found));
        }
        finally
        {
            // Dispose deletes only files, so the folder has to go here, even when the test fails.
            taken.Delete();
        }
    }

    static string Without(string part, string json)
    {
        // Both sides of a comparison pass through here, so they are laid out alike and differ only
        // in content.
        var save = SaveTree(json);
        save.Remove(part);
        return save.ToString();
    }

    static JObject SaveTree(string json)
    {
        // Dates stay the texts that they are. Otherwise the reader would turn them into times,
        // which may be written in another form.
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None };
        return JObject.Load(reader);
    }

    /// <summary>As the lobby, its dots, its clocks and its screens do.</summary>
    static void LookAround()
    {
        // The values are of no interest. They are asked for because a damaged member may first
        // throw when something is worked out from it.
        _ = (CombatPower.GetPlayerPower(DataManager.UserData), User.Creature.CreatureDatas.Count > 0 ? User.Creature.PetInfo : default, User.Creature.GetSlotCount(), PlayerProfile.TamerProfile, PlayerProfile.UserInfo, PlayerProfile.ShownName);
        foreach (var creature in User.Creature.CreatureDatas.Values) _ = (CombatPower.GetCreaturePower(creature), creature.Name, creature.HasNotification());
        _ = (User.Formation.GetPlayerSlotInfo(ModeType.Campaign, ""), User.Formation.GetTimescale(ModeType.Campaign, ""), User.Stage.TableAreaData.Key, User.Account.MaxEnergy);
        foreach (var badge in Enum.GetValues<BadgeType>()) NotificationBadge.GetMark(badge);
        // From here on the data changes too: new days, weeks and months begin, and fields are set
        // and cleared.
        DataManager.UserData.StartDay();
        DataManager.UserData.StartWeek();
        DataManager.UserData.StartMonth();
        User.Stage.SetNextField();
        User.Field.ClearField();
        _ = User.Market.Slots.ConvertAll(slot => slot.rewardData is null ? default : slot.Price);
        _ = (User.Mail.GetMailDatas(true), User.IdleReward.GetCurrentRewards(), User.IdleReward.GetTimeToMaxCycles(), User.Quest.GetCurProgressingMissionData());
        foreach (var product in User.Shop.Products) _ = (product.CanPurchase(), product.ShouldRecharge());
        foreach (var dungeon in Table.Dungeon.Values) _ = (User.Dungeon.GetDungeonData(dungeon.Key).IsOpen(), User.Dungeon.GetDungeonData(dungeon.Key).GetRemainingOpenTime());
        foreach (var gacha in User.Gacha.GachaDatas.Values) gacha.GetProbs();
        User.Boost.GetActiveBoosts();
        Logic.Account.AddXp(1);
        foreach (var part in Enum.GetValues<SkinPart>()) User.Account.GetCostumeKey(part);
        User.Tutorial.IsAllComplete();
        // Saved last, so that writing what all these calls left behind is tried as well.
        User.Save();
    }

    public override void Dispose()
    {
        foreach (var file in Directory.GetFiles(DataFolder.Path, "user.dat.damaged*")) File.Delete(file);
        base.Dispose();
    }
}
