public static partial class Look
{
    /// <summary>No text of the game is smaller.</summary>
    public const float SmallestText = 18;

    public static SceneObject Title(Place place, string key = null, Align? align = null, Color? color = null) =>
        Write("Title", place, key, Strong(32, 22, align, color));

    public static SceneObject Body(Place place, string key = null, Align? align = null, Color? color = null) =>
        Write("Body", place, key, new Label { Size = 22, SmallestSize = SmallestText, Bold = true, Tint = color ?? Text, Align = align ?? Align.Center });

    /// <summary>Amounts, levels, names: whatever is short and matters.</summary>
    public static SceneObject Number(Place place, string key = null, Align? align = null, Color? color = null) =>
        Write("Number", place, key, Strong(25, SmallestText, align, color));

    /// <summary>What explains something else.</summary>
    public static SceneObject Caption(Place place, string key = null, Align? align = null, Color? color = null) =>
        Write("Caption", place, key, new Label { Size = 19, SmallestSize = SmallestText, Bold = true, Tint = color ?? SoftText, Align = align ?? Align.Center });

    /// <summary>Readable on any ground: light letters with an outline.</summary>
    public static SceneObject Outlined(Place place, string key = null, Align? align = null, float size = 24) => Write("Outlined", place, key, new Label
    {
        Size = size,
        SmallestSize = SmallestText,
        Bold = true,
        Wraps = false,
        Tint = LightText,
        Outline = Ink,
        OutlineWidth = MathF.Min(3, size / 9),
        // Large letters stand out like everything else that can be touched.
        Shadow = size > 24 ? Ink : Color.Clear,
        ShadowOffset = new Vector2(0, -size / 12),
        ShadowBlur = 0,
        Align = align ?? Align.Center,
    });

    /// <summary>An outline in the colour of the letters makes them heavier than the font is.</summary>
    static Label Strong(float size, float smallest, Align? align, Color? color) => new()
    {
        Size = size,
        SmallestSize = smallest,
        Bold = true,
        Wraps = false,
        Tint = color ?? Text,
        Outline = color ?? Text,
        OutlineWidth = 0.5f,
        Align = align ?? Align.Center,
    };

    static SceneObject Write(string name, Place place, string key, Label label)
    {
        var text = new SceneObject(name, place) { label };
        if (key is not null) text.Add(new LocalizedTextComponent { localizeKey = key });
        return text;
    }
}
