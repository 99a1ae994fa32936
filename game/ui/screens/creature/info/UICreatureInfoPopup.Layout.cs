public partial class UICreatureInfoPopup
{
    /// <summary>
    /// With these numbers WidthBesideTabs is 446 + 14 + 300 + 14 = 774.
    /// </summary>
    const float ListWidth = 446, FigureWidth = 300, Between = 14;

    /// <summary>The list and the creature, to the left of the tabs.</summary>
    public const float WidthBesideTabs = ListWidth + Between + FigureWidth + Between;

    /// <summary>
    /// Building the tree also fills the fields that Initialize and Refresh use, so it has to run
    /// before them. The list is given three columns in place of the four its constructor sets, and
    /// that before its own Layout makes the row. The creature's area starts at 446 + 22 + 14 = 482,
    /// just right of the list, which itself begins at 22. The tabs must stay in the order of
    /// UICreatureInfoNavSwitch.State.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(LocalizeKey.Localize_ContentName_CreatureInfo, OnClosePopup,
            new SceneObject("Creatures", Place.LeftStrip(ListWidth).Inset(0, 88, 0, 24).Offset(22, 0)) { (uiCreatureScrollerView = new() { rowCellCount = 3 }).Layout() },
            Look.Plus(Place.TopLeft(36, 36).Offset(122, -97), OnBtnSlotUpgrade).Named("MoreRoom"),
            new SceneObject("Creature", Place.Fill.Inset(ListWidth + 22 + Between, 88, 22, 24))
            {
                Figure(),
                Look.Tabs(Place.Fill.Inset(FigureWidth + Between, 0, 0, 0), selector = new(),
                    (LocalizeKey.Localize_ArtifactEquipment_1, new UICreatureInfoNavPanelEquip()),
                    (LocalizeKey.Localize_Common_Skill, new UICreatureInfoNavPanelSkill())),
            }),
    ];

    /// <summary>
    /// Stacked by hand from the top: the picture takes 268, the stars begin at 274, the level at
    /// 302 and the stats at 336, so a taller part means moving all below it. The lock is only a
    /// sign that Refresh shows or hides; OnBtnGrowth checks the unlock itself.
    /// </summary>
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
        Look.MainButton(Place.BottomStrip(64).Offset(0, 66), LocalizeKey.Localize_Common_Growth, OnBtnGrowth).Marked("Button_Growth"),
        Look.Lock(Place.BottomRight(34, 38).Offset(8, 100)).As(out goGrowthLock),
    };
}
