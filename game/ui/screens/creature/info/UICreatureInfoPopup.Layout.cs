using KOL.Vantor.Table;
using UI;

public partial class UICreatureInfoPopup
{
    const float ListWidth = 540, FigureWidth = 300;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_ContentName_CreatureInfo, OnClosePopup,
            Look.Element(Place.LeftStrip(ListWidth).Inset(0, 88, 0, 24).Offset(22, 0), out uiCreatureScrollerView),
            Look.Plus(Place.TopLeft(40, 40).Offset(124, -94), OnBtnSlotUpgrade).Named("MoreRoom"),
            new SceneObject("Creature", Place.Fill.Inset(ListWidth + 40, 88, 22, 24))
            {
                Figure(),
                Look.Tabs(Place.Fill.Inset(FigureWidth + 14, 0, 0, 0), selector = new(), (LocalizeKey.Localize_Common_Skill, new UICreatureInfoNavPanelSkill())),
            }),
    ];

    SceneObject Figure() => new("Figure", Place.LeftStrip(FigureWidth))
    {
        Look.Element(Place.TopStrip(268), out setterCreatureInfo),
        Look.Element(Place.TopStrip(24).Offset(0, -274), out uiAscendStar),
        Look.Element(Place.TopStrip(30).Offset(0, -302), out creatureLv),
        Look.Element(Place.TopStrip(34).Offset(0, -336), out creatureStat),
        new SceneObject("Buttons", Place.BottomStrip(62))
        {
            new RowLayout { Spacing = 8, Widths = Sizing.Fill },
            Look.IconButton(Place.Left(0, 62), "Lock", out togglerLock, OnBtnLock).Named("Lock"),
            Look.IconButton(Place.Left(0, 62), "Menu_Creatures", out togglerFollowCreature, OnBtnFollowPet).Named("Pet"),
            Look.IconButton(Place.Left(0, 62), "Pencil", OnBtnReName).Named("Rename"),
            Look.IconButton(Place.Left(0, 62), "Quest_Book", OnBtnIndexInfo).Named("Book"),
        },
        Look.MainButton(Place.BottomStrip(64).Offset(0, 66), LocalizeKey.Localize_Common_Growth, OnBtnGrowth),
    };
}
