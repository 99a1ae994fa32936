public partial class UIGachaBasePanel
{
    /// <summary>
    /// The title key is "Localize_" plus the key of the egg currency, so a text of that name has to
    /// exist. The table is read here already. Buttons follow the order of gachaElements.
    /// </summary>
    public override SceneObject Layout() => new(GetType().Name, Place.Fill)
    {
        this,
        new SceneObject("Draw", Place.RightStrip(400).Inset(0, 30, 0, 28).Offset(-30, 0))
        {
            Look.Title(Place.TopStrip(54), "Localize_" + TopCurrencyKey2),
            Look.Body(Place.TopStrip(90).Offset(0, -64), LocalizeKey.Localize_Gacha_5, color: Look.SoftText),
            new SceneObject("Buttons", Place.BottomStrip(190))
            {
                new ColumnLayout { Spacing = 16, Align = Align.Bottom },
                gachaElements.Select(static element => element.Layout()),
            },
        },
    };
}
