using KOL.Vantor.Table;

/// <summary>How all results of growth look: the creature before turning rays, and below it what has changed.</summary>
static class GrowthResult
{
    const int MostStats = 8;

    /// <summary>With a figure the rest stands beside it.</summary>
    public static SceneObject[] Layout(string title, Action close, SceneObject figure, params IEnumerable<SceneObject> content) =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(900, 520))
        {
            Look.Panel(),
            Look.Header(title),
            figure,
            new SceneObject("Content", Place.Fill.Inset(400, 92, 40, 116)) { new ColumnLayout { Spacing = 12, Align = Align.Center }, content },
            Look.MainButton(Place.Bottom(240, 72).Offset(0, 30), LocalizeKey.Localize_Common_Confirm, close),
        },
    ];

    /// <summary>It jumps for joy.</summary>
    public static SceneObject Figure(out UISetterCreatureSkeleton creature, params IEnumerable<SceneObject> beside) => new("Stage", Place.TopLeft(340, 310).Offset(40, -96))
    {
        new SceneObject("Rays", Place.Center(320, 320)) { new Image { Sprite = Look.Art("Rays"), TakesPointer = false }, new ClipPlayer { Unscaled = true, Default = new Clip("Turn") { Wrap = Wrap.Loop }.Rotation((0, 0), (24, 360)) } },
        new SceneObject("Jump", Place.Bottom(0, 0).Offset(0, 60)) { new ClipPlayer { Unscaled = true, Default = Jump() }, Look.Element(Place.Bottom(0, 0), out creature) },
        beside,
    };

    public static SceneObject Stats(out List<UIGainStatSlot> slots)
    {
        var part = new SceneObject("Stats", Place.TopStrip(0)) { new FitContent { Width = false }, new ColumnLayout { Spacing = 2, Heights = Sizing.Own }, Look.Elements(MostStats, out UIGainStatSlot[] made) };
        slots = [.. made];
        return part;
    }

    static Clip Jump() => new Clip("Jump").Ease(Ease.OutBack).Scale((0, 0.3f), (0.35f, 1.15f), (0.5f, 1));
}
