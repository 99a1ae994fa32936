public partial class UIInventoryPopup
{
    /// <summary>
    /// A shade and an empty panel, whose close button is the one control.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(760, 460)) { Look.Panel(), Look.Close(OnClosePopup) },
    ];
}
