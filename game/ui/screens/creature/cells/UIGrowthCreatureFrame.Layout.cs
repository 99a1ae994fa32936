public partial class UIGrowthCreatureFrame : IWidget
{
    /// <summary>
    /// Fills its parent, because UIItemScrollElement puts it in the same place as the currency
    /// cell, where at most one of them shows.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIGrowthCreatureFrame), Place.Fill)
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnClickItem },
        new SceneObject("Select", Place.Fill.Inset(-7)) { Look.ChosenCell() }.SwitchedOff().As(out objSelect),
        Look.Element(Place.Fill, out uiCreatureFrameElement),
        Look.Lock(Place.Center(44, 48)).ShownBy(out togglerLock),
    };
}
