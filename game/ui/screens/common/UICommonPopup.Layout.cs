public partial class UICommonPopup
{
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        new SceneObject("Panel", Place.Center(620, 0))
        {
            Look.Panel(),
            new FitContent { Width = false },
            new ColumnLayout { Padding = new Edges(40, 112, 40, 36), Spacing = 32, Heights = Sizing.Preferred },
            Look.Header().As(out textTitle),
            Look.Body(Place.TopStrip(0)).As(out textMsg),
            new SceneObject("Buttons", Place.TopStrip(72))
            {
                new RowLayout { Spacing = 20, Widths = Sizing.Fill, Align = Align.Center },
                Look.QuietButton(Place.Left(200, 72), clicked: OnAltClick).As(out textAlt).As(out goAlt),
                Look.QuietButton(Place.Left(200, 72), clicked: OnCancelClick).As(out textCancel).As(out goCancel),
                Look.MainButton(Place.Left(200, 72), clicked: OnConfirmClick).As(out textConfirm).As(out goConfirm),
            },
            Look.Close(OnClosePopup),
        },
    ];
}
