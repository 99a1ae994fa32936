public partial class UIGameStatPopup
{
    /// <summary>
    /// The number of elements is taken from sides, so Refresh can use one index for both arrays.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(1160, 570))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_BattleStats),
            new SceneObject("Sides", Place.Fill.Inset(26, 96, 26, 28)) { new RowLayout { Spacing = 20, Widths = Sizing.Fill, Heights = Sizing.Fill }, Look.Elements(sides.Length, out uiElements) },
            Look.Close(OnClosePopup),
        },
    ];
}
