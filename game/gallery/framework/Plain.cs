/*
 * Builds small trees of scene objects from a handful of sprites, a fixed palette and the engine's
 * own controls. The widget methods return a new tree that isn't in the scene yet, so the caller
 * has to add it. Art is the one way to a sprite, and Text supplies the lettering for buttons and
 * toggles. Slider and Field take the control from the caller, who sets its values and keeps the
 * reference, and put the pictures around it.
 */
namespace Gallery;

/// <summary>Widgets in simple looks, for the pages of the gallery.</summary>
static class Plain
{
    public static readonly Color Ink = Color.Hex("#4a3b32"), Cream = Color.Hex("#fff6e0");
    public static readonly Color Orange = Color.Hex("#ffb25a"), Green = Color.Hex("#8fd06a"), Blue = Color.Hex("#7ec4f2"), Pink = Color.Hex("#ff9db0"), Sand = Color.Hex("#ead9b5");

    /// <summary>A round spot with a darker rim, for figures that need no drawing. Its tint colours both.</summary>
    public static ShapeRenderer Disc(float radius, Color tint, float rim = 0.05f, int order = 0) =>
        new() { Size = new Vector2(radius * 2), Outline = new Color(0.45f, 0.35f, 0.4f), OutlineWidth = rim, Tint = tint, SortingOrder = order };

    /// <summary>
    /// Loads by asset name, so renaming a sprite such as "Track" or "Strip" breaks several widgets
    /// here at run time, not when compiling.
    /// </summary>
    public static Sprite Art(string name) => Assets.Load<Sprite>(name);

    public static SceneObject Panel(Place place) => new("Panel", place) { new Image { Sprite = Art("Panel") } };

    /// <summary>
    /// The tint is fixed to Ink. Leaving out the alignment, or passing null, centres the text.
    /// </summary>
    public static SceneObject Text(string text, Place place, float size = 22, Align? align = null, bool bold = false) =>
        new("Text", place) { new Label { Text = text, Size = size, Bold = bold, Tint = Ink, Align = align ?? Align.Center } };

    /// <summary>
    /// Image, button and text hang on one object. The text is inset by 4 and 9 units at its long
    /// edges, which puts it 2.5 units off the middle. Without an action, Clicked stays null.
    /// </summary>
    public static SceneObject Button(string text, Place place, Color color, Action clicked = null) => new("Button", place)
    {
        new Image { Sprite = Art("Button"), Tint = color },
        new Button { Clicked = clicked },
        Text(text, Place.Fill.Inset(12, 4, 12, 9), bold: true),
    };

    /// <summary>A box with a mark, and its text beside it.</summary>
    public static SceneObject Toggle(string text, Place place, bool isOn = false) => new("Toggle", place)
    {
        new Image { Tint = Color.Clear },
        new Toggle { IsOn = isOn },
        new SceneObject("Box", Place.Left(38, 38))
        {
            new Image { Sprite = Art("Track"), Tint = Cream },
            new SceneObject("Mark", Place.Fill.Inset(3)) { new Image { Sprite = Art("Check"), Tint = Color.Hex("#e2703a") } },
        },
        Text(text, Place.Fill.Inset(48, 0, 0, 0), align: Align.Left),
    };

    /// <summary>
    /// The caller's slider becomes a component of the new object, so it can't be shared between two
    /// of them. The way lies 14 units inside the track at both ends, and the fill starts 10 units
    /// further out, 4 from the track's end. The knob is placed around its middle.
    /// </summary>
    public static SceneObject Slider(Place place, Color color, Slider slider) => new("Slider", place)
    {
        new Image { Sprite = Art("Track"), Tint = Sand },
        slider,
        new SceneObject("Way", Place.Fill.Inset(14, 4))
        {
            new SceneObject("Fill", Place.Fill.Inset(-10, 0, 0, 0)) { new Image { Sprite = Art("Strip"), Tint = color } },
            new SceneObject("Knob", Place.Left(44, 44).Around(0.5f, 0.5f)) { new Image { Sprite = Art("Knob"), Tint = Cream } },
        },
    };

    /// <summary>
    /// Takes any control, such as one for writing. The label starts without text of its own, and
    /// the name becomes that of the scene object.
    /// </summary>
    public static SceneObject Field(string name, Place place, Control control) => new(name, place)
    {
        new Image { Sprite = Art("Track"), Tint = Cream },
        control,
        new SceneObject("Text", Place.Fill.Inset(18, 4)) { new Label { Size = 22, Tint = Ink, Align = Align.Left } },
    };

    public static SceneObject ScrollBar(Place place) => new("ScrollBar", place)
    {
        new Image { Sprite = Art("Strip"), Tint = Sand },
        new ScrollBar(),
        new SceneObject("Knob", Place.Fill) { new Image { Sprite = Art("Strip"), Tint = Color.Hex("#b98d5f") } },
    };
}
