/*
 * Plays thirty days with random waits, restarts and actions, and checks after each action that the
 * player's data still keeps its limits. The test loop moves the clock, starts the day or the whole
 * game again, refreshes shop, market and production, and then picks six actions. Many actions
 * check their own outcome too, by comparing what the player owned before and after. All choices of
 * the test come from one seeded Random.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Somebody who comes back for a month, at odd hours, leaves days out, and presses whatever there is.</summary>
public class ThirtyDaysTests : PlayerTests
{
    /// <summary>
    /// Set from the seed before anything is picked. One more or one fewer call to Next shifts every
    /// later choice, so a changed action gives each seed another course.
    /// </summary>
    Random dice;
    int claimed;

    public ThirtyDaysTests()
    {
        ObjectManager.Layout().Place();
        ObjectManager.Instance.Initialize();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NothingIsLostDoubledOrStuck(int seed)
    {
        dice = new Random(seed);
        Logic.Shop.StockProcessOnInitialize();
        // Buy and Claim stand here twice, so each gets two picks in ten and the others one.
        Action[] doings = [Buy, Buy, BuyOnTheMarket, Hatch, EmptyChest, Claim, Claim, ReadMail, TakeStep, Spend];
        var day = FixedDateTime.UtcNow.Date;
        while (FixedDateTime.UtcNow < Monday.AddDays(30))
        {
            // One wait in four can last up to 2999 minutes, almost 50 hours, and so skip a whole
            // date. The others stay below five hours.
            Wait(TimeSpan.FromMinutes(dice.Next(1, dice.Next(4) == 0 ? 3000 : 300)));
            // A restart takes the place of StartDay, even if the date has changed.
            if (dice.Next(5) == 0) Restart();
            else if (FixedDateTime.UtcNow.Date != day) DataManager.UserData.StartDay();
            day = FixedDateTime.UtcNow.Date;
            Logic.Shop.OnRefreshPerSecond();
            Logic.Market.OnRefreshMarket();
            User.IdleReward.UpdateProduction();
            for (var i = 0; i < 6; i++)
            {
                doings[dice.Next(doings.Length)]();
                // Checked after each action, so a failure points to the one just done.
                Check();
            }
        }
        var bought = User.Shop.Products.Sum(static product => product.totalPurchaseCount);
        // A run in which hardly anything succeeded would pass all the checks and prove nothing.
        Assert.True(bought > 5 && claimed > 5, $"{bought} bought, {claimed} quests claimed");
    }

    static void Check()
    {
        foreach (var currency in Table.Currency.Values) Assert.True(User.Currency.GetValue(currency.Key) >= 0, currency.Key);
        foreach (var quest in User.Quest.GetAllQuestDatas()) Assert.True(quest.Count <= 1 && quest.Current <= quest.Destination, quest.Key);
        foreach (var product in User.Shop.Products) Assert.True(!product.HasPurchaseLimit || product.purchaseCount <= product.TableShopOfferData.purchaseLimit, product.Key);
        Assert.True(User.Mail.GetMailDatas().Count <= User.Mail.MaxCount);
    }

    /// <summary>What counts is there again.</summary>
    static void Restart()
    {
        User.Save();
        var before = Possessions();
        DataManager.Instance.Initialize();
        Assert.Equal(before, Possessions());
    }

    /// <summary>
    /// Leaves out energy and the currencies with a daily amount, which can change through time
    /// alone. The rest must be equal before and after a restart.
    /// </summary>
    static string Possessions() => string.Join(' ',
        Table.Currency.Values.Where(static currency => currency.dailyAmount == 0 && currency.Key != CurrencyKey.Currency_Energy).Select(static currency => User.Currency.GetValue(currency.Key)))
        + $" {User.Creature.CreatureDatas.Count} {User.Artifact.runeStone.Count} {User.Shop.Products.Sum(static product => product.totalPurchaseCount)}";

    void Buy()
    {
        if (User.Shop.Products.Count == 0) return;
        var product = One(User.Shop.Products);
        var row = product.TableShopData;
        if (row.IsInAppPurchasesProduct()) return;
        // Taken before the purchase, because the callback already sees the price paid.
        var (can, owned) = (product.CanPurchase() && !User.Shop.ProgressPack.HasPackage(row.progressPackGroupKey), User.Currency.GetValue(row.priceKey));
        PurchaseManager.Instance.Purchase(product, result =>
        {
            Assert.Equal(can && (row.IsFree() || owned >= row.priceAmount), result == PurchaseResult.Success);
            if (result != PurchaseResult.Success) return;
            if (!row.IsFree()) Assert.Equal(owned - row.priceAmount, User.Currency.GetValue(row.priceKey));
            // Hands out the goods only after the balance was compared, since they may contain the
            // same currency.
            Logic.Shop.Purchase(product);
        });
    }

    void BuyOnTheMarket()
    {
        var slot = One(User.Market.Slots);
        if (Logic.Market.CanPurchase(slot)) PurchaseManager.Buy(slot.GetPrice(), RSN.Market, slot.GetName(), () => Logic.Market.Purchase(slot));
        else if (User.Market.IsUnLockable(slot)) PurchaseManager.Buy(slot.GetUnlockPrice(), RSN.Market, "", Logic.Market.OnPurchaseSlot);
    }

    void Hatch()
    {
        var row = One(Table.Gacha.Values.Where(static gacha => gacha.groups.Count > 0).ToList());
        // With no room for one more creature, the count below couldn't rise by one.
        if (CreatureUtility.HasMaxCreature(1)) return;
        PurchaseManager.Buy(row.GetPrice(1), RSN.Gacha, row.Key, () =>
        {
            var before = User.Creature.CreatureDatas.Count;
            RewardManager.Instance.ClearRewards().AddReward(Logic.Gacha.Execute(row.Key, 1)[0].RewardData).Receive(RSN.Gacha, row.Key);
            Assert.Equal(before + 1, User.Creature.CreatureDatas.Count);
        });
    }

    static void EmptyChest()
    {
        var before = User.Currency.GetValue(CurrencyKey.Currency_Gold);
        var gold = User.IdleReward.GetCurrentRewards().Where(static reward => reward.Key == ItemKey.Item_Gold).Sum(static reward => reward.Amount);
        User.IdleReward.CollectRewards();
        // The second call must find the chest empty: the gold may arrive only once.
        User.IdleReward.CollectRewards();
        Assert.Equal(before + gold, User.Currency.GetValue(CurrencyKey.Currency_Gold));
    }

    void Claim()
    {
        var quest = One(User.Quest.GetAllQuestDatas().ToList());
        // Finishes about half of the quests that allow it, or few would be ready to claim within
        // the month.
        if (dice.Next(2) == 0 && User.Quest.IsIncrementalProgressable(quest)) quest.SetClear();
        var can = quest.IsClearAndNotClaimed();
        Assert.Equal(can, Logic.Quest.ClaimReward(quest));
        if (can) claimed++;
        // Must fail in both cases: the quest wasn't ready, or its reward has just been taken.
        Assert.False(Logic.Quest.ClaimReward(quest));
    }

    void ReadMail()
    {
        if (User.Mail.GetMailDatas().Count == 0) return;
        var mail = One(User.Mail.GetMailDatas());
        // A creature stays in the mailbox while there is no room for it.
        if (mail.rewardData.Type is not ItemType.Creature || !CreatureUtility.HasMaxCreature(0)) User.Mail.OnClaim(mail);
    }

    void TakeStep()
    {
        var pack = User.Shop.Products.FirstOrDefault(static product => User.Shop.ProgressPack.HasReceivableReward(product.TableShopData.progressPackGroupKey));
        if (pack is not null) User.Shop.ProgressPack.OnClaim(pack.TableShopData.progressPackGroupKey);
    }

    /// <summary>
    /// Takes 1 to 9 energy, as the upper bound is excluded. The player may have less than that;
    /// Check then sees that the balance didn't fall below zero.
    /// </summary>
    void Spend() => PurchaseManager.Buy(new Price(CurrencyKey.Currency_Energy, dice.Next(1, 10)), RSN.DungeonCrystal, "", static () => { });

    /// <summary>
    /// Throws on an empty list, so Buy and ReadMail return early when there is nothing to pick.
    /// </summary>
    T One<T>(IReadOnlyList<T> of) => of[dice.Next(of.Count)];
}
