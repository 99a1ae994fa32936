/*
 * Fills a free player's game with things to collect, lets the robot do its chores and checks that
 * nothing is left waiting. Afterwards the robot buys one item in the shop by a fixed row of
 * presses.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The next morning: whoever follows the red dots gets everything that waits.</summary>
public class DailyTests() : FreePlayerTests(CreatureKey.Creature_10002)
{
    [Fact]
    public void ARobotCollectsHatchesAndBuys()
    {
        foreach (var (kind, container) in User.Quest.Quests)
            foreach (var quest in container.Datas.Values.Take(3)) quest.SetClear();
        User.Mail.OnReceiveMail(RewardData.Create(ItemKey.Item_Egg_Advanced, 2), MailType.FreeReward);
        User.Currency.SetValue(CurrencyKey.Currency_Egg_Basic, 11);
        User.Currency.SetValue(CurrencyKey.Currency_Gold, 20_000);
        // Exactly 24 hours after the time NewGame.Prepare sets, so a new day has begun. The two
        // seconds that follow let the game notice it.
        FixedDateTime.Timestamp = new DateTimeOffset(2026, 9, 1, 8, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
        Loop.Run(2);

        using var robot = new Robot(1);
        robot.DoChores();

        Assert.False(User.IdleReward.HasAnyReward() || User.Mail.HasMail());
        Assert.DoesNotContain(User.Quest.GetAllQuestDatas(), static quest => quest.IsClearAndNotClaimed() && User.Quest.IsIncrementalProgressable(quest));
        Assert.Equal((0, 0), (User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic), User.Currency.GetValue(CurrencyKey.Currency_Egg_Advanced)));
        Assert.False(Logic.Shop.HasFreeClaimableProdcut(ShopType.Package));

        // Counted only after the chores, which may have brought books too, so the difference is
        // the purchase alone.
        var books = User.Currency.GetValue(CurrencyKey.Currency_SkillUp_000);
        robot.PressInTurn("Menu_Shop", "Bank", "UIShopElement", "Buy", "MainButton", "Close");
        Assert.Equal(books + 1, User.Currency.GetValue(CurrencyKey.Currency_SkillUp_000));
    }
}
