public partial class UIShopSingleElement
{
    public override SceneObject Layout()
    {
        var card = base.Layout();
        // The item is added to the card that base.Layout built.
        card.Add(uiItem = new UIItem());
        return card;
    }
}
