/*
 * Ties locations to the popups they open. Macro finds these classes by their attribute and creates
 * them by reflection without arguments, so each needs a parameterless constructor. The arguments
 * passed to PopupMacro are the key that IsPass tests and the popup that Execute opens.
 */
using KOL.Vantor.Table;

[Macro(Location.CreatureInfo)]
public class MacroCreatureInfo() : PopupMacro(UnlockKey.Unlock_CreatureInfo, "UICreatureInfoPopup");

[Macro(Location.CreatureGrowth)]
public class MacroCreatureGrowth() : PopupMacro(UnlockKey.Unlock_CreatureGrowth, "UICreatureGrowthPopup");

[Macro(Location.IdleReward)]
public class MacroIdleReward() : PopupMacro(UnlockKey.Unlock_IdleReward, "UIIdleRewardPopup");

[Macro(Location.Dungeon)]
public class MacroDungeon() : PopupMacro(UnlockKey.Unlock_Dungeon, "UIDungeonPopup")
{
    /// <summary>
    /// Lets Execute ask for the popup even while it is open.
    /// </summary>
    protected override bool OpensOnce => false;
}

/// <summary>Its first tab has the basic eggs.</summary>
[Macro(Location.Gacha)]
public class MacroGacha() : PopupMacro(UnlockKey.Unlock_Gacha, "UIGachaPopup")
{
    protected override bool OpensOnce => false;
}

/// <summary>To a product of the shop.</summary>
[Macro(Location.Shop)]
public class MacroShop() : PopupMacro(UnlockKey.Unlock_Shop, "UIShopPopup")
{
    protected override bool OpensOnce => false;

    public override void Execute(IEventParam eventParam)
    {
        if (eventParam is not EventParam<ShopData> product) return;
        base.Execute(eventParam);
        // Sent after the popup was asked to open, with the product it should lead to.
        EventManager.UI.Send(EventName.Shop.OnPackageShortcut, product.item1);
    }
}
