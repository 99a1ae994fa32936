public static class ShopFilter
{
    /// <summary>One shelf of the shop. Products without a sub type are on all of its parts.</summary>
    public readonly struct TypeFilter(ShopType shopType, ShopSubType shopSubType)
    {
        readonly ShopType m_Type = shopType;
        readonly ShopSubType m_ShopSubType = shopSubType;

        public bool Match(ShopData shopData)
        {
            if (!shopData.IsOnSale) return false;
            var subType = shopData.TableShopOfferData.subType;
            return (subType == ShopSubType.None || subType == m_ShopSubType) && shopData.TableShopData.type == m_Type;
        }
    }
}
