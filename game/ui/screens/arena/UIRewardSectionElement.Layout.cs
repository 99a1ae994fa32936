public abstract partial class UIRewardSectionElement<T> : IWidget
{
    /// <summary>
    /// Named after the concrete class, since this one is abstract. Both grounds fill the row; the
    /// plain one is on until Initialize picks one of them.
    /// </summary>
    public SceneObject Layout() => new(GetType().Name, Place.TopStrip(124))
    {
        this,
        new SceneObject("Inactive", Place.Fill) { Look.Cell() }.As(out goInactive),
        new SceneObject("Active", Place.Fill) { Look.ChosenCell() }.SwitchedOff().As(out goActive),
        Look.Number(Place.Fill.Inset(24, 0, 130, 4), align: Align.Left).As(out textName),
        Look.Element(Place.Right(92, 96).Offset(-18, 2), out uiItemElement),
    };
}
