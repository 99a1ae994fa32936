public partial class UIItemElement : IWidget
{
    public SceneObject Layout()
    {
        // Back, Picture and Amount must match the names used inside Look.ItemSlot.
        var slot = Look.ItemSlot(Place.TopLeft(104, 108)).As("Back", out imageRarity).As("Picture", out imageIcon).As("Amount", out textAmount);
        slot.Add(this);
        return slot;
    }
}
