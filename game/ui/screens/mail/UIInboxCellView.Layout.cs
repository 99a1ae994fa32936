public partial class UIInboxCellView : IWidget
{
    /// <summary>
    /// The order inside Time matters: the first icon creates activeToggler, and Hurry needs it. The
    /// row has no height of its own here; UIInboxPopup names it to the list with CellHeight.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIInboxCellView), Place.TopStrip(0))
    {
        this,
        Look.Cell(),
        Look.Icon(Place.Left(72, 72).Offset(20, 2)).As(out imageIcon),
        Look.Badge().ShownBy(out togglerNew),
        Look.Element(Place.Left(92, 96).Offset(108, 0), out uiItemElement),
        Look.Number(Place.TopStrip(40).Inset(216, 0, 200, 0).Offset(0, -18), align: Align.Left).As(out textTitle),
        Look.Number(Place.BottomLeft(120, 34).Offset(216, 22), align: Align.Left, color: Look.SoftText).As(out textAmount),
        new SceneObject("Time", Place.BottomRight(190, 34).Offset(-206, 22))
        {
            Look.Icon(Place.Right(28, 28).Offset(-150, 0), "Img_Icon_Time").ShownBy(out activeToggler),
            Hurry(),
            Look.Number(Place.Right(142, 34), align: Align.Left).As(out textTimer),
        },
        Look.MainButton(Place.Right(160, 68).Offset(-22, 0), LocalizeKey.Localize_Common_Claim, OnReceive),
    };

    /// <summary>On the last day.</summary>
    SceneObject Hurry()
    {
        // Hangs on the same toggler as the plain clock but the other way round, so one of the two
        // shows. Being larger, it has another offset: 148 + 16 and 150 + 14 both put the middle at
        // 164 from the right.
        var clock = Look.Icon(Place.Right(32, 32).Offset(-148, 0), "Img_Icon_Time").HiddenBy(activeToggler);
        clock.Get<Image>().Tint = Look.Bad;
        return clock;
    }
}
