public partial class UICreatureFrameElement : IWidget
{
    /// <summary>
    /// Takes the parts by name from the shared slot, so the names here must match those that
    /// Look.CreatureSlot gives them.
    /// </summary>
    public virtual SceneObject Layout()
    {
        var slot = Look.CreatureSlot(Place.TopLeft(112, 118))
            .As("Back", out imageBg).As("Picture", out imageIcon).As("Tribe", out imageTribe).As("Role", out imageRole)
            .As("Level", out textLevel).As("Stars", out uiAscendStarElement);
        slot.Add(this);
        slot.Add(Look.Badge().ShownBy(out toggleRedDot));
        return slot;
    }
}
