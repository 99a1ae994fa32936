public partial class UIItemScrollElement : IWidget
{
    public SceneObject Layout()
    {
        var group = new SceneObject("Group", Place.Fill) { Look.Element(Place.Fill, out UIItemCurrencyElement currency) };
        // The array holds the same element that lies in Group, which objGroup refers to as a
        // whole.
        elements = [currency];
        return new(nameof(UIItemScrollElement), Place.Left(126, 132)) { this, group.As(out objGroup) };
    }
}
