public partial class UILanguagePopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(480, 0))
        {
            Look.Panel(),
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(36, 104, 36, 40), Spacing = 16 },
            Look.Header(LocalizeKey.Localize_Setting_4),
            Look.Elements(5, out uiElements),
            Look.Close(OnClosePopup),
        },
    ];
}
