public partial class UICreatureGrowthSkillDescPopup
{
    /// <summary>
    /// The elements are built once, and ShowEffects activates them as needed.
    /// </summary>
    const int MostEffects = 6;
    const float Width = 470;

    /// <summary>
    /// The layout with an arrow: arrowRect is set here, and that lets EachFrame place the bubble
    /// beside an icon.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        .. Ground(),
        Bubble(),
        new SceneObject("Arrow", Place.Center(30, 30)) { new Image { Sprite = Look.Art("ArrowDown"), Tint = Look.Ink, TakesPointer = false } }.As(out arrowRect),
    ];

    /// <summary>
    /// Has no arrow, so arrowRect stays null, EachFrame does nothing and the bubble keeps the place
    /// that the dialog gives it.
    /// </summary>
    [OtherLayout("UICreatureInfoSkillDescPopup")]
    SceneObject[] Alone() => [.. Ground(), Bubble()];

    /// <summary>
    /// StandBeside measures and moves popupArea, which is the whole dialog and not its content.
    /// </summary>
    SceneObject Bubble() => Look.Dialog(Width, Content(), spacing: 10, hasHeader: false).As(out popupArea);

    /// <summary>A press on it closes the popup, with or without a shade.</summary>
    SceneObject[] Ground() =>
    [
        new SceneObject("Elsewhere", Place.Fill) { new Image { Tint = Color.Clear }, new Button { Clicked = OnClosePopup } }.As(out popupRect),
        Look.Shade().As(out objDim),
    ];

    /// <summary>
    /// An iterator: the fields are assigned only while the dialog walks through it, so none of them
    /// is set before that.
    /// </summary>
    IEnumerable<SceneObject> Content()
    {
        yield return Look.Title(Place.TopStrip(40)).As(out textSkillName);
        yield return Look.Caption(Place.TopStrip(0), LocalizeKey.Localize_Skill_Locked, color: Look.Bad).As(out objLocked);
        yield return Look.Body(Place.TopStrip(0), align: Align.Left).As(out textSkillDesc);
        yield return Look.Caption(Place.TopStrip(0), align: Align.Left).As(out textSkillValueType);
        yield return new SceneObject("Line", Place.TopStrip(4)) { new Image { Sprite = Look.Art("Strip"), Tint = Color.Hex("#dfc18d"), TakesPointer = false } }.As(out objEffectsLine);
        // Look.Elements assigns the whole array before the first effect is handed out.
        foreach (var effect in Look.Elements(MostEffects, out skillEffects)) yield return effect;
        yield return Look.Body(Place.TopStrip(0), align: Align.Left).As(out textSkillGainValue);
    }
}

public partial class UISkillDescEffect : IWidget
{
    /// <summary>
    /// The component adds itself to the object that it builds, next to the icon and text it fills
    /// later.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISkillDescEffect), Place.TopStrip(38))
    {
        this,
        Look.Icon(Place.Left(36, 36)).As(out imageIcon),
        Look.Number(Place.Fill.Inset(46, 0, 0, 0), align: Align.Left).As(out textDesc),
    };
}
