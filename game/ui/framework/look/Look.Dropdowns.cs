public static partial class Look
{
    /// <summary>
    /// Height of one row, and through it of the open list: three offered options give 3 * 50 + 18 =
    /// 168, where 18 is the column's insets above and below (8 + 10).
    /// </summary>
    const float OptionHeight = 50;

    /// <summary>One of several texts, announced by a message. Lay it out after whatever its list may cover.</summary>
    /// <param name="options">Null for one that isn't offered here.</param>
    public static SceneObject Dropdown(Place place, string eventName, out UIDropdown dropdown, params string[] options)
    {
        // Both arrays have a slot for null options too, so an option's number stays its index in
        // options. The local made is needed because lambdas can't capture an out parameter.
        var made = dropdown = new UIDropdown { eventName = eventName, toggler = new ActiveToggler[options.Length], textOptions = new LocalizedTextComponent[options.Length] };
        return new SceneObject("Dropdown", place)
        {
            made,
            new Image { Sprite = Art("Field") },
            new ButtonEx { isAnimation = false, Clicked = made.OnClickList },
            Number(Place.Fill.Inset(18, 6, 50, 6), align: Align.Left).As(out made.textOption),
            new SceneObject("Arrow", Place.Right(28, 28).Offset(-16, -1)) { new Image { Sprite = Art("ArrowDown"), Tint = Text, TakesPointer = false } },
            new SceneObject("Options", Place.TopStrip(options.Count(static key => key is not null) * OptionHeight + 18).Offset(0, -place.ExtraSize.Y - 4))
            {
                // Comes first so that it lies behind the ground and the options, which take their
                // own presses. As a child of the list it is there only while the list is open.
                Elsewhere(made.OnClickList),
                new SceneObject("Ground", Place.Fill) { new Image { Sprite = Art("Field") } },
                new SceneObject("Column", Place.Fill.Inset(8, 8, 8, 10)) { new ColumnLayout(), options.Select((key, i) => key is null ? Option(made, key, i).SwitchedOff() : Option(made, key, i)) },
            }.SwitchedOff().As(out made.objList),
        };
    }

    /// <summary>A press beside an open list closes it.</summary>
    static SceneObject Elsewhere(Action clicked) => new("Elsewhere", Place.Center(6000, 6000))
    {
        new Image { Tint = Color.Clear },
        new Button { Clicked = clicked },
    };

    static SceneObject Option(UIDropdown dropdown, string key, int number)
    {
        var text = Number(Place.Fill.Inset(12, 2, 40, 2), key, Align.Left);
        // Number adds this component only when there is a key, so for a null option GetOrAdd
        // creates it and the slot is filled all the same.
        dropdown.textOptions[number] = text.GetOrAdd<LocalizedTextComponent>();
        return new SceneObject(key ?? "Unused", Place.TopStrip(OptionHeight))
        {
            new Image { Tint = Color.Clear },
            new ButtonEx { isAnimation = false, Clicked = () => dropdown.OnClickDropdownOption(number) },
            text,
            Tick(Place.Right(28, 28).Offset(-8, 0)).ShownBy(out dropdown.toggler[number]),
        };
    }
}
