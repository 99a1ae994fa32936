public partial class UIGrowthScroller
{
    const float RoomForText = 40;

    protected override ListCell Row() => Look.Row(() => new UIItemScrollFrame { Columns = rowCellCount });

    /// <summary>With a line below that says what the list is for.</summary>
    public override SceneObject Layout()
    {
        var list = base.Layout();
        list.Children[0].RectTransform.Place = list.Children[0].RectTransform.Place with { Position = new Vector2(0, (RoomForText - HeadHeight) / 2), ExtraSize = new Vector2(0, -HeadHeight - RoomForText) };
        var description = new SceneObject("Description", Place.BottomStrip(RoomForText - 6)) { Look.Number(Place.Fill, color: Look.SoftText).As(out textDesc) }.ShownBy(out toggleDesc);
        list.Add(description);
        // The filter opens over it.
        description.MoveToBack();
        return list;
    }
}
