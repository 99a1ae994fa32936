public static partial class Look
{
    /// <summary>
    /// The ground's tint while a switch is off. It goes to the toggle together with Good, the tint
    /// for on.
    /// </summary>
    static readonly Color off = Color.Hex("#b9a097");

    /// <summary>On or off. Its owner hears what is asked for and sets it.</summary>
    public static SceneObject Switch(Place place)
    {
        // Kept in a variable because it is needed twice: the toggle gets it to tint, and the tree
        // below gets it to show. It has no tint of its own here. It lets the pointer through, so
        // that a press reaches the button on the switch itself.
        var ground = new Image { Sprite = Art("GaugeFill"), TakesPointer = false };
        // Starts at the left and lets the pointer through like the ground. The toggle is given its
        // transform as the handle.
        var knob = new SceneObject("Knob", Place.Left(48, 48)) { new Image { Sprite = Art("Knob"), TakesPointer = false } };
        // Made before the tree, since the button below needs its OnTouch and the tree needs the
        // toggle itself.
        var toggle = new UIToggleButton { ImageBG = ground, OffsetHandle = knob.RectTransform, On = Good, Off = off };
        // The button sits on the outermost object, so the whole switch can be pressed and not just
        // the knob. The ground is inset by 4 to leave a rim of the gauge: in a place 56 high it is
        // 48 high, as much as the knob. The knob comes after the ground to lie on top of it. The
        // toggle isn't handed out separately; an owner can fetch it from the returned object with
        // As.
        return new SceneObject("Switch", place)
        {
            new Image { Sprite = Art("Gauge") },
            new ButtonEx { isAnimation = false, Clicked = toggle.OnTouch },
            toggle,
            new SceneObject("Ground", Place.Fill.Inset(4)) { ground },
            knob,
        };
    }

    /// <summary>A number to choose between two others.</summary>
    public static SceneObject Slider(Place place, Slider slider) => new("Slider", place)
    {
        new Image { Sprite = Art("Gauge") },
        slider,
        new SceneObject("Way", Place.Fill.Inset(16, 4))
        {
            new SceneObject("Fill", Place.Fill.Inset(-12, 0, -6, 0)) { new Image { Sprite = Art("GaugeFill"), Tint = Accent, TakesPointer = false } },
            new SceneObject("Knob", Place.Left(48, 48).Around(0.5f, 0.5f)) { new Image { Sprite = Art("Knob") } },
        },
    };

    /// <summary>The same for amounts, with buttons for one less, one more and the most.</summary>
    public static SceneObject Amount(Place place, Slider slider, Action<int> change, Action most) => new("Amount", place)
    {
        IconButton(Place.Left(48, 52), "MinusSign", () => change(-1)).Named("Less"),
        Slider(Place.Fill.Inset(56, 8, 146, 8), slider),
        IconButton(Place.Right(48, 52).Offset(-92, 0), "PlusSign", () => change(1)).Named("MoreOfIt"),
        QuietButton(Place.Right(86, 52), LocalizeKey.Localize_Multibattle_Max, most).Named("Max"),
    };

    /// <summary>A line to write in.</summary>
    public static SceneObject Field(Place place, TextInput input) => new("Field", place)
    {
        new Image { Sprite = Art("Field") },
        input,
        new SceneObject("Text", Place.Fill.Inset(18, 6, 18, 4)) { new Label { Size = 22, Bold = true, Tint = Text, Align = Align.Left } },
    };

    /// <summary>One of several texts.</summary>
    public static SceneObject Choice(Place place, Dropdown choice) => new("Choice", place)
    {
        new Image { Sprite = Art("Field") },
        choice,
        new SceneObject("Text", Place.Fill.Inset(18, 6, 50, 4)) { new Label { Size = 22, Bold = true, Tint = Text, Align = Align.Left } },
        new SceneObject("Arrow", Place.Right(28, 28).Offset(-16, -1)) { new Image { Sprite = Art("ArrowDown"), Tint = Text, TakesPointer = false } },
    };

    /// <summary>Beside the scroll view that it moves.</summary>
    public static SceneObject ScrollBar(Place place) => new("ScrollBar", place)
    {
        new Image { Sprite = Art("Strip"), Tint = Color.Hex("#dfc18d") },
        new ScrollBar(),
        new SceneObject("Knob", Place.Fill) { new Image { Sprite = Art("Strip"), Tint = Color.Hex("#a97b52") } },
    };
}
