using KOL.Vantor.Table;

/// <summary>How all news of growth look: the creature before turning rays, and beside it what has changed.</summary>
static class GrowthResult
{
    const int MostStats = 8;
    const float FigureSize = 230;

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
    /// <param name="behind">What else is to be seen there.</param>
    public static SceneObject Figure(out UISetterCreatureSkeleton creature, params IEnumerable<SceneObject> behind) => Stage(
        [.. behind, new SceneObject("Jump", Place.Bottom(0, 0).Offset(0, 60)) { new ClipPlayer { Unscaled = true, Default = Jump() }, Look.Element(Place.Bottom(0, 0), out creature) }],
        seconds: 0);

    public static SceneObject Figure(out Skeleton creature, params IEnumerable<SceneObject> behind)
    {
        var figure = Figure(out UISetterCreatureSkeleton setter, behind);
        creature = setter.skeleton;
        return figure;
    }

    /// <summary>One form becomes another before the player's eyes.</summary>
    public static SceneObject Change(out UISetterCreatureSkeleton before, out UISetterCreatureSkeleton after) =>
        Stage([FormChange.Layout(Place.Bottom(0, 0).Offset(0, 60), out before, out after)], FormChange.Seconds);

    /// <summary>As large as the others, whatever the size of the creature.</summary>
    public static void Show(Skeleton skeleton, TableCreatureEvoData form, float size = FigureSize)
    {
        skeleton.SetSkeletonAnimation(form.spine, loop: true, "Idle");
        skeleton.FitInto(size, size);
    }

    /// <summary>The number of the creature in the book, and who it is now.</summary>
    public static SceneObject Name(out UIText number, out UIText name) => Row(
        Look.Title(Place.Left(0, 46), color: Look.SoftText).As(out number),
        Look.Title(Place.Left(0, 46)).As(out name));

    public static SceneObject Levels(out UIText before, out UIText after) => Row(
        Look.Title(Place.Left(0, 46), color: Look.SoftText).As(out before),
        Look.Grown(Place.Left(30, 30)).Wide(30),
        Look.Title(Place.Left(0, 46)).As(out after));

    public static SceneObject Stats(out List<UIGainStatSlot> slots)
    {
        var part = new SceneObject("Stats", Place.TopStrip(0)) { new FitContent { Width = false }, new ColumnLayout { Spacing = 2, Heights = Sizing.Own }, Look.Elements(MostStats, out UIGainStatSlot[] made) };
        slots = [.. made];
        return part;
    }

    /// <param name="seconds">Until the stars fly.</param>
    static SceneObject Stage(SceneObject[] figures, float seconds) => new("Stage", Place.TopLeft(340, 310).Offset(40, -96))
    {
        Look.Rays(Place.Center(320, 320)),
        figures,
        Look.Stars(Place.Center(0, 0), seconds),
    };

    static SceneObject Row(params SceneObject[] parts) => new("Row", Place.TopStrip(46)) { new RowLayout { Spacing = 12, Align = Align.Center, Widths = Sizing.Preferred }, parts };

    static Clip Jump() => new Clip("Jump").Ease(Ease.OutBack).Scale((0, 0.3f), (0.35f, 1.15f), (0.5f, 1));
}
