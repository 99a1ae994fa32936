public partial class UIBuffInfoPopup
{
    /// <summary>
    /// These match the strip heights of 50 and 96 in the layouts of the two row elements, so change
    /// them together.
    /// </summary>
    public float cellSizeHeader = 50, cellSizeInfo = 96;

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(860, 600))
        {
            Look.Panel(),
            Look.Header(LocalizeKey.Localize_Common_BuffList),
            Look.List(Place.Fill.Inset(28, 94, 28, 30), this).As(out scroller),
            Look.Close(OnClosePopup),
        },
    ];
}
