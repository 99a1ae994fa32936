public partial class UICreatureGrowthNavPanelAscend
{
    /// <summary>
    /// The number of price elements built up front; OnRefresh hands this fixed list and the prices
    /// of the next step to UIUtility.ActivateElements.
    /// </summary>
    const int MostPrices = 4;

    public override SceneObject Layout()
    {
        var prices = new SceneObject("Prices", Place.TopStrip(54)) { new RowLayout { Spacing = 8, Widths = Sizing.Fill }, Look.Elements(MostPrices, out UIAscendMaterialElement[] materials) };
        uiAscendMaterialElements = [.. materials];
        // The out arguments fill fields that OnRefresh and RefreshEvoDesc use unchecked, so Layout
        // has to run before either of them.
        var page = Page("Currency_RankUp_000", Ascend(),
            Look.Element(Place.TopStrip(150), out uiAscendPreview),
            new SceneObject("Steps", Place.TopStrip(28))
            {
                Look.Element(Place.Left(140, 24).Offset(20, 0), out uiCurAscendStarElement),
                Arrow(24),
                Look.Element(Place.Right(140, 24).Offset(-20, 0), out uiNextAscendStarElement),
            }.ShownBy(out toggleAscendInfo),
            new SceneObject("News", Place.TopStrip(72))
            {
                new SceneObject("Skill", Place.Fill)
                {
                    // Icon and skill name share the parent "Skill", because RefreshEvoDesc hides
                    // the icon's parent when a step brings no skill. The form's name stays outside
                    // it and can still show.
                    Look.Element(Place.Left(60, 60), out uiSkillIconElement),
                    Look.Number(Place.TopStrip(34).Inset(72, 0, 0, 0), align: Align.Left).As(out textSkillName),
                },
                Look.Number(Place.BottomStrip(32).Inset(72, 0, 0, 0), align: Align.Left, color: Look.SoftText).As(out textEvoName),
            }.As(out objEvoDesc),
            prices);
        // Has to follow Page, whose out argument creates the icon.
        uiSkillIconElement.isGrowth = true;
        return page;
    }

    public static SceneObject Arrow(float size)
    {
        var arrow = new SceneObject("Arrow", Place.Center(size, size)) { new Image { Sprite = Look.Art("MarkUp"), Tint = Look.Good, TakesPointer = false } };
        // The quarter turn lays the art sideways, between the current stars on the left and the
        // next ones on the right.
        arrow.Transform.LocalRotation = -90;
        return arrow;
    }

    SceneObject Ascend() => new("Buttons", Place.Fill)
    {
        Look.QuietButton(Place.Left(140, 62), LocalizeKey.Localize_Common_Synthesis, OnClickMixer).Named("Mixer"),
        Look.MainButton(Place.Right(220, 72), LocalizeKey.Localize_Growth_4, OnClickUpgrade).Named("Upgrade").PaleUntil(out togglerUpgrade),
    };
}
