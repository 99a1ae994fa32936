public static partial class Look
{
    /// <summary>The one thing that a screen is for.</summary>
    public static SceneObject MainButton(Place place, string key = null, Action clicked = null) =>
        Button("MainButton", "ButtonMain", place, clicked, ButtonText(key));

    /// <summary>Everything else that can be done there.</summary>
    public static SceneObject QuietButton(Place place, string key = null, Action clicked = null) =>
        Button("QuietButton", "ButtonQuiet", place, clicked, ButtonText(key));

    /// <summary>Buys for what it shows.</summary>
    public static SceneObject PriceButton(Place place, string icon = null, string key = null, Action clicked = null) =>
        Button("PriceButton", "ButtonMain", place, clicked, new SceneObject("Price", Place.Fill.Inset(16, 4, 16, 12))
        {
            new RowLayout { Spacing = 8, Align = Align.Center, Heights = Sizing.Own, Widths = Sizing.Preferred },
            new SceneObject("Icon", Place.Left(38, 38)) { new LayoutHint { Width = 38 }, new Image { Sprite = Art(icon), KeepsShape = true, TakesPointer = false } },
            Number(Place.Left(0, 40), key),
        });

    /// <summary>The same with a widget that shows any price.</summary>
    public static SceneObject PriceButton(Place place, out UIPrice price, Action clicked)
    {
        price = new UIPrice();
        var button = PriceButton(place, clicked: clicked).As(out price.imageButton);
        button.Children[0].As("Icon", out price.imageIcon).As("Number", out price.textAmount);
        button.Add(price);
        return button;
    }

    /// <summary>Says in front of the price what it is for.</summary>
    public static SceneObject Saying(this SceneObject priceButton, string key)
    {
        var row = priceButton.Children[0];
        row.Add(Number(Place.Left(0, 40), key));
        row.Children[^1].MoveToBack();
        return priceButton;
    }

    /// <summary>Pale until its toggler says that pressing it does something.</summary>
    public static SceneObject PaleUntil(this SceneObject button, out ActiveToggler canPress)
    {
        canPress = button.Add(new ActiveToggler());
        button.Add(new SceneObject("Pale", Place.Fill) { new Image { Sprite = Art("ButtonQuiet"), Tint = Color.White.WithAlpha(0.6f), TakesPointer = false } }.HiddenBy(canPress));
        return button;
    }

    /// <summary>Pale until something is written.</summary>
    public static SceneObject PaleUntil(this SceneObject button, TextInput isWritten)
    {
        button.PaleUntil(out var canPress);
        isWritten.Changed += text => canPress.SetToggle(!string.IsNullOrWhiteSpace(text));
        return button;
    }

    public static SceneObject IconButton(Place place, string icon, Action clicked = null) =>
        Button("IconButton", "ButtonQuiet", place, clicked, Icon(Place.Fill.Inset(12, 10, 12, 17), icon));

    /// <summary>The same for something that is on or off: bright while its toggler is on.</summary>
    public static SceneObject IconButton(Place place, string icon, out ActiveToggler isOn, Action clicked) => Button("IconButton", "ButtonQuiet", place, clicked, new SceneObject("Content", Place.Fill)
    {
        new SceneObject("On", Place.Fill) { new Image { Sprite = Art("ButtonMain"), TakesPointer = false } }.ShownBy(out isOn),
        Icon(Place.Fill.Inset(12, 10, 12, 17), icon),
    });

    /// <summary>Turns the order of a list around. Its toggler is on while the arrow points up.</summary>
    public static SceneObject OrderButton(Place place, out ActiveToggler isUp, Action clicked)
    {
        var up = Arrow().ShownBy(out isUp);
        up.Transform.LocalRotation = 180;
        return Button("Order", "ButtonQuiet", place, clicked, new SceneObject("Arrows", Place.Fill.Inset(14, 12, 14, 18)) { up, Arrow().HiddenBy(isUp) });
    }

    static SceneObject Arrow() => new("Arrow", Place.Fill) { new Image { Sprite = Art("ArrowDown"), Tint = Text, KeepsShape = true, TakesPointer = false } };

    /// <summary>A text that answers to a press.</summary>
    public static SceneObject TextButton(Place place, Action clicked, string key = null, Align? align = null) => new("TextButton", place.AboutMiddle)
    {
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = clicked },
        Caption(Place.Fill, key, align),
    };

    /// <summary>At the top right of a panel.</summary>
    public static SceneObject Close(Action clicked = null) => Close(Place.TopRight(56, 56).Offset(12, 12), clicked).StandsFree();

    public static SceneObject Close(Place place, Action clicked) => Button("Close", "Close", place, clicked);

    static SceneObject ButtonText(string key) => Number(Place.Fill.Inset(18, 4, 18, 11), key);

    static SceneObject Button(string name, string sprite, Place place, Action clicked, SceneObject content = null) => new(name, place.AboutMiddle)
    {
        new Image { Sprite = Art(sprite) },
        new ButtonEx { Clicked = clicked },
        content,
    };
}
