using Vantor;

namespace Tests;

public class SaveTests : PlayerTests
{
    static readonly string SaveFile = DataFolder.File("user.dat");

    static void Restart() => DataManager.Instance.Initialize();

    static void Rewrite(Func<string, string> change)
    {
        LocalSaveFile.LoadData(SaveFile, out var version, out var json);
        LocalSaveFile.SaveData(SaveFile, version, change(json));
    }

    [Fact]
    public void ANewPlayerLeavesAWholeFileAndFindsItAgain()
    {
        Assert.StartsWith("{\"m_Filename\":null,\"UserAccount\":{", LocalSaveFile.LoadData(SaveFile));
        Assert.Equal(23, LocalSaveFile.LoadJsonObject(SaveFile).Count);
        User.Currency.Gold.Add(7);
        User.Save();
        var gold = User.Currency.Gold.Balance;

        Restart();

        Assert.Equal((gold, 2), (User.Currency.Gold.Balance, User.Account.Statistics.logins));
    }

    /// <summary>Older games knew less, newer ones may know more.</summary>
    [Fact]
    public void PartsThatTheFileLacksBeginAnew()
    {
        User.Currency.Gold.Add(7);
        User.Save();
        var gold = User.Currency.Gold.Balance;
        Rewrite(json =>
        {
            var save = Newtonsoft.Json.Linq.JObject.Parse(json);
            save.Remove("UserUnlock");
            save["UserBoost"] = null;
            save["UserWings"] = 3;
            return save.ToString();
        });

        Restart();

        Assert.Equal(gold, User.Currency.Gold.Balance);
        Assert.Equal(Table.Unlock.Values.Count, User.Unlock.UnlockDatas.Count);
        Assert.Empty(User.Boost.GetActiveBoosts());
    }

    /// <summary>Or nothing would happen until the old time comes again.</summary>
    [Fact]
    public void ClocksMayBeSetBack()
    {
        SetClock(Monday.AddDays(400));
        User.Account.StartDay();
        User.Account.UpdateWeeklyResetTime();
        User.IdleReward.lastProductionTime = FixedDateTime.UtcNow;
        var creature = User.Field.AddFieldObjectData("FieldObject_000001");
        creature.CapturedAt = FixedDateTime.UtcNow;
        User.Save();

        SetClock(Monday.AddDays(3));
        Restart();
        Wait(TimeSpan.FromDays(7));

        Assert.Equal((3, 10), (User.Account.playdays, User.Account.GetPlaydays()));
        Assert.True(User.Account.ShouldResetWeekly());
        Assert.True(User.Field.GetFieldObjectData("FieldObject_000001").IsRespawnTimePassed());
        Assert.True(User.IdleReward.UpdateProduction());
    }

    [Fact]
    public void ASaveThatKnowsNothingBeginsAtTheFirstLevel()
    {
        Rewrite(_ => "{}");
        Restart();
        Assert.Equal((1, 1, Device.Id), (User.Account.Level, User.Stage.FieldLevel, User.Account.UserId));
        Assert.Null(SaveTrouble.Found);
    }

    /// <summary>What goes on in the meantime, such as a new day, must not write over it.</summary>
    [Fact]
    public void ASaveThatCantBeStartedStaysAsItIs()
    {
        var saved = File.ReadAllBytes(SaveFile);
        // No part starts without a clock.
        FixedDateTime.Timestamp = long.MaxValue;
        Assert.ThrowsAny<Exception>(Restart);
        Assert.Null(DataManager.UserData);
        Assert.Equal(saved, File.ReadAllBytes(SaveFile));
    }

    [Fact]
    public void ADamagedFileIsKeptAndTheCopyStepsIn()
    {
        User.Account.Rename("Mira");
        User.Save();
        User.Save();
        File.WriteAllText(SaveFile, "{");

        Restart();

        Assert.Equal(("Mira", "Localize_Save_Restored"), (User.Account.Nickname, SaveTrouble.Found));
        Assert.Equal("{", File.ReadAllText(Assert.Single(Damaged())));
    }

    [Fact]
    public void WithoutACopyThePlayerBeginsAnew()
    {
        User.Account.Rename("Mira");
        File.WriteAllText(SaveFile, "{");
        File.Delete(SaveFile + ".copy");

        Restart();

        Assert.NotEqual("Mira", User.Account.Nickname);
        Assert.Equal((1, "Localize_Save_Lost"), (User.Account.Level, SaveTrouble.Found));
        Restart();
        Assert.Null(SaveTrouble.Found);
    }

    /// <summary>A folder in the place of the file stands for a disk that takes nothing more.</summary>
    [Fact]
    public void AFullDiskIsSaidOnceAndTriedAgain()
    {
        Directory.CreateDirectory(SaveFile + ".new");
        User.Account.Rename("Mira");
        User.Save();
        User.Save();
        Directory.Delete(SaveFile + ".new");
        Assert.DoesNotContain("Mira", LocalSaveFile.LoadData(SaveFile));

        User.Save();
        Assert.Contains("Mira", LocalSaveFile.LoadData(SaveFile));
    }

    [Fact]
    public void TheSaverWritesOnRequestAndEveryFiveSeconds()
    {
        User.Account.Rename("Asked");
        DataSyncManager.Instance.Synchronize();
        Loop.Step(0.1f);
        Assert.Contains("Asked", LocalSaveFile.LoadData(SaveFile));

        User.Account.Rename("Later");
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
        Loop.Step(0.1f);
        Assert.Contains("Held", LocalSaveFile.LoadData(SaveFile));
    }

    public override void Dispose()
    {
        foreach (var file in Damaged()) File.Delete(file);
        base.Dispose();
    }

    static string[] Damaged() => Directory.GetFiles(DataFolder.Path, "user.dat.damaged*");
}
