public partial class UISetterAbstractRewardElement : IWidget
{
    /// <summary>
    /// Corner and rank are kept as whole objects so that Set can hide an icon or text with all that
    /// surrounds it: the corner when the row names neither a set nor a tribe, the rank when it has
    /// none.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterAbstractRewardElement), Place.TopLeft(104, 108))
    {
        this,
        Look.ItemSlot(Place.Fill).As("Back", out imagePanel).As("Picture", out imageIcon),
        new SceneObject("Corner", Place.TopLeft(34, 34).Offset(-6, 6)) { Look.Icon(Place.Fill).As(out imageIconCorner) }.As(out goCorner),
        new SceneObject("Rank", Place.BottomStrip(28).Offset(0, 2))
        {
            Look.Icon(Place.Center(26, 26).Offset(-10, 0), "Icon_CreStar02"),
            Look.Outlined(Place.Center(30, 28).Offset(16, 0), size: 20).As(out textRank),
        }.As(out goRank),
    };
}
