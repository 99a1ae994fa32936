public partial class UICreatureIndexInfoPopupSpecialState
{
    /// <summary>
    /// Number of form cells that Layout builds once; OnRefresh fills these same cells again at each
    /// selection.
    /// </summary>
    const int MostForms = 3;
    const float FigureWidth = 380, FigureHeight = 200;

    public override SceneObject Layout()
    {
        var forms = new SceneObject("Forms", Place.BottomStrip(132)) { new RowLayout { Spacing = 34, Align = Align.Center }, Look.Elements(MostForms, out uiElements) };
        // This part must be built before the tree below, because ShownBy creates toggleUnlock and
        // the locked text is then bound to that toggler by HiddenBy. One SetToggle call therefore
        // swaps the story and both measures for the locked text.
        var known = new SceneObject("Known", Place.Fill)
        {
            Look.Body(Place.Fill.Inset(0, 0, 0, 110), align: Align.TopLeft).As(out textStory),
            Measure(0, LocalizeKey.Localize_CreatureIndex_Height, out textHeight),
            Measure(50, LocalizeKey.Localize_CreatureIndex_Weight, out textWeight),
        }.ShownBy(out toggleUnlock);
        return new(nameof(UICreatureIndexInfoPopupSpecialState), Place.Fill)
        {
            this,
            new SceneObject("Figures", Place.LeftStrip(460).Inset(0, 24, 0, 26).Offset(24, 0))
            {
                new SceneObject("Ground", Place.Fill.Inset(0, 0, 0, 148)) { Look.Well() },
                new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 176)) { new Skeleton { Clock = SkeletonClock.Unscaled }.As(out skeleton) },
                forms,
            },
            new SceneObject("Story", Place.Fill.Inset(516, 30, 34, 30))
            {
                Look.Title(Place.TopStrip(44), align: Align.Left).As(out textName),
                new SceneObject("Text", Place.Fill.Inset(0, 60, 0, 0))
                {
                    known,
                    Look.Body(Place.Fill, LocalizeKey.Localize_CreatureIndex_Locked, Align.TopLeft, Look.SoftText).HiddenBy(toggleUnlock),
                },
            },
        };
    }

    /// <summary>
    /// A larger up puts the strip lower: 0 leaves the height 50 above the bottom, and 50 puts the
    /// weight right on it. The strips are 44 high, so 6 remain between them, and together they take
    /// 94 of the 110 that the story keeps free.
    /// </summary>
    static SceneObject Measure(float up, string name, out UIText value) => new(name, Place.BottomStrip(44).Offset(0, 50 - up))
    {
        Look.Cell(),
        Look.Number(Place.Fill.Inset(20, 2, 0, 6), name, Align.Left, Look.SoftText),
        Look.Number(Place.Fill.Inset(0, 2, 20, 6), align: Align.Right).As(out value),
    };
}
