/*
 * Exercises the cloud service against a real database file, cloud.db in the data folder, from
 * signing in to access rules, recovery from damage, arena opponents, the backup of the save and
 * remote settings. A test signs in first, starts cloud calls and passes their tasks to Wait, which
 * steps the game loop until they end. The file is shared by the tests, so it is deleted before the
 * first one and after each. Some tests go past the service and use DatabaseStore, SQL or raw bytes
 * to bring about a state that the service itself would refuse to write.
 */
using Newtonsoft.Json.Linq;
using Vantor;

namespace Tests;

public sealed class FirebaseManagerTests : PlayerTests
{
    static readonly string Database = DataFolder.File("cloud.db");

    static FirebaseManager Cloud => FirebaseManager.Instance;

    /// <summary>
    /// A run that was killed never reaches Dispose, so its files are removed once before the first
    /// test.
    /// </summary>
    static FirebaseManagerTests() => Forget();

    static void Forget()
    {
        // The pattern also catches files with a longer name, such as cloud.db.damaged1, which the
        // tests on damage leave behind.
        foreach (var file in Directory.GetFiles(DataFolder.Path, "cloud.db*")) File.Delete(file);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Deleting comes last, so that files written during base.Dispose go too.
        Forget();
    }

    /// <summary>Steps the world until the answer is there.</summary>
    static T Wait<T>(Task<T> task)
    {
        // The cast picks the overload without a result; without it this method would call itself
        // forever. Afterwards the task has ended, so Result does not block.
        Wait((Task)task);
        return task.Result;
    }

    static void Wait(Task task)
    {
        var end = DateTime.UtcNow.AddSeconds(10);
        while (!task.IsCompleted && DateTime.UtcNow < end)
        {
            // Blocking here instead would stop the loop, and with it whatever the task needs from
            // a frame.
            Loop.Step(1 / 60f);
            Thread.Sleep(1);
        }
        // GetResult throws the task's own exception, not an AggregateException around it. Tests
        // that expect UnauthorizedAccessException rely on this, as Assert.Throws wants the exact
        // type.
        task.GetAwaiter().GetResult();
    }

    static void WaitUntil(Func<bool> condition) => Wait(Tasks.Until(condition, TestContext.Current.CancellationToken));

    static void SignIn()
    {
        Wait(Cloud.InitializeAsync());
        Assert.True(Wait(Cloud.SignInAnonymouslyAsync()));
    }

    [Fact]
    public void RecordsOutliveTheProgramAndAreOnesOwn()
    {
        SignIn();
        var me = Cloud.GetAuthUserId();
        Assert.True(Wait(Cloud.Write(me, "mine")));
        // A write under a foreign id is answered with false, while AddAdmin throws for one.
        Assert.False(Wait(Cloud.Write("somebody", "mine")));
        // Child checks the key at once, before there is any task, so no Wait is needed. A key must
        // be neither empty nor lead out of its parent.
        Assert.Throws<ArgumentException>(() => Cloud.Ref.Child("users").Child("../admins"));
        Assert.Throws<ArgumentException>(() => Cloud.Ref.Child("users").Child(""));

        // Starting the loop anew stands for a restart of the program, so the value read below must
        // have outlived it.
        Loop.Start();
        SignIn();

        Assert.Equal("mine", Wait(Cloud.Read(me)));
        Assert.Null(Wait(Cloud.Read("somebody")));
        Assert.Empty(Wait(Cloud.GetAdmins()));
        Assert.InRange(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() - Wait(Cloud.Timestamp()), -5000, 5000);
    }

    [Fact]
    public void UpdatesKeepOtherMembersAndSettingReplacesAll()
    {
        SignIn();
        var mine = Cloud.Ref.Child("scores").Child(Cloud.GetAuthUserId());
        Wait(mine.SetValueAsync(JObject.Parse("""{ "a": 1, "b": { "c": "2026-01-01T00:00:00Z", "d": [1, 2] } }""")));
        // An update merges: a becomes 2, the null for e leaves no member behind, and b is not
        // mentioned and stays.
        Wait(mine.UpdateChildrenAsync(new JObject { ["a"] = 2, ["e"] = null }));
        Assert.Equal("""{"a":2,"b":{"c":"2026-01-01T00:00:00Z","d":[1,2]}}""", Wait(mine.GetValueAsync()).Value.ToString(Newtonsoft.Json.Formatting.None));
        Wait(mine.Child("b").SetValueAsync("text"));
        // The text has replaced b with all its members. Writing a child below a text turns it into
        // an object again, so only c is left and d does not come back.
        Wait(mine.Child("b").Child("c").SetValueAsync(3));
        Assert.Equal("""{"a":2,"b":{"c":3}}""", Wait(mine.GetValueAsync()).Value.ToString(Newtonsoft.Json.Formatting.None));
        // Setting null removes the record.
        Wait(mine.SetValueAsync(null));
        Assert.False(Wait(mine.GetValueAsync()).Exists);
    }

    [Fact]
    public void EverybodyMayJoinTheAdminsAndNobodyElseFor()
    {
        SignIn();
        var me = Cloud.GetAuthUserId();
        Assert.Throws<UnauthorizedAccessException>(() => Wait(Cloud.AddAdmin("somebody")));
        Assert.True(Wait(Cloud.AddAdmin(me)));
        Assert.False(Wait(Cloud.AddAdmin(me)));
        // This transaction would empty the list, and with it remove an admin. It must be refused,
        // and the list must stay as it was.
        Assert.Throws<UnauthorizedAccessException>(() => Wait(Cloud.Ref.Child("admins").RunTransaction(static _ => new JArray())));
        Assert.Equal([me], Wait(Cloud.GetAdmins()));
    }

    /// <summary>Two programs have the file open.</summary>
    [Fact]
    public void NoChangeGetsLost()
    {
        using var first = DatabaseStore.Open(Database);
        using var second = DatabaseStore.Open(Database);
        // Fifty pairs of stores make 100 changes from several threads. Reading and writing have to
        // be one step: if two callers both read 7 and both wrote 8, the count would end below 100.
        // The first caller gets null and writes 1.
        Parallel.ForEach(Enumerable.Repeat(new[] { first, second }, 50).SelectMany(both => both), store => store.Change("count", known => ((int?)known ?? 0) + 1));
        Assert.Equal(100, (int)first.Read("count"));
    }

    [Fact]
    public void ADamagedDatabaseIsSetAside()
    {
        // This is no database at all, which shows on first use. Signing in must still work, on a
        // new file, with the old one kept under another name.
        File.WriteAllText(Database, new string('x', 5000));
        SignIn();
        Assert.True(Wait(Cloud.Write(Cloud.GetAuthUserId(), "mine")));
        Assert.True(File.Exists(Database + ".damaged1"));
    }

    /// <summary>Only whoever reads that page would notice, and the arena would stay empty.</summary>
    [Fact]
    public void SoIsOneThatIsDamagedInTheMiddle()
    {
        const int PageSize = 4096;
        using (var store = DatabaseStore.Open(Database))
            for (var i = 0; i < 100; i++) store.Write($"users/{i}", new string('x', 500));
        using (var file = File.OpenWrite(Database))
        {
            // Whole-number division finds the start of the middle page: with 20 pages it is 20 / 2
            // * 4096 = 40960. The header on the first page stays intact, so the file still passes
            // for a database.
            file.Position = file.Length / PageSize / 2 * PageSize;
            file.Write(new byte[PageSize]);
        }
        using var log = new HeardLog(isProvoked: true);
        using var opened = DatabaseStore.Open(Database);
        // Opening alone has to find the damage, so the store already begins empty here.
        Assert.Null(opened.Read("users"));
        Assert.True(File.Exists(Database + ".damaged1"));
    }

    [Fact]
    public void AValueThatCantBeReadTakesNoOthersAlong()
    {
        SignIn();
        Wait(Opponents.MoveIn());
        // Without pooling the file is closed at the end of the block; a pooled connection would
        // keep it open and in the way of deleting.
        using (var damage = new Microsoft.Data.Sqlite.SqliteConnection($"Data Source={Database};Pooling=False"))
        {
            damage.Open();
            using var command = damage.CreateCommand();
            // The new value is not valid JSON. It hits the score of one opponent and the save of
            // another, so each list below lacks just one of twelve.
            command.CommandText = "UPDATE leaf SET value = '12}4' WHERE path IN ('scores/rival04/score', 'users/rival05/userData')";
            Assert.Equal(2, command.ExecuteNonQuery());
        }
        Assert.Equal((11, 11), (Wait(RankingManager.Instance.GetRankingsAsync(100)).Count, Wait(PvPManager.Instance.GetOpponents()).Count));
        // Moving in again mends the score that could not be read.
        Wait(Opponents.MoveIn());
        Assert.Equal(12, Wait(RankingManager.Instance.GetRankingsAsync(100)).Count);
    }

    [Fact]
    public void OpponentsOfGrowingStrengthWaitInTheArena()
    {
        SignIn();
        Wait(Opponents.MoveIn());
        // The second call must not add anybody, so the count below stays at twelve.
        Wait(Opponents.MoveIn());
        var ranking = Wait(RankingManager.Instance.GetRankingsAsync(100));
        Assert.Equal(12, ranking.Count);
        // Keys such as rival04 have two digits, so their order as text is that of their numbers,
        // and the ranking must run from the highest down.
        Assert.Equal(ranking.Select(player => player.Key).OrderDescending(), ranking.Select(player => player.Key));
        Assert.Equal("Old Wren", ranking[0].PlayerName);

        foreach (var record in Wait(Cloud.Ref.Child("users").GetValueAsync()).Children)
        {
            var user = PvPManager.Instance.Deserialize<User>(CompressUtility.Decompress((string)record.Child("userData").Value));
            Assert.Equal(record.Key, user.UserAccount.UserId);
            Assert.InRange(user.UserFormation.GetSlotInfos(ModeType.Arena, "").Count, 2, 5);
            // Others have more creatures, too, than those who fight.
            Assert.True(ranking.Find(player => player.Key == record.Key).Score > 5 * CombatPower.GetPlayerPower(user));
        }
    }

    /// <summary>Those who moved in long ago keep up with the tables, and players keep the scores that they made.</summary>
    [Fact]
    public void OldScoresOfOpponentsAreMadeAnew()
    {
        SignIn();
        Wait(Opponents.MoveIn());
        var today = Scores();
        var store = FirebaseManager.Instance.Default.Store;
        // Written straight to the store, because the service refuses to write for others.
        store.Write("scores/rival04/score", 7);
        store.Write("scores/somebody", new JObject { ["playerName"] = "Mira", ["score"] = 7 });
        Wait(Opponents.MoveIn());
        // rival04 has its computed score back, while Mira, who is no opponent, keeps 7 and comes
        // last.
        Assert.Equal([.. today, ("Mira", 7)], Scores());

        static (string, long)[] Scores() => [.. Wait(RankingManager.Instance.GetRankingsAsync(100)).Select(static player => (player.PlayerName, player.Score))];
    }

    [Fact]
    public void TheSaveIsCopiedIntoTheDatabase()
    {
        SignIn();
        User.Account.Rename("Mira");
        DataBackupManager.Instance.Initialize();
        var mine = Cloud.Ref.Child("users").Child(Cloud.GetAuthUserId());
        while (!Wait(mine.GetValueAsync()).Exists) Loop.Step(1 / 60f);
        var record = Wait(mine.GetValueAsync());
        Assert.Equal("Mira", (string)record.Child("nickname").Value);
        Assert.Equal("Mira", JsonHelper.DeserializeObject<User>(CompressUtility.Decompress((string)record.Child("userData").Value)).UserAccount.Nickname);

        // No frame comes while the game is paused.
        User.Account.Rename("Momo");
        DataBackupManager.Instance.OnApplicationPause(true);
        // This waits without stepping the loop, as Wait would supply the very frames that a paused
        // game lacks.
        Assert.True(SpinWait.SpinUntil(() => (string)mine.GetValueAsync().Result.Child("nickname").Value == "Momo", 10000));

        // A record is no upload, and those alone are read one by one.
        Assert.Null(Wait(PvPManager.Instance.GetUser(Cloud.GetAuthUserId())));
    }

    [Fact]
    public void RemoteSettingsComeFromAFile()
    {
        File.WriteAllText(DataFolder.File("remote.json"), """{ "flag": "yes", "number": 12.5, "thing": { "x": 3, "y": 4 } }""");
        // The file wins over a default, so number is 12.5 and not 1. The default stands where the
        // file has nothing, as for text, and a key known to neither gives the default of its type.
        Cloud.SetRemoteConfigDefaultValue(new() { ["number"] = 1, ["text"] = "usual" });
        SignIn();
        WaitUntil(() => Cloud.RemoteConfigStatus == RemoteConfigStatus.Initialized);
        File.Delete(DataFolder.File("remote.json"));

        Assert.True(Cloud.GetRemoteConfigValue<bool>("flag"));
        Assert.Equal((12.5, "usual", 0), (Cloud.GetRemoteConfigValue<double>("number"), Cloud.GetRemoteConfigValue<string>("text"), Cloud.GetRemoteConfigValue<int>("missing")));
        Assert.Equal((new Position(3, 4), default), (Cloud.GetRemoteConfigValue<Position>("thing"), Cloud.GetRemoteConfigValue<Position>("missing")));
    }
}
