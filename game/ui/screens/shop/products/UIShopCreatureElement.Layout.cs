public partial class UIShopCreatureElement
{
    public override SceneObject Layout()
    {
        var card = base.Layout();
        // One purchase closes it, whatever the limit of the offer.
        goSoldOut = setter.toggleSoldOut.SceneObject;
        setter.toggleSoldOut = null;
        return card;
    }
}
