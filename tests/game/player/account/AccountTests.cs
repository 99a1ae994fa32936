/*
 * Exercises account levels, the play calendar, costumes, daily refills and level-based unlocks.
 * The tests act through Logic.Account or directly on User, then read the result back from the same
 * User state and compare it with rows of Table. Gem and token gains are differences from an
 * earlier reading, so the order of reading, acting and asserting matters.
 */
namespace Tests;

public class AccountTests : PlayerTests
{
    [Fact]
    public void OneLevelAtATime()
    {
        var (gems, first) = (User.Currency.Gem.Aggregate, User.Account.ReuiqredXp);
        var second = Table.TamerLevel.GetData(2);

        // The amount pays the first requirement and leaves second.exp + 5, which has to stay as Xp
        // instead of being spent on another level in the same call.
        var result = Logic.Account.AddXp(first + second.exp + 5);

        Assert.Equal((1, 1, 2), (result.deltaLevel, result.previousLevel, result.currentLevel));
        Assert.Equal(second.exp + 5, User.Account.Xp);
        Assert.Equal(second.rewardGem, User.Currency.Gem.Aggregate - gems);
        Assert.Equal(second.energyMax, User.Currency.Energy.Aggregate);
    }

    [Fact]
    public void NobodyGrowsBeyondTheLastLevel()
    {
        // The largest int would overflow if it were simply added to the level, so this also shows
        // that the sum is capped at MaxLevel.
        Logic.Account.AddLevel(int.MaxValue);
        Assert.Equal(User.Account.MaxLevel, User.Account.Level);
        Assert.False(Logic.Account.AddXp(1_000_000).IsAccountLevelChanged);
        var gems = User.Currency.Gem.Balance;
        Logic.Account.AddLevel(1);
        Assert.Equal((User.Account.MaxLevel, 0, gems), (User.Account.Level, User.Account.Xp, User.Currency.Gem.Balance));
    }

    [Theory]
    [InlineData(0, 15, 0, false, false)] // the same Monday
    [InlineData(0, 16, 1, false, true)] // Tuesday, the first of September
    [InlineData(6, 15, 6, false, true)] // Sunday
    [InlineData(6, 16, 7, true, true)] // Monday
    public void DaysWeeksAndMonthsBegin(int days, int hours, int playdays, bool week, bool month)
    {
        // Day boundaries count, not full days: 6 days and 16 hours cross seven of them, which
        // gives 7 playdays and a new week.
        Wait(new TimeSpan(days, hours, 0, 0));
        Assert.Equal((playdays, week, month), (User.Account.GetPlaydays(), User.Account.ShouldResetWeekly(), User.Account.ShouldResetMonthly()));
    }

    [Fact]
    public void CostumesAreOwnedAndWorn()
    {
        Assert.Equal(6, User.Account.UsingSkins.Count);
        // A hair that is not owned yet, so that wearing it can only come from SetCostume.
        var hair = Table.TamerCostume.Values.First(costume => costume.part == SkinPart.Hair && !User.Account.HasSkin(costume.Key));
        User.Account.AddSkin(hair.Key, forceUse: false);
        Assert.False(User.Account.IsEquiped(hair.Key));
        User.Account.SetCostume(hair.Key);
        Assert.True(User.Account.IsEquiped(hair.Key));
        User.Account.RemoveSkin(hair.Key);
        Assert.Null(User.Account.GetCostumeKey(SkinPart.Hair));
    }

    [Fact]
    public void EachDayFillsUpCurrencies()
    {
        var token = User.Currency.MultiBattleToken;
        token.Set(3);
        User.Currency.Gold.Sub(10);
        // Read after Set(3), so the difference below holds only what StartDay adds: the gap up to
        // dailyAmount, not a full dailyAmount.
        var (gained, daily) = (token.Aggregate, token.Data.dailyAmount);
        User.Currency.StartDay();
        Assert.Equal((daily, daily - 3), (token.Balance, token.Aggregate - gained));
        Assert.Equal((10, 0), (User.Currency.Gold.Spending, User.Currency.Gold.DailySpending));
    }

    /// <summary>
    /// IsOpen stays null until SetUnlock is called, and Assert.False rejects null, so a sign that
    /// was never told its state fails the test.
    /// </summary>
    class Sign(string key) : ILockContent
    {
        public string Key => key;
        public bool? IsOpen { get; private set; }
        public void SetUnlock(bool unlock) => IsOpen = unlock;
    }

    [Fact]
    public void LevelsOpenPartsOfTheGame()
    {
        var row = Table.Unlock.Values.First(content => content.unlockLevel > 1);
        var manager = new UnlockManager();
        SceneObject.Create("Unlocks", manager);
        var sign = new Sign(row.Key);
        manager.Add(row.Key, sign);
        Assert.False(sign.IsOpen);

        User.Account.AddLevel(row.unlockLevel - 1);
        var announced = new List<string>();
        manager.ProcessUnlock(content => announced.Add(content.Key));

        Assert.True(sign.IsOpen);
        // Announcements follow the table's order and include content without a registered sign. A
        // second pass has nothing left to announce.
        Assert.Equal(Table.Unlock.Values.Where(content => content.unlockLevel <= row.unlockLevel).Select(content => content.Key), announced);
        manager.ProcessUnlock(content => Assert.Fail(content.Key));
    }
}
