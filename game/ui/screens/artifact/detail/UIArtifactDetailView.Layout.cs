public partial class UIArtifactDetailView : IWidget
{
    /// <summary>
    /// Four extras fill two columns and two rows: 2 × 22 + 2 = 46, the height of their strip.
    /// </summary>
    const int MostExtras = 4;

    /// <summary>
    /// The margins leave 220 inside. From the top: the info to about 75, the main stat from 76 to
    /// 102, the extras to 148, the set from 149 to 171, and the buttons from 174 to the end. A
    /// taller line has to push all below it and raise this number.
    /// </summary>
    public const float Height = 244;

    /// <summary>As high as it is, at the top of its place.</summary>
    public SceneObject Layout() => new(nameof(UIArtifactDetailView), Place.Fill)
    {
        this,
        new SceneObject("Card", Place.TopStrip(Height))
        {
            Look.Cell(),
            new SceneObject("Stone", Place.Fill.Inset(12, 10, 12, 14))
            {
                Look.Element(Place.TopStrip(UIArtifactInfo.Height).Inset(0, 0, 18, 0), out UIArtifactInfo),
                Look.Number(Place.TopStrip(26).Offset(0, -76)).As(out textMainStat),
                Extras(Place.TopStrip(46).Offset(0, -102)),
                Look.Caption(Place.TopStrip(22).Offset(0, -149), align: Align.Left).As(out textSetRequireCount),
                Look.Caption(Place.TopStrip(22).Offset(0, -149), align: Align.Right, color: Look.Text).As(out textSetEffectDesc),
                Buttons(Place.BottomStrip(46)),
            },
            Look.Close(OnClickExit).Scaled(0.6f),
        },
    };

    /// <summary>
    /// Each row is 2 × 124 + 12 = 260 wide, as wide as the row of buttons.
    /// </summary>
    SceneObject Extras(Place place) => new("Extras", place)
    {
        new GridLayout { CellSize = new Vector2(124, 22), Spacing = new Vector2(12, 2), Columns = 2 },
        Look.Elements(MostExtras, out uiSubStats),
    };

    /// <summary>
    /// The places have no width of their own; Wide gives it, and the row takes it as preferred: 58
    /// + 58 + 132 + 2 × 6 = 260.
    /// </summary>
    SceneObject Buttons(Place place) => new("Buttons", place)
    {
        new RowLayout { Spacing = 6, Widths = Sizing.Preferred, Align = Align.Center },
        Tool("StoneBroken", OnClickRemove).Named("Remove").Wide(58),
        Tool("Hammer", OnClickUpgrade).Tagged("Button_Upgrade").Wide(58),
        Look.MainButton(Place.Left(0, 46), LocalizeKey.Localize_ArtifactEquipment_4, OnClickEquip).Tagged("Button_Equip").Wide(132).As(out objEquip),
    };

    /// <summary>A low button with a large picture.</summary>
    static SceneObject Tool(string icon, Action clicked)
    {
        var button = Look.IconButton(Place.Left(0, 46), icon, clicked);
        // Relies on the picture being the button's first child. The margins leave it 33 of the
        // height of 46, with more room below than above.
        button.Children[0].RectTransform.Place = Place.Fill.Inset(8, 4, 8, 9);
        return button;
    }
}
