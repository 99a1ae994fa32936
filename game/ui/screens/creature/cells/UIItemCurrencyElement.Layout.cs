public partial class UIItemCurrencyElement : IWidget
{
    /// <summary>
    /// The stars are built for every currency, and OnRefresh shows them only for those of type
    /// Rank. The selection mark starts switched off.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIItemCurrencyElement), Place.TopLeft(126, 132).AboutMiddle)
    {
        this,
        new SceneObject("Select", Place.Fill.Inset(-7)) { Look.ChosenCell() }.SwitchedOff().As(out objSelect),
        Look.ItemSlot(Place.Fill).As("Picture", out imageIcon).As("Amount", out textCount),
        new ButtonEx { Clicked = OnClickItem },
        Look.Element(Place.TopStrip(24).Offset(0, 6), out uiAscendStarElement),
    };
}
