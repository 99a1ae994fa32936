public partial class UISetterCreatureElement : IWidget
{
    public SceneObject Layout()
    {
        // The slot comes ready from Look; its parts are picked out by name, so these names have to
        // match those in the slot.
        var slot = Look.CreatureSlot(Place.TopLeft(126, 132))
            .As("Back", out imageBg).As("Picture", out imageIcon).As("Tribe", out imageTribe).As("Role", out imageRole)
            .As("Level", out textLevel).As("Stars", out setterStar);
        // The slot is itself the root, so the setter joins it instead of getting an object of its
        // own.
        slot.Add(this);
        return slot;
    }
}
