public partial class UIWarningPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(560, 0))
        {
            Look.Panel(),
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(40, 112, 40, 36), Spacing = 32, Heights = Sizing.Preferred },
            Look.Header(LocalizeKey.Localize_Common_Caution),
            Look.Body(Place.TopStrip(0)).As(out textMsg),
            new SceneObject("Buttons", Place.TopStrip(72))
            {
                new RowLayout { Spacing = 20, Widths = Sizing.Fill },
                Look.QuietButton(Place.Left(200, 72), LocalizeKey.Localize_Common_No, OnNoClick),
                Look.MainButton(Place.Left(200, 72), LocalizeKey.Localize_Common_Confirm, OnOkClick),
            },
            Look.Close(OnClosePopup),
        },
    ];
}
