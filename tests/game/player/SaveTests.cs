/*
 * Checks what the next start of the game makes of the player's save. A test typically changes
 * User, saves, alters user.dat or its .copy on disk, calls Restart, and then looks at User, at
 * SaveTrouble.Found and at the files with .damaged in their names. Saves are written behind the
 * caller, so WriteBehind.Finish has to come before a test reads, replaces or deletes the files
 * with File directly. The clock is static and shared as well, which is why Dispose sets it again
 * after each test.
 */
using Vantor;

namespace Tests;

public class SaveTests : PlayerTests
{
    static readonly string SaveFile = DataFolder.File("user.dat");

    /// <summary>
    /// Stands for closing the game and opening it again. It runs in the same process, so a clock
    /// that a test has set still holds during the start.
    /// </summary>
    static void Restart() => DataManager.Instance.Initialize();

    /// <summary>
    /// Changes the JSON but keeps the version that was read, and writes through LocalSaveFile, so
    /// the file still loads as a regular save. One call leaves the previous content in the copy.
    /// After two calls the copy holds changed content too, so a test that wants no help from the
    /// copy calls it twice.
    /// </summary>
    static void Rewrite(Func<string, string> change)
    {
        LocalSaveFile.LoadData(SaveFile, out var version, out var json);
        LocalSaveFile.SaveData(SaveFile, version, change(json));
    }

    [Fact]
    public void ANewPlayerLeavesAWholeFileAndFindsItAgain()
    {
        // Nothing has called User.Save here yet: the first start alone must have written the file.
        Assert.StartsWith("{\"m_Filename\":null,\"UserAccount\":{", LocalSaveFile.LoadData(SaveFile));
        // Assert.Equal compares sequences in order, so a part that moves within the file fails
        // here as well as one that is missing.
        Assert.Equal(["m_Filename", .. User.PartNames], LocalSaveFile.LoadJsonObject(SaveFile).Properties().Select(static part => part.Name));
        User.Currency.Gold.Add(7);
        User.Save();
        // Read after the Add instead of expecting 7, so gold that a new player begins with doesn't
        // matter.
        var gold = User.Currency.Gold.Balance;

        Restart();

        // Two logins: the start before the test and the Restart above.
        Assert.Equal((gold, 2), (User.Currency.Gold.Balance, User.Account.Statistics.logins));
    }

    /// <summary>
    /// Shows three ways to lack a part: the name is missing, its value is null, or its value is a
    /// number where an object belongs.
    /// </summary>
    static string WithoutSomeParts(string json)
    {
        var save = Newtonsoft.Json.Linq.JObject.Parse(json);
        save.Remove("UserUnlock");
        save["UserBoost"] = null;
        save["UserWings"] = 3;
        return save.ToString();
    }

    /// <summary>Older games knew less, newer ones may know more: their copies are no wiser.</summary>
    [Theory]
    [InlineData(1, 1, "Localize_Save_Restored")]
    [InlineData(2, 0, null)]
    public void PartsThatTheFileLacksComeFromTheCopyOrBeginAnew(int times, int boosts, string told)
    {
        User.Currency.Gold.Add(7);
        User.Boost.AddBoost("Boost_00001", 3600);
        User.Save();
        var gold = User.Currency.Gold.Balance;
        // After one rewrite the copy still has the whole save, so the boost comes back and the
        // player is told. After two, the copy lacks the same parts: UserBoost begins with 0 boosts
        // and nothing is reported. The gold is in a part that was left alone and stays in both
        // cases.
        for (var i = 0; i < times; i++) Rewrite(WithoutSomeParts);

        Restart();

        Assert.Equal((gold, boosts, told), (User.Currency.Gold.Balance, User.Boost.GetActiveBoosts().Count, SaveTrouble.Found));
        // Whether it came from the copy or began anew, UserUnlock must have an entry for each row
        // of the table.
        Assert.Equal(Table.Unlock.Values.Count, User.Unlock.UnlockDatas.Count);
    }

    /// <summary>The game that wrote the save didn't have the part yet. Nothing was lost, so no file is put aside.</summary>
    [Fact]
    public void AnyPartMayHaveComeLater()
    {
        // Read once, before the loop, so that each round lacks exactly one part and not those of
        // the earlier rounds too.
        var json = LocalSaveFile.LoadData(SaveFile);
        foreach (var part in User.PartNames)
        {
            var save = SaveContainer.ReadTree(json);
            save.Remove(part);
            SaveContainer.Write(SaveFile, "1", flag: false, save.ToString(), hasChecksum: true);
            Restart();
            // The start may have left writes waiting. They must be done before Damaged lists the
            // folder and before the next round writes the same file.
            WriteBehind.Finish();
            Assert.Null(SaveTrouble.Found);
            Assert.Empty(Damaged());
        }
    }

    /// <summary>Or nothing would happen until the old time comes again.</summary>
    [Fact]
    public void ClocksMayBeSetBack()
    {
        User.Mail.OnReceiveMail(RewardData.Create("Item_Gem", 1), MailType.FreeReward);
        // From here on the parts store times around day 400, which all lie in the future once the
        // clock goes back to day 3.
        SetClock(Monday.AddDays(400));
        User.Account.UpdateOfflineTime();
        User.Account.StartDay();
        User.Account.UpdateWeeklyResetTime();
        User.IdleReward.lastProductionTime = FixedDateTime.UtcNow;
        User.Market.Restock();
        User.Boost.AddBoost("Boost_00001", 3600);
        User.Dungeon.GetDungeonData("Dungeon_001").ForceOpen();
        User.Field.AddFieldObjectData("FieldObject_000001").CapturedAt = FixedDateTime.UtcNow;
        User.Save();

        SetClock(Monday.AddDays(3));
        Restart();

        // The days count from Monday again: 3, not 400.
        Assert.Equal((3, 3, null), (User.Account.playdays, User.Account.GetPlaydays(), SaveTrouble.Found));
        Assert.False(User.Mail.GetMailDatas()[0].IsExpired());
        // The boost was to end an hour after day 400. Without a correction it would have 397 days
        // and one hour left on day 3. It gets its one hour.
        Assert.Equal(TimeSpan.FromHours(1), User.Boost.GetBoostData("Boost_00001").GetRemainingTime());
        Assert.Equal(TimeSpan.FromSeconds(Table.Define.MARKET_REROLL_TIME), User.Market.GetResetRemainingTime());
        Assert.True(User.Dungeon.GetDungeonData("Dungeon_001").IsForceOpened());

        // Day 10 is still long before day 400, so these checks pass only if the stored times were
        // brought back to the new clock. A time left at day 400 would keep the dungeon open and
        // the weekly reset, the respawn and the production waiting.
        Wait(TimeSpan.FromDays(7));
        Assert.False(User.Dungeon.GetDungeonData("Dungeon_001").IsForceOpened());
        Assert.True(User.Account.ShouldResetWeekly());
        Assert.True(User.Field.GetFieldObjectData("FieldObject_000001").IsRespawnTimePassed());
        Assert.True(User.IdleReward.UpdateProduction());
    }

    /// <summary>One start in 1970, and the next one today.</summary>
    [Fact]
    public void AFlatBatteryEmptiesNoMailbox()
    {
        User.Mail.OnReceiveMail(RewardData.Create("Item_Gem", 1), MailType.ShopPurchase);
        User.Save();
        // Both starts save nothing by hand, but the second one works with whatever the first made
        // of the stored times. If the mail had been dated back to 1970, it would have expired by
        // the second start.
        foreach (var now in new[] { DateTime.UnixEpoch.AddMinutes(1), Monday.AddDays(1) })
        {
            SetClock(now);
            Restart();
        }
        Assert.Equal((false, 1), (Assert.Single(User.Mail.GetMailDatas()).IsExpired(), User.Account.GetPlaydays()));
    }

    /// <summary>It is of another kind afterwards, which is no damage.</summary>
    [Fact]
    public void APresentMayBeOpenedOnItsWay()
    {
        // Whichever item group comes first in the table will do. First throws if there is none, so
        // the test can't pass without a present.
        User.Mail.OnReceiveMail(RewardData.Create(Table.Item.Values.First(static item => item.type == ItemType.ItemGroup).Key, 1), MailType.ShopPurchase);
        User.Save();
        Restart();
        Assert.Empty(Damaged());
    }

    [Fact]
    public void ASaveThatKnowsNothingBeginsAtTheFirstLevel()
    {
        // Twice, so that the copy is empty too. Otherwise the parts would come from there and
        // SaveTrouble would report it.
        for (var i = 0; i < 2; i++) Rewrite(_ => "{}");
        Restart();
        // With no UserId in the save, the account takes the id of the device.
        Assert.Equal((1, 1, Device.Id), (User.Account.Level, User.Stage.FieldLevel, User.Account.UserId));
        Assert.Null(SaveTrouble.Found);
    }

    /// <summary>What goes on in the meantime, such as a new day, must not write over it.</summary>
    [Fact]
    public void ASaveThatCantBeStartedStaysAsItIs()
    {
        // A write still waiting could change the file between the two reads and look like a fault
        // of the start.
        WriteBehind.Finish();
        var saved = File.ReadAllBytes(SaveFile);
        // No part starts without a clock.
        FixedDateTime.Timestamp = long.MaxValue;
        Assert.ThrowsAny<Exception>(Restart);
        // A start that fails leaves no UserData behind, so there is no half-loaded player that
        // could be saved over the file.
        Assert.Null(DataManager.UserData);
        Assert.Equal(saved, File.ReadAllBytes(SaveFile));
    }

    [Fact]
    public void ADamagedFileIsKeptAndTheCopyStepsIn()
    {
        User.Account.Rename("Mira");
        SaveTwice();
        // An opening brace alone is not a readable save, but it is content that can be recognised
        // in the file put aside.
        File.WriteAllText(SaveFile, "{");

        Restart();

        Assert.Equal(("Mira", "Localize_Save_Restored"), (User.Account.Nickname, SaveTrouble.Found));
        Assert.Equal("{", File.ReadAllText(Assert.Single(Damaged())));
        // The start writes the save again. The copy must still have the name after that, and not
        // the damaged content.
        WriteBehind.Finish();
        Assert.Contains("Mira", LocalSaveFile.LoadData(SaveFile + ".copy"));
    }

    /// <summary>By a backup, for longer than the game waits. Only what can be read can be damaged.</summary>
    [Theory]
    [InlineData("", true)]
    [InlineData(".copy", false)]
    public void ASaveThatSomebodyHasOpenStaysAsItIs(string held, bool isFileWhole)
    {
        User.Account.Rename("Mira");
        SaveTwice();
        // A start reads the copy only if it needs it. To make a held copy matter, the file itself
        // has to be damaged first.
        if (!isFileWhole) File.WriteAllText(SaveFile, "{");
        var before = Files();
        // FileShare.None refuses further opens until the stream is disposed. The using covers just
        // the next statement, so Restart runs while the file is held, and the files can be read
        // again for the comparison after it.
        using (new FileStream(SaveFile + held, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Contains("another program", Assert.Throws<IOException>(Restart).Message);
        // Nothing was put aside, rewritten or added while the file was held, not even the damaged
        // one.
        Assert.Equal(before, Files());

        Restart();
        Assert.Equal(("Mira", isFileWhole ? null : "Localize_Save_Restored"), (User.Account.Nickname, SaveTrouble.Found));

        // Each string is a path followed by the bytes in hex, so a changed name and a changed
        // content both show. GetFiles promises no order, hence the sorting.
        static string[] Files() => [.. Directory.GetFiles(DataFolder.Path, "user.dat*").Order().Select(static file => file + Convert.ToHexString(File.ReadAllBytes(file)))];
    }

    /// <summary>A new game there would write over it when the disk is back.</summary>
    [Fact]
    public void ASaveOnADiskThatIsMissingIsWaitedFor()
    {
        // Creating a symbolic link on Windows needs a privilege that the account may lack. The
        // test then passes without checking anything.
        if (OperatingSystem.IsWindows()) return;
        User.Account.Rename("Mira");
        SaveTwice();
        var disk = DataFolder.File("disk");
        var content = File.ReadAllBytes(SaveFile);
        LocalSaveFile.DeleteFile(SaveFile);
        // The folder it points to doesn't exist yet. The name is there but can't be opened, which
        // differs from a file that is gone.
        File.CreateSymbolicLink(SaveFile, Path.Combine(disk, "user.dat"));
        try
        {
            Assert.Throws<IOException>(Restart);
            // The disk is back with its old content, and the same start that threw must now find
            // the player.
            Directory.CreateDirectory(disk);
            File.WriteAllBytes(Path.Combine(disk, "user.dat"), content);
            Restart();
            Assert.Equal("Mira", User.Account.Nickname);
        }
        finally
        {
            // The link has to go as well, or it would stay in the data folder and point to
            // nothing.
            LocalSaveFile.DeleteFile(SaveFile);
            Directory.Delete(disk, recursive: true);
        }
    }

    /// <summary>They once ended every start.</summary>
    [Fact]
    public void OfTwoProductsWithOneKeyTheFirstStays()
    {
        User.Shop.Stock("Shop_1000100_1", FixedDateTime.UtcNow);
        User.Shop.Products[0].Offer();
        User.Save();
        // Puts an entry with the same key and 3 purchases in front of the real one. The second
        // pass adds another, so the file ends with three entries and the copy with two. One
        // product with a count of 3 shows that the first entry won.
        for (var i = 0; i < 2; i++) Rewrite(json => json.Replace("\"m_Products\":[", "\"m_Products\":[{\"Key\":\"Shop_1000100_1\",\"purchaseCount\":3},"));
        Restart();
        Assert.Equal(3, Assert.Single(User.Shop.Products).purchaseCount);
    }

    /// <summary>Somebody has deleted it to begin anew, or a cleaning program did.</summary>
    [Fact]
    public void TheCopyOfASaveThatIsGoneIsKept()
    {
        User.Account.Rename("Mira");
        SaveTwice();
        File.Delete(SaveFile);

        Restart();
        // These saves push the new player into the copy too. Mira survives only because the start
        // had put the old copy aside.
        SaveTwice();

        Assert.Equal((1, "Localize_Save_Gone"), (User.Account.Statistics.logins, SaveTrouble.Found));
        Assert.Contains("Mira", LocalSaveFile.LoadData(Assert.Single(Damaged())));
    }

    [Fact]
    public void ASaveFromAnotherDeviceKeepsItsAccount()
    {
        // The task advances with the game loop, so the loop is stepped by hand until it is done.
        // Blocking on the task would stop the steps it waits for.
        var opening = FirebaseManager.Instance.InitializeAsync();
        while (!opening.IsCompleted) Loop.Step();
        User.Save();
        Rewrite(json => json.Replace(Device.Id, "0123456789abcdef0123456789abcdef"));

        Restart();

        // The id in the save wins over that of the device, and the sign-in has to follow it. If
        // they differed, the player would go on under another account.
        Assert.Equal((User.Account.UserId, "0123456789abcdef0123456789abcdef"), (FirebaseManager.Instance.GetAuthUserId(), User.Account.UserId));
        Assert.False(User.Account.HasNickname());
    }

    [Fact]
    public void WithoutACopyThePlayerBeginsAnew()
    {
        User.Account.Rename("Mira");
        // A write that finished later would put a whole file back over the damaged one.
        WriteBehind.Finish();
        File.WriteAllText(SaveFile, "{");
        File.Delete(SaveFile + ".copy");

        Restart();

        Assert.NotEqual("Mira", User.Account.Nickname);
        Assert.Equal((1, "Localize_Save_Lost"), (User.Account.Level, SaveTrouble.Found));
        // The loss is told at one start. The new player has been saved by then, so the next start
        // finds nothing wrong.
        Restart();
        Assert.Null(SaveTrouble.Found);
    }

    /// <summary>A folder in the place of the file stands for a disk that takes nothing more.</summary>
    [Fact]
    public void AFullDiskIsSaidOnceAndTriedAgain()
    {
        WriteBehind.Finish();
        // The save is written to .new first, so a folder of that name makes the write fail while
        // user.dat stays whole.
        Directory.CreateDirectory(SaveFile + ".new");
        User.Account.Rename("Mira");
        SaveTwice();
        Directory.Delete(SaveFile + ".new");
        Assert.DoesNotContain("Mira", LocalSaveFile.LoadData(SaveFile));

        // Nothing has changed since the failed attempts. The save must still be written, so a
        // failed write may not count as done.
        User.Save();
        Assert.Contains("Mira", LocalSaveFile.LoadData(SaveFile));
    }

    [Fact]
    public void WithoutRoomForACopyTheSaveIsWrittenAllTheSame()
    {
        User.Account.Rename("Mira");
        SaveTwice();
        // Blocks only the copy: the file takes Juno while the copy keeps the last content it could
        // get, Mira.
        Directory.CreateDirectory(SaveFile + ".copy.new");
        User.Account.Rename("Juno");
        SaveTwice();
        Directory.Delete(SaveFile + ".copy.new");
        Assert.Equal((true, true), (LocalSaveFile.LoadData(SaveFile).Contains("Juno"), LocalSaveFile.LoadData(SaveFile + ".copy").Contains("Mira")));
    }

    [Fact]
    public void TheSaverWritesOnRequestAndEveryFiveSeconds()
    {
        User.Account.Rename("Asked");
        DataSyncManager.Instance.Synchronize();
        Loop.Step(0.1f);
        Assert.Contains("Asked", LocalSaveFile.LoadData(SaveFile));

        User.Account.Rename("Later");
        // 47 steps of 0.1 seconds make 4.7 seconds, just short of the interval. The five steps
        // further down make it 5.2, just past it.
        for (var i = 0; i < 47; i++) Loop.Step(0.1f);
        Assert.DoesNotContain("Later", LocalSaveFile.LoadData(SaveFile));
        for (var i = 0; i < 5; i++) Loop.Step(0.1f);
        Assert.Contains("Later", LocalSaveFile.LoadData(SaveFile));
    }

    [Fact]
    public void WhatATutorialHoldsBackIsWrittenAfterIt()
    {
        DataManager.IsLockSaveData = true;
        User.Account.Rename("Held");
        DataSyncManager.Instance.Synchronize();
        Loop.Step(0.1f);
        Assert.DoesNotContain("Held", LocalSaveFile.LoadData(SaveFile));

        DataManager.IsLockSaveData = false;
        // One short step without a new request: the one made during the lock was kept, not
        // dropped.
        Loop.Step(0.1f);
        Assert.Contains("Held", LocalSaveFile.LoadData(SaveFile));
    }

    /// <summary>
    /// xUnit calls this after a failed test too, so a broken clock never outlives the test that set
    /// it.
    /// </summary>
    public override void Dispose()
    {
        // One of them breaks the clock, which the tests after it share.
        FixedDateTime.Timestamp = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        base.Dispose();
    }

    /// <summary>
    /// The first save writes the new state and leaves the one before it in the copy. The second
    /// brings the new state into the copy too. Finish after each keeps the two writes apart and the
    /// files ready for direct access.
    /// </summary>
    static void SaveTwice()
    {
        for (var i = 0; i < 2; i++)
        {
            User.Save();
            WriteBehind.Finish();
        }
    }

    /// <summary>
    /// The pattern finds the file and the copy alike, whichever was put aside.
    /// </summary>
    static string[] Damaged() => Directory.GetFiles(DataFolder.Path, "user.dat*.damaged*");
}
