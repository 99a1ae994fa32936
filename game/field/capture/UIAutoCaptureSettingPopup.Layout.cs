public partial class UIAutoCaptureSettingPopup
{
    /// <summary>
    /// The grid is 640 - 80 = 560 wide. Four cells with three gaps take 506, while five would need
    /// 640, so the eight elements form two rows, 240 high in a space of 306.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(640, 540).AboutMiddle)
        {
            new ActiveToggler().As(out toggle),
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_Capture),
            new SceneObject("Creatures", Place.Fill.Inset(40, 104, 40, 130)) { new GridLayout { CellSize = new Vector2(104, 108), Spacing = new Vector2(30, 24) }, Look.Elements(8, out uiElements) },
            Look.MainButton(Place.Bottom(240, 72).Offset(0, 32), LocalizeKey.Localize_Common_Start).As(out buttonStart),
            Look.Close(OnClosePopup),
        },
    ];
}
