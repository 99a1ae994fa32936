/*
 * Gives each egg page its type, table row and crack clip, while UIGachaBasePanel does the work
 * with them. The clip names have to match the states in EggShow. The last class is no egg page, so
 * GetCurrentPanel yields null for it.
 */
using KOL.Vantor.Table;

public class UIGachaPanelBasic : UIGachaBasePanel
{
    /// <summary>
    /// Its number is also the index of the tab that the hatchery returns to.
    /// </summary>
    public override GachaType GachaType => GachaType.Basic;
    public override string GachaKey => KOL.Vantor.Table.GachaKey.Gacha_Basic_1;
    public override string GachaAnimKey => "UIGacha_EggGreen";
}

public class UIGachaPanelAdvanced : UIGachaBasePanel
{
    public override GachaType GachaType => GachaType.Advanced;
    public override string GachaKey => KOL.Vantor.Table.GachaKey.Gacha_Advanced_1;
    public override string GachaAnimKey => "UIGacha_EggBlue";
}

public class UIGachaPanelPremium : UIGachaBasePanel
{
    public override GachaType GachaType => GachaType.Premium;
    public override string GachaKey => KOL.Vantor.Table.GachaKey.Gacha_Premium_1;
    public override string GachaAnimKey => "UIGacha_EggYellow";
}

/// <summary>For the eggs of a celebration.</summary>
public class UIGachaPanelEvent : UIGachaBasePanel
{
    /// <summary>
    /// A field, so another clip can be set for each celebration.
    /// </summary>
    public string m_GachaAnimKey = "UIGacha_EggYellow";

    public override GachaType GachaType => GachaType.Event;
    /// <summary>
    /// Shares the row of the premium egg, and with it the prices and chances.
    /// </summary>
    public override string GachaKey => KOL.Vantor.Table.GachaKey.Gacha_Premium_1;
    public override string GachaAnimKey => m_GachaAnimKey;
}

/// <summary>A page without an egg.</summary>
public class UIGachaPanel : UINavPanel
{
    public override SceneObject Layout() => new(nameof(UIGachaPanel), Place.Fill) { this };
}
