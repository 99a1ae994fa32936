public static partial class Look
{
    /// <summary>Dims everything behind a popup and keeps the pointer from it.</summary>
    public static SceneObject Shade() => new("Shade", Place.Fill) { new Image { Tint = Ink.WithAlpha(0.62f) } };

    /// <summary>A panel with one thing below the other, as high as all of them need. What has no height of its own gets what its text asks for.</summary>
    public static SceneObject Dialog(float width, IEnumerable<SceneObject> content, float spacing = 28, bool hasHeader = true) => new("Panel", Place.Center(width, 0))
    {
        Panel(),
        new FitContent { Width = false },
        new ColumnLayout { Padding = new Edges(40, hasHeader ? 108 : 34, 40, 38), Spacing = spacing, Heights = Sizing.Preferred },
        content.Select(KeepHeight),
    };

    /// <summary>What a dialog ends with: buttons beside each other.</summary>
    public static SceneObject Buttons(params SceneObject[] buttons)
    {
        foreach (var button in buttons) button.GetOrAdd<LayoutHint>().Width = 250;
        return new SceneObject("Buttons", Place.TopStrip(72))
        {
            new RowLayout { Spacing = 20, Widths = Sizing.Preferred, Align = Align.Center },
            buttons,
        };
    }

    /// <summary>Along the top of a panel, with its title.</summary>
    public static SceneObject Header(string key = null) => new SceneObject("Header", Place.TopStrip(76))
    {
        new Image { Sprite = Art("Header") },
        Outlined(Place.Fill.Inset(84, 6, 84, 12), key, size: 33),
    }.StandsFree();

    static SceneObject KeepHeight(SceneObject part)
    {
        if (part.RectTransform.ExtraSize.Y > 0) part.GetOrAdd<LayoutHint>().Height = part.RectTransform.ExtraSize.Y;
        return part;
    }
}
