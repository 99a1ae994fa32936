public partial class FloatingText
{
    /// <summary>The nine looks of floating texts.</summary>
    public static IEnumerable<Template> Templates =>
    [
        Number(FloatingTextName.DmgNormal, "#ffffff", 23),
        Number(FloatingTextName.DmgAdv, "#ffcf3f", 27),
        Number(FloatingTextName.DmgDisadv, "#b9c3d9", 20),
        Number(FloatingTextName.Heal, "#8cf25f", 22),
        Number(FloatingTextName.DmgMiss, "#dfe6f5", 20),
        Word(FloatingTextName.Skill, "#fff2b8", 23),
        Word(FloatingTextName.Buff, "#a5f28a", 18),
        Word(FloatingTextName.Debuff, "#ffab9e", 18),
        Word(FloatingTextName.Invalidation, "#d5dae8", 18),
    ];

    /// <summary>Pops out of the body, hangs there for a moment and floats away.</summary>
    static Template Number(string name, string color, float size) => new(name, () => Build(color, size, new Clip("Pop")
        .Child("Room/Shown")
        .Ease(Ease.OutCubic).Position((0, 0, 0), (0.16f, 0, 12), (0.5f, 0, 18), (0.75f, 0, 40))
        .Ease(Ease.OutQuad).Scale((0, 0.4f), (0.08f, 1.45f), (0.2f, 1))
        .Alpha((0, 1), (0.5f, 1), (0.75f, 0))));

    /// <summary>Rises evenly and so fast that the next one in the queue finds room.</summary>
    static Template Word(string name, string color, float size) => new(name, () => Build(color, size, new Clip("Rise")
        .Child("Room/Shown")
        .Ease(Ease.Linear).Position((0, 0, 32), (1, 0, 140))
        .Ease(Ease.OutQuad).Scale((0, 0.6f), (0.12f, 1))
        .Alpha((0, 0), (0.1f, 1), (0.65f, 1), (1, 0))));

    /// <summary>
    /// Nests three objects because each is moved by something else: the outer one follows its
    /// target, Room is shifted by MakeRoom, and Shown is animated by the clip. On a single object
    /// these positions would overwrite each other. The names Room and Shown form the path
    /// "Room/Shown" that the clips look for, so they have to change together. The event at the
    /// clip's full length calls OnCompleteAnim, after 0.75 s for numbers and 1 s for words.
    /// </summary>
    static SceneObject Build(string color, float size, Clip clip)
    {
        // Made ahead of the tree because the nested As calls write into its fields, and made anew
        // in each call so that no two texts share their parts.
        var text = new FloatingText();
        return new SceneObject("Text", Place.Center(10, 10))
        {
            text,
            new ClipPlayer { clip.Event(clip.Length, nameof(OnCompleteAnim)) },
            new SceneObject("Room", Place.Center(10, 10))
            {
                new SceneObject("Shown", Place.Center(300, size * 1.4f))
                {
                    // Lets the clip's alpha fade the icon and the text together.
                    new CanvasGroup(),
                    new RowLayout { Align = Align.Center, Spacing = 3, Widths = Sizing.Preferred },
                    new SceneObject("Icon", Place.Left(size * 1.2f, size * 1.2f)) { new LayoutHint { Width = size * 1.2f }, new Image { KeepsShape = true, TakesPointer = false } }.As(out text.imageIcon),
                    new SceneObject("Text", Place.Left(10, size * 1.4f)) { new Label { Size = size, Bold = true, Wraps = false, Markup = false, Tint = Color.Hex(color), Outline = Look.Ink, OutlineWidth = 3 } }.As(out text.textMessage),
                }.As(out text.seen),
            }.As(out text.room),
        };
    }
}
