/*
 * Checks rewards, stored documents, request bodies and battle statistics by comparing what
 * SampleClient reports with what the server holds in Documents or received in Calls.
 * PatchDatasAsync compares a document with the content last known from the server and sends the
 * difference, or the whole text through savedatas when that content is in doubt or a difference
 * doesn't pay. LoadAllDataAsync supplies that known content, so the storage tests call it first.
 * JsonDelta, which makes and applies differences, is also tested on its own.
 */
using KOL.Base;
using KOL.LeaderBoard;
using KOL.UserBattle;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using qo.Service.Storage;
using Sample;

namespace Tests;

/// <summary>Mail, documents, boards and battles.</summary>
public class ServicePlayerTests : ServiceTests
{
    [Fact]
    public void ARewardIsThereBeforeTheAnswer()
    {
        Await(SampleClient.GameRule.GetMyGameData());
        Assert.Equal(["m1", "m2"], Await(SampleClient.MessageBox.GetMessageList()).Messages.Select(mail => mail.MessageId));
        Assert.Equal("m2", Await(SampleClient.MessageBox.UpdateMessageStatus(messageId: "m2")).UpdatedMessageId);
        var inventory = SampleClient.UserGameData.Inventory;
        // Nothing is fetched between the update and this line, so the reward must be in the
        // inventory by the time UpdateMessageStatus completes.
        Assert.Equal((15, 2), (inventory.Get<Gem>().GetQuantity(), inventory.GetResourceItem("stone").Current));
        // An empty id gives null and a log entry instead of an exception.
        Assert.Null(Await(SampleClient.MessageBox.UpdateMessageStatus(messageId: "")));
        Assert.Contains("MessageId Must Not be null or empty", Logged());
    }

    /// <summary>
    /// One mishap spoils the update; a second is left for whichever request comes next, so catching
    /// up may fail as well. In each case the 15 gems must arrive through later calls, as the update
    /// itself returns null.
    /// </summary>
    [Theory]
    [InlineData(Mishap.None)]
    [InlineData(Mishap.None, Mishap.None)]
    [InlineData(Mishap.None, Mishap.Nothing)]
    [InlineData(Mishap.Nothing)]
    public void ARewardIsSeenAlsoWhenItsAnswerWasLost(params Mishap[] mishaps)
    {
        Await(SampleClient.GameRule.GetMyGameData());
        server.Next(mishaps);
        Assert.Null(Await(SampleClient.MessageBox.UpdateMessageStatus(messageId: "m2")));
        // Each waits behind what the one before it brought about.
        Await(SampleClient.MessageBox.GetMessageList());
        Await(SampleClient.MessageBox.GetMessageList());
        Assert.Equal(15, SampleClient.UserGameData.Inventory.Get<Gem>().GetQuantity());
    }

    [Fact]
    public void ARewardIsSeenAlsoWhenItTookTwoTries()
    {
        Await(SampleClient.GameRule.GetMyGameData());
        server.Next(Mishap.GivenUp);
        // The caller does get an answer, but from the second try. A result that isn't null is
        // therefore no proof that the inventory is current, and the gems are checked separately.
        Assert.NotNull(Await(SampleClient.MessageBox.UpdateMessageStatus(messageId: "m2")));
        Await(SampleClient.MessageBox.GetMessageList());
        Assert.Equal(15, SampleClient.UserGameData.Inventory.Get<Gem>().GetQuantity());
    }

    [Fact]
    public void ADifferenceThatTookTwoTriesIsPutInOnce()
    {
        Await(SampleClient.Storage.LoadAllDataAsync());
        Await(SampleClient.Storage.PatchDatasAsync("notes", """{"list":[1]}"""));
        // Going from [1] to [1,2] inserts a 2 at index 1. Putting that in on both tries would give
        // [1,2,2], which the comparison with the server's document would catch.
        server.Next(Mishap.GivenUp);
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"list":[1,2]}""")));
        Assert.Equal("""{"list":[1,2]}""", server.Documents["notes"]);
    }

    [Fact]
    public void TheNextPlayerHasDocumentsOfTheirOwn()
    {
        Await(SampleClient.Storage.LoadAllDataAsync());
        // The account changes without a new load. If the first player's documents were still the
        // base, {"day":1} would look unchanged and never be sent, leaving the second player
        // without it.
        client.GetAccount().AccountId = "somebody else";
        server.Documents.Clear();
        Assert.Null(SampleClient.Storage.GetStorage());
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"day":1}""")));
        Assert.Equal("""{"day":1}""", server.Documents["notes"]);
    }

    [Fact]
    public void OfADocumentOnlyTheDifferenceIsSent()
    {
        Assert.True(Await(SampleClient.Storage.LoadAllDataAsync()));
        // The extra space doesn't count: values are compared, not text, so the load remains the
        // only call.
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"day": 1}""")));
        Assert.Single(server.Calls);
        // Both patches start before either is awaited. The second must be compared with what the
        // first sends, so its difference holds the hour but no day. The long fraction must keep
        // its digits.
        Task<bool>[] patches = [SampleClient.Storage.PatchDatasAsync("notes", """{"day":2}"""), SampleClient.Storage.PatchDatasAsync("notes", """{"day":2,"hour":1.00000000000001}""")];
        Assert.Equal([true, true], Await(Task.WhenAll(patches)));
        Assert.Equal("""{"day":2,"hour":1.00000000000001}""", server.Documents["notes"]);
        Assert.DoesNotContain("day", (string)server.Calls[^1].Json["Datas"]["notes"]["Data"]);
        Assert.False(Await(SampleClient.Storage.SaveDatasAsync("notes", "{", true)));
    }

    [Fact]
    public void WhatIsWrittenWhileADocumentIsOnItsWayIsSentToo()
    {
        Await(SampleClient.Storage.LoadAllDataAsync());
        var documents = new Dictionary<string, string> { ["notes"] = """{"day":2}""" };
        var first = SampleClient.Storage.PatchDatasAsync(documents);
        // The caller's dictionary changes while the first patch is under way. Had the client taken
        // this same dictionary as its known content, day 3 would look already sent and the second
        // patch would do nothing.
        documents["notes"] = """{"day":3}""";
        Await(first);
        Await(SampleClient.Storage.PatchDatasAsync(documents));
        Assert.Equal("""{"day":3}""", server.Documents["notes"]);
    }

    [Theory]
    [InlineData(Mishap.None)]
    [InlineData(Mishap.Refused)]
    public void AfterALostAnswerTheDocumentIsSentWhole(Mishap mishap)
    {
        Await(SampleClient.Storage.LoadAllDataAsync());
        // After a failure the client can't tell which list the server has, so a difference might
        // be applied to the wrong one. The next patch goes to savedatas with the full text.
        server.Next(mishap);
        Assert.False(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"list":[1,2]}""")));
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", """{"list":[2]}""")));
        Assert.Equal(("/storage/api/savedatas/", """{"list":[2]}"""), (server.Calls[^1].Path, server.Documents["notes"]));
    }

    [Fact]
    public void AListThatWasSortedIsSentWhole()
    {
        // Reversing 1000 to 1499 leaves no number in its place. A difference could keep just one
        // and would have to move the other 499, so the whole list is shorter.
        var numbers = Enumerable.Range(1000, 500);
        Await(SampleClient.Storage.LoadAllDataAsync());
        Await(SampleClient.Storage.SaveDatasAsync("notes", JsonConvert.SerializeObject(numbers), true));
        Assert.True(Await(SampleClient.Storage.PatchDatasAsync("notes", JsonConvert.SerializeObject(numbers.Reverse()))));
        Assert.Equal(("/storage/api/savedatas/", JsonConvert.SerializeObject(numbers.Reverse())), (server.Calls[^1].Path, server.Documents["notes"]));
    }

    const string Long = "The quick brown creature jumps over the lazy tamer and runs away.";

    /// <summary>
    /// [new] adds, [old,new] replaces and [old,0,0] removes. In a list marked "_t":"a", a key with
    /// an underscore is an old index and a plain key a new one: [1,2,3,4,5] loses the 2 at old
    /// index 1 and gains the 9 at new index 2. The order of properties makes no difference, hence
    /// null. A changed long text becomes a text patch followed by 0 and 2.
    /// </summary>
    [Theory]
    [InlineData("""{"a":1,"b":2}""", """{"b":3,"c":{}}""", """{"a":[1,0,0],"b":[2,3],"c":[{}]}""")]
    [InlineData("[1,2,3,4,5]", "[1,3,9,4,5]", """{"_t":"a","_1":[2,0,0],"2":[9]}""")]
    [InlineData("""{"a":[[1]]}""", """{"a":[[2],[1]]}""", """{"a":{"_t":"a","0":[[2]]}}""")]
    [InlineData("1", "[]", "[1,[]]")]
    [InlineData("1.5", "1.50001", "[1.5,1.50001]")]
    [InlineData("""{"a":1,"b":2}""", """{"b":2,"a":1}""", null)]
    [InlineData($"\"{Long}\"", "\"The quick red creature jumps over the lazy tamer and runs away.\"", """["@@ -7,13 +7,11 @@\n ick \n-brown\n+red\n  cre\n",0,2]""")]
    public void DifferencesHaveTheirForm(string before, string after, string expected)
    {
        var delta = new JsonDelta().Diff(before, after);
        Assert.Equal(expected, delta is null ? null : JToken.Parse(delta).ToString(Formatting.None));
        if (delta is not null) Assert.Equal(JToken.Parse(after).ToString(Formatting.None), new JsonDelta().Patch(before, delta));
    }

    /// <summary>
    /// With both ends of 3000 numbers changed, the 2 parts are the old and the new list as a pair,
    /// not a comparison by element. With just the last of 30000 changed, the 3 parts are the "_t"
    /// mark, one removal and one insertion.
    /// </summary>
    [Theory]
    [InlineData(3000, 0, 2999, 2)]
    [InlineData(30000, 29999, 29999, 3)]
    public void LongListsDontStopTheGame(int count, int first, int last, int parts)
    {
        var numbers = Enumerable.Range(0, count).ToArray();
        var before = JsonConvert.SerializeObject(numbers);
        numbers[first] = numbers[last] = -1;
        var after = JsonConvert.SerializeObject(numbers);
        var delta = new JsonDelta().Diff(before, after);
        Assert.Equal((parts, after), (JToken.Parse(delta).Count(), new JsonDelta().Patch(before, delta)));
    }

    [Fact]
    public void AnyTextCanBeChangedIntoAnyOther()
    {
        // The fixed seed makes a failure repeatable. The two dragons share the first half of their
        // surrogate pairs, so a comparison by char could cut one apart, and %, + and line breaks
        // test the escaping in text patches.
        var random = new Random(3);
        string[] letters = ["a", "b", " ", "\n", "%", "+", "한", "🐉", "🐲", "\""];
        for (var i = 0; i < 300; i++)
        {
            var (before, after) = (JsonConvert.ToString(Text()), JsonConvert.ToString(Text()));
            if (new JsonDelta().Diff(before, after) is { } delta) Assert.Equal(after, JsonConvert.ToString((string)JToken.Parse(new JsonDelta().Patch(before, delta))));
        }

        // Places 11 to 49 are mostly "x", which gives both texts a long similar middle between
        // random ends.
        string Text() => string.Concat(Enumerable.Range(0, 60).Select(place => place is > 10 and < 50 && random.Next(4) > 0 ? "x" : random.GetItems(letters, 1)[0]));
    }

    /// <summary>
    /// Each call is wrapped in a function so that it runs inside the test, after the server is set
    /// up. Bodies are compared as text, so the order of properties, the written nulls and spellings
    /// such as getswappleaderboard and NewstMessageId are all part of the form.
    /// </summary>
    public static TheoryData<string, Func<Task>, string> Requests => new()
    {
        { "/leaderboard/api/getsimpleleaderboard/", () => SampleClient.LeaderBoard.GetSimpleLeaderBoard("c", "b"), """{"BaseData":null,"ContentId":"c","BoardTag":"b","TopRankers":true,"NearbyGet":null,"SubViewId":"Default"}""" },
        { "/leaderboard/api/getswappleaderboard/", () => SampleClient.LeaderBoard.GetSwapLeaderBoard("c", "s", false, new Nearby()), """{"BaseData":null,"ContentId":"c","SeasonId":"s","TopRankers":false,"NearbyGet":{"UpperLimit":0,"LowerLimit":10}}""" },
        { "/tournament/api/increasemyscore/", () => SampleClient.Tournament.IncreaseMyScore("c", "s", 100), """{"BaseData":null,"ContentId":"c","SeasonId":"s","MyScoreInc":100,"MyStatParam":null,"ReturnChanges":false,"BattleInfo":{"ResultType":2,"OpponentProfileId":null,"OpponentScoreInc":0,"OpponentTags":null,"OpponentStatParam":null}}""" },
        { "/userbattle/api/dobattlefinish/", () => SampleClient.UserBattle.DoBattleFinish("b1", new DoBattleFinishRequest { ResultType = UserBattleResultType.Lose }), """{"BaseData":null,"ContentId":null,"SeasonId":null,"BattleId":"b1","ResultType":1,"PlayRecords":null,"Mine":null,"Opponent":null,"MyStatParam":null,"OpponentStatParam":null}""" },
        { "/userbattle/api/dobattlefinish/", () => SampleClient.UserBattle.DoBattleFinish("b1", UserBattleResultType.Draw), """{"BaseData":null,"ContentId":null,"SeasonId":null,"BattleId":"b1","ResultType":2,"PlayRecords":null,"Mine":null,"Opponent":null,"MyStatParam":null,"OpponentStatParam":null}""" },
        { "/messagebox/api/getmessagelist/", () => SampleClient.MessageBox.GetMessageList(), """{"BaseData":null,"IncludeBody":false,"MaxCountPerPage":100,"PagingMessageId":null,"NewstMessageId":null}""" },
    };

    [Theory]
    [MemberData(nameof(Requests))]
    public void RequestsTravelInTheirForm(string path, Func<Task> call, string body)
    {
        Await(call());
        var received = Assert.Single(server.Calls);
        Assert.Equal((path, body), (received.Path, received.Body));
    }

    [Fact]
    public void BattlesAreCountedByTheOpponentsTags()
    {
        // The loss sets the stored streak of 4 to 0, and rank 2 stays the best when 3 follows. The
        // tag x_y contains the separator itself and must still come back whole. The key without
        // the prefix lands in Stats, while D#bad, which has no suffix, doesn't.
        var stored = new Dictionary<string, long> { ["D#a_SW"] = 4, ["plain"] = 7, ["D#bad"] = 1 };
        KOL.Base.Extensions.DictionaryExtensions.Apply(stored, BattleStatTagUtil.MakeTagForSwapLeaderboard(["a", "x_y"], UserBattleResultType.Lose, 2));
        KOL.Base.Extensions.DictionaryExtensions.Apply(stored, BattleStatTagUtil.MakeTagWithRank(["a"], 50, 3));
        var stats = BattleStatTagUtil.GetStatistics(stored);
        var (a, xy) = (stats.BattleStatsWithTag["a"], stats.BattleStatsWithTag["x_y"]);
        Assert.Equal((1, 0, 2, 50, 1), (a.Losses, a.WinsStreight, a.BestRank, a.BestScore, xy.Losses));
        Assert.Equal("plain", Assert.Single(stats.Stats).Key);
        Assert.DoesNotContain("Default", JsonConvert.SerializeObject(stats));
    }
}
