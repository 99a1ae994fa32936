/*
 * Checks how Macro finds the way to a Location and hands it a parameter. Way is registered for
 * Location.Upgrade by its attribute and notes in the static list led what it was given. The shop
 * test goes through the game's own way instead and looks at whether the popup opened.
 */
namespace Tests;

public class MacroTests : PlayerTests
{
    /// <summary>
    /// Static, because the test doesn't create Way itself and has no instance to ask. The
    /// constructor clears it for each test.
    /// </summary>
    static readonly List<IEventParam> led = [];

    public MacroTests() => led.Clear();

    [Theory]
    [InlineData(Location.Upgrade, true)]
    [InlineData(Location.Dungeon, false)] // Still closed for a new player.
    [InlineData(Location.Boss, false)] // Nothing leads there.
    [InlineData(Location.None, false)]
    public void OneIsLedWhereThereIsAWay(Location location, bool isThere)
    {
        var param = EventParam.Create("why");
        Assert.Equal(isThere, Macro.IsPass(location, param));
        Assert.Equal(isThere, Macro.Execute(location, param));
        // Where there is a way, it gets the same parameter exactly once; IsPass alone must not
        // lead anywhere.
        Assert.Equal(isThere ? [param] : [], led);
    }

    /// <summary>The shop shows a product, or nothing at all.</summary>
    [Fact]
    public void OnlyAProductLeadsToTheShop()
    {
        SceneObject.Create("Managers", new UnlockManager());
        UnlockManager.Instance.ProcessUnlock(KOL.Vantor.Table.UnlockKey.Unlock_Shop, true);
        // True says only that the way was taken. A bare string, even one that names a product,
        // opens nothing; the ShopData below opens the popup.
        Assert.True(Macro.Execute(Location.Shop, EventParam.Create("Shop_1100200_1")));
        Assert.False(Popups.IsOpen<UIShopPopup>());
        Assert.True(Macro.Execute(Location.Shop, EventParam.Create(new ShopData("Shop_1100200_1"))));
        Assert.True(Popups.IsOpen<UIShopPopup>());
    }

    [Macro(Location.Upgrade)]
    class Way : MacroBase
    {
        public override bool IsPass(IEventParam eventParam) => eventParam is EventParam<string>;
        public override void Execute(IEventParam eventParam) => led.Add(eventParam);
    }
}
