public partial class UICrystalMixerPopup
{
    /// <summary>
    /// The cells need 5 * 102 + 4 * 10 = 550 in width and 3 * 118 + 2 * 14 = 382 in height, which
    /// just fits the well of 590 by 424 with its inset of 20. Refresh hands these fifteen cells the
    /// keys of recipe in their own order, so a longer recipe needs a larger number here.
    /// </summary>
    const int Kinds = 5, Grades = 3;

    /// <summary>
    /// Building the tree is what sets the fields of the other half of the class, through out and
    /// As, so nothing may refresh before it has run.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(1080, 560).Offset(0, -26))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_CrystalSynthesis),
            new SceneObject("Crystals", Place.TopLeft(590, 424).Offset(26, -98))
            {
                Look.Well(),
                new SceneObject("Grid", Place.Fill.Inset(20, 20, 0, 0))
                {
                    new GridLayout { CellSize = new Vector2(102, 118), Spacing = new Vector2(10, 14), Columns = Kinds },
                    Look.Elements(Kinds * Grades, out itemElements),
                },
            },
            new SceneObject("Mix", Place.TopRight(410, 430).Offset(-28, -98))
            {
                Side(Place.TopLeft(180, 180), out lesserPotion, out textLesserName),
                new SceneObject("Becomes", Place.Top(36, 36).Offset(0, -44)) { UICreatureGrowthNavPanelAscend.Arrow(36) },
                Side(Place.TopRight(180, 180), out greaterPotion, out textGreaterName),
                Look.Number(Place.TopStrip(34).Offset(0, -196)).As(out textAmount),
                Look.Amount(Place.TopStrip(52).Offset(0, -242), uiSlider = new Slider { WholeNumbers = true, Changed = OnChangeValue }, OnClickChangeAmount, OnClickMaxAmount),
                Look.PriceButton(Place.Bottom(270, 76), out uiPrice, OnClickMixer).Named("Mix").PaleUntil(out toggler),
            },
            Look.Close(OnClosePopup),
        },
    ];

    /// <summary>
    /// The element has no text for a name of its own here, so RefreshElements writes the one below
    /// it.
    /// </summary>
    static SceneObject Side(Place place, out UIPotionItemElement element, out UIText name) => new("Side", place)
    {
        Look.Element(Place.Top(118, 124), out element),
        Look.Body(Place.BottomStrip(52)).As(out name),
    };
}
