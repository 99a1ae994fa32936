public partial class UIItemScrollElement : IWidget
{
    /// <summary>
    /// objFirst starts switched off; UIItemScrollFrame.Initialize turns it on for the first place
    /// of the row that begins the list.
    /// </summary>
    public SceneObject Layout()
    {
        var group = new SceneObject("Group", Place.Fill) { Look.Element(Place.Fill, out UIItemCurrencyElement currency).Marked("Cell_Potion").As("Cell_Potion", out objFirst), Look.Element(Place.Fill, out UIGrowthCreatureFrame creature) };
        objFirst.Active = false;
        elements = [currency, creature];
        return new(nameof(UIItemScrollElement), Place.Left(112, 118)) { this, group.As(out objGroup) };
    }
}
