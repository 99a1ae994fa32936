public partial class UICurrencyLackPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(560, 0))
        {
            Look.Panel(),
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(36, 100, 36, 40), Spacing = 14 },
            Look.Header(LocalizeKey.Localize_CurrencyLack_Title),
            new SceneObject("Currency", Place.TopStrip(116))
            {
                new RowLayout { Align = Align.Center },
                (uiItem = new UIItemElement()).Layout(),
            },
            Look.Elements(5, out uiElements),
            Look.Close(OnClosePopup),
        },
    ];
}
