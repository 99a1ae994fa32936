/*
 * Shows at most one marker on a product. Set switches them all off, finds the product's offer by
 * its key and lets MarkerOf turn the offer's label type into the marker to switch on. Nothing is
 * remembered between calls, so an element can be set again for another product.
 */
using KOL.Vantor.Table;

/// <summary>Praises a product.</summary>
public partial class UISetterShopProductLabel : UISetter
{
    public SceneObject goFree;
    public SceneObject goHot;
    public SceneObject goSale;
    public SceneObject goNew;
    public SceneObject goBestOffer;
    public SceneObject goLimited;
    public SceneObject goSecretOffer;

    public void Set(TableShopData tableShopData)
    {
        // Clears what an earlier product left on; without this, two markers could lie on top of
        // each other.
        foreach (var marker in (ReadOnlySpan<SceneObject>)[goFree, goHot, goSale, goNew, goBestOffer, goLimited, goSecretOffer]) SetActive(marker, false);
        SetActive(MarkerOf(Table.ShopOffer.GetData(tableShopData.offerKey).label), true);
    }

    /// <summary>
    /// None names no marker. A new label type needs an arm here, or it throws, and its marker needs
    /// a place in the list that Set clears and in the layout.
    /// </summary>
    SceneObject MarkerOf(ProductLabelType label) => label switch
    {
        ProductLabelType.None => null,
        ProductLabelType.Free => goFree,
        ProductLabelType.Sale => goSale,
        ProductLabelType.Hot => goHot,
        ProductLabelType.BestOffer => goBestOffer,
        ProductLabelType.New => goNew,
        ProductLabelType.Limited => goLimited,
        ProductLabelType.SecretOffer => goSecretOffer,
        _ => throw new ArgumentOutOfRangeException(nameof(label), label, "Products have no such label."),
    };
}
