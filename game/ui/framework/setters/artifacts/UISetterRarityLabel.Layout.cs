public partial class UISetterRarityLabel : IWidget
{
    /// <summary>
    /// The back gets no sprite here: Set picks it by rarity, together with the name.
    /// </summary>
    public SceneObject Layout() => new(nameof(UISetterRarityLabel), Place.Center(130, 36))
    {
        this,
        new SceneObject("Back", Place.Fill) { new Image { NeedsSprite = true, TakesPointer = false }.As(out image) },
        Look.Outlined(Place.Fill.Inset(8, 0, 8, 3), size: 20).As(out txtRarity),
    };
}
