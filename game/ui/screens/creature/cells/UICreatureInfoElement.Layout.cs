public partial class UICreatureInfoElement : IWidget
{
    /// <summary>
    /// The selection mark reaches 7 past each edge and stays off until OnRefresh finds that this
    /// creature is the selected one.
    /// </summary>
    public SceneObject Layout() => new SceneObject("", Place.TopLeft(112, 118).AboutMiddle)
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnClickItem },
        new SceneObject("Select", Place.Fill.Inset(-7)) { Look.ChosenCell() }.SwitchedOff().As(out objSelect),
        Look.Element(Place.Fill, out uiCreatureFrameElement),
    }.Tagged("Cell_Creature");
}
