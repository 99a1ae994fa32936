/*
 * Plays the hatchery through its popups, from the press on a hatch button to the creatures and the
 * currency that remain. The constructor opens the gacha popup before each test, and Hatch presses
 * the button for a given count on its current panel. Results appear only after the loop has run
 * through the animation, so the tests advance time before they look. The last test skips the
 * screens and draws straight from the logic to compare the outcome with the weights in the table.
 */
using KOL.Vantor.Table;

namespace Tests;

public class HatcheryTests : PlayerTests
{
    static T Open<T>() where T : BaseUIPopup => UIPopupManager.Instance.GetPopup<T>();

    static void Give(string currency, int amount) => User.Currency.GetCurrencyData(currency).Set(amount);

    /// <summary>
    /// Array.Find gives null when no button has this count, so it must be one that the current
    /// panel offers.
    /// </summary>
    static void Hatch(int count) => Array.Find(Open<UIGachaPopup>().selector.GetCurrentPanel().gachaElements, element => element.gachaCount == count).OnPurchaseClick();

    public HatcheryTests()
    {
        SceneObject.Create("Camera", new Camera());
        UIPopupManager.Instance.OpenPopup<UIGachaPopup>(new UIGachaPopupParam(0));
        Loop.RunFrame();
    }

    [Fact]
    public void AnEggIsPaidOnceAndAnotherOneFollows()
    {
        Give(CurrencyKey.Currency_Egg_Basic, 2);
        Give(CurrencyKey.Currency_Gold, 1000);
        var before = User.Creature.CreatureDatas.Count;
        var dot = new SceneObject("Dot");
        // The badge switches the dot, which lets the test see whether the menu still calls the
        // player to the hatchery.
        SceneObject.Create("Menu", new UINotificationBadge { badgeType = BadgeType.Gacha, uiObject = dot });
        Hatch(1);
        // One of the two eggs is still there, so the dot stays lit.
        Assert.True(dot.Active);
        Assert.True(Open<UIGachaPopup>().IsPlayingAnimation && Open<UIGachaPopup>().objWait.Active);
        // Mission toasts have to wait while the animation plays.
        Assert.False(UIMissionSideToastManager.CanProcessMessage());
        Loop.Run(6);
        var friend = Open<UICreatureInfoMiniGachaPopup>();
        Assert.False(UIPopupManager.Instance.IsOpen<UIGachaPopup>());

        // Hatches again straight from the result popup, without going back to the nest.
        friend.OnClickGacha();
        Loop.Run(6);
        Assert.True(UIPopupManager.Instance.IsOpen<UICreatureInfoMiniGachaPopup>());
        Assert.False(dot.Active);
        // Two eggs at 300 gold each: 1000 - 600 leaves 400, and both eggs are gone. A double
        // payment would show here.
        Assert.Equal((before + 2, 0, 400), (User.Creature.CreatureDatas.Count, User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic), User.Currency.GetValue(CurrencyKey.Currency_Gold)));

        // Closing leads back to the nest, without another egg.
        Open<UICreatureInfoMiniGachaPopup>().OnCloseClick();
        Loop.Run(1);
        Assert.False(Open<UIGachaPopup>().IsPlayingAnimation);
    }

    [Fact]
    public void TenCardsTurnAndCanBeHurried()
    {
        Give(CurrencyKey.Currency_Egg_Basic, 20);
        Give(CurrencyKey.Currency_Gold, 6000);
        Hatch(10);
        while (Open<UIShopGachaResultPopup>() is not { btnSkip.Interactable: true }) Loop.RunFrame();
        var cards = Open<UIShopGachaResultPopup>();
        // Ten more are there to be had, but not before the last card has turned.
        Hand.Tap(cards.btnSkip);
        Loop.Run(1);
        Assert.All(cards.uiElements, static card => Assert.False(card.IsWaiting));
        // 20 eggs less one draw of ten leaves 10, so the tap only hurried the cards and did not
        // buy again.
        Assert.Equal(10, User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic));
        UIPopupManager.Instance.ClosePopup<UIShopGachaResultPopup>();
        Loop.Run(1);
        Assert.True(UIPopupManager.Instance.IsOpen<UIGachaPopup>());
    }

    [Fact]
    public void WithoutRoomNothingIsPaid()
    {
        // One egg is there to pay with, so only the full storage can stop the hatching.
        Give(CurrencyKey.Currency_Egg_Basic, 1);
        while (!CreatureUtility.HasMaxCreature(1)) User.Creature.Add("Creature_10034");
        Hatch(1);
        Assert.True(UIPopupManager.Instance.IsOpen<UICreatureStorageExpandPopup>());
        Assert.Equal(1, User.Currency.GetValue(CurrencyKey.Currency_Egg_Basic));
    }

    /// <summary>Whoever reads the chances can count on them.</summary>
    [Fact]
    public void EggsKeepWhatTheyPromise()
    {
        const int Draws = 4000;
        var row = Table.Gacha.GetData(GachaKey.Gacha_Advanced_1);
        // Being a float, the sum also keeps the divisions below from being cut to whole numbers.
        float all = row.probWeights.Sum();
        var drawn = Logic.Gacha.Execute(row.Key, Draws).GroupBy(static result => result.Data.rarity).ToDictionary(static group => group.Key, static group => group.Count());
        // Weights and groups are matched by index. A share of 0.5 allows 1000 to 2300 of the 4000
        // draws; a share of 0.02 allows 40 to 560, as the upper bound never falls below 14
        // percent.
        for (var i = 0; i < row.groups.Count; i++)
        {
            // The first reward stands for its whole group, so the creatures of a group must share
            // one rarity.
            var rarity = Table.Creature.GetData(Table.Item.GetData(Table.ItemGroup.GetData(row.groups[i]).rewards[0]).typeKey).rarity;
            // Those who wait long get more of the rare ones, never fewer.
            Assert.InRange(drawn.GetValueOrDefault(rarity), row.probWeights[i] / all * Draws * 0.5f, Math.Max(row.probWeights[i] / all * 1.15f, 0.14f) * Draws);
        }
    }
}
