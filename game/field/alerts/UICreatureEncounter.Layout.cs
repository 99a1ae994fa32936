public partial class UICreatureEncounter : IWidget
{
    /// <summary>
    /// How many elements are made, and so how many encounters can be seen at once; a fourth takes
    /// over the oldest element.
    /// </summary>
    const int Most = 3;

    public SceneObject Layout() => new(nameof(UICreatureEncounter), Place.TopLeft(84, 270))
    {
        this,
        new ColumnLayout { Spacing = 6, Align = Align.Top },
        Look.Elements(Most, out uiElements),
    };
}

public partial class UICreatureEncounterElement : IWidget
{
    /// <summary>
    /// Starts switched off until PlayAnimation. The animator follows the bool Active and fades
    /// alpha within 0.3 seconds either way, so animationTime in the element has to be at least that
    /// long for the fade to be seen to its end.
    /// </summary>
    public SceneObject Layout() => new SceneObject("Encounter", Place.Top(84, 84))
    {
        this,
        new CanvasGroup(),
        new Animator
        {
            new AnimatorState("Gone", new Clip("Gone").Alpha((0, 1), (0.3f, 0))) { StateChange.To("There").When("Active") },
            new AnimatorState("There", new Clip("There").Alpha((0, 0), (0.3f, 1))) { StateChange.To("Gone").Unless("Active") },
        }.As(out aniamtor),
        Look.Cell(),
        Look.Icon(Place.Fill.Inset(8)).As(out imageIcon),
        Sign("New", Look.Good).As(out goNew),
        Sign("Rare", Look.Accent).As(out goRare),
    }.SwitchedOff();

    /// <summary>
    /// Both signs lie on the same spot, which works because Initialize turns on at most one of
    /// them.
    /// </summary>
    static SceneObject Sign(string name, Color color) => new(name, Place.TopRight(26, 26).Offset(6, 6)) { new Image { Sprite = Look.Art("Star"), Tint = color, TakesPointer = false } };
}
