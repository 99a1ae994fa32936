public partial class UIPotionItemElement : IWidget
{
    /// <summary>
    /// The frame of the choice takes no pointer, so it doesn't catch presses meant for the button.
    /// textName stays unset, and an owner may lend one.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIPotionItemElement), Place.TopLeft(102, 118).AboutMiddle)
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClick },
        new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("CellChosen"), TakesPointer = false } }.ShownBy(out toggleSelect),
        Look.Icon(Place.Fill.Inset(14, 10, 14, 36)).As(out imageIcon),
        Look.Number(Place.BottomStrip(32).Offset(0, 8)).As(out textAmount),
    };
}
