public partial class UICaptureLogPopup
{
    /// <summary>
    /// The list is made without a source; scroller is the way to give it one later.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new("Panel", Place.Center(640, 600).AboutMiddle)
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_Capture),
            Look.List(Place.Fill.Inset(32, 96, 32, 36), source: null).As(out scroller),
            Look.Close(OnClosePopup),
        },
    ];
}
