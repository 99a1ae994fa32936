/// <summary>The ground of a place: its number, or the rarity of whoever stands there.</summary>
public class UIFormationPointElement : Component, IWidget
{
    /// <summary>
    /// Initialize keeps exactly one of this and goOccupied active.
    /// </summary>
    public SceneObject goEmpty;
    public SceneObject goOccupied;
    public UIText textNumber;
    public Image imageRarity;

    public SceneObject Layout() => new("Point", Place.Center(120, 60))
    {
        this,
        new SceneObject("Empty", Place.Fill)
        {
            new Image { Sprite = Look.Art("Img_Icon_Formation_01"), Tint = Color.White.WithAlpha(0.7f), TakesPointer = false },
            Look.Outlined(Place.Fill).As(out textNumber),
        }.As(out goEmpty),
        new SceneObject("Occupied", Place.Fill) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imageRarity) }.As(out goOccupied),
    };

    /// <summary>
    /// Called by UIFormation for each refresh while the formation shows its places. Places count
    /// from 0 but are shown from 1, so index 0 reads "1". The number is set even when hidden by a
    /// creature, ready for when the place empties.
    /// </summary>
    public void Initialize(int index, IReadOnlyDictionary<int, SlotInfo> slots)
    {
        textNumber.text = (index + 1).ToString();
        goOccupied.Active = slots.TryGetValue(index, out var slot);
        goEmpty.Active = !goOccupied.Active;
        // The rarity comes from the creature table by the unit's key; for an empty place the old
        // sprite stays, hidden with its parent.
        if (slot is not null) imageRarity.Sprite = ResourceManager.GetFormationSprite(Table.Creature.GetData(slot.unitInfo.key).rarity);
    }
}
