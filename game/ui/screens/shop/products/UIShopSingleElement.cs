/// <summary>A product that is one item.</summary>
public partial class UIShopSingleElement : UIShopElement
{
    public UIItem uiItem;
}
