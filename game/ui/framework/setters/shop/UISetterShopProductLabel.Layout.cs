public partial class UISetterShopProductLabel : IWidget
{
    /// <summary>
    /// The markers all fill the same place and would cover each other, so no more than one may be
    /// on at a time; Set keeps to that.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterShopProductLabel), Place.TopLeft(130, 36))
    {
        this,
        Marker(LocalizeKey.Localize_ShopLabel_FREE, Look.Good).As(out goFree),
        Marker(LocalizeKey.Localize_ShopLabel_HOT, Look.Bad).As(out goHot),
        Marker(LocalizeKey.Localize_ShopLabel_SALE, Look.Accent).As(out goSale),
        Marker(LocalizeKey.Localize_ShopLabel_NEW, Look.Calm).As(out goNew),
        Marker(LocalizeKey.Localize_ShopLabel_BESTOFFER, Look.Accent).As(out goBestOffer),
        Marker(LocalizeKey.Localize_ShopLabel_LIMITED, Look.Bad).As(out goLimited),
        Marker(LocalizeKey.Localize_ShopLabel_SECRETOFFER, Look.Calm).As(out goSecretOffer),
    };

    /// <summary>
    /// The key serves both as the object's name and as the key of its text. A marker starts
    /// switched off, so nothing shows until Set has picked one.
    /// </summary>
    static SceneObject Marker(string key, Color color) => new SceneObject(key, Place.Fill)
    {
        new Image { Sprite = Look.Art("Button"), Tint = color, TakesPointer = false },
        Look.Outlined(Place.Fill.Inset(10, 0, 10, 4), key, size: 20),
    }.SwitchedOff();
}
