public static partial class Look
{
    /// <summary>An item with its rarity "Back", its "Picture" and its "Amount".</summary>
    public static SceneObject ItemSlot(Place place, Rarity rarity = Rarity.Common, string picture = null, string amount = null) => new("ItemSlot", place)
    {
        Ground("Rarity_Item_" + rarity),
        Art("Picture", Place.Fill.Inset(13, 11, 13, 15), picture),
        Outlined(Place.BottomStrip(30).Inset(8, 0, 9, 0).Offset(0, 3), amount, Align.Right, 22).Named("Amount"),
    };

    /// <summary>A creature with its rarity "Back", its "Picture", the signs of its "Tribe" and "Role", its "Level" and its "Stars".</summary>
    public static SceneObject CreatureSlot(Place place, Rarity rarity = Rarity.Common, string picture = null, string level = null) => new("CreatureSlot", place)
    {
        Ground("Rarity_Panel_" + rarity),
        Art("Picture", Place.Fill.Inset(9, 9, 9, 15), picture),
        Art("Tribe", Place.TopLeft(36, 36).Offset(-6, 6)),
        Art("Role", Place.TopRight(36, 36).Offset(6, 6)),
        Outlined(Place.BottomStrip(28).Inset(8, 0).Offset(0, 14), level, size: 20).Named("Level"),
        Element(Place.BottomStrip(24).Offset(0, -7), out UISetterAscendStar _).Named("Stars"),
    };

    static SceneObject Ground(string sprite) => new("Back", Place.Fill) { new Image { Sprite = Art(sprite) } };

    static SceneObject Art(string name, Place place, string sprite = null) => Icon(place, sprite).Named(name);
}
