/*
 * Lays out the slots of a formation in a row and hands each one the guid that the formation has at
 * its index.
 */
namespace Devtools;

/// <summary>The five places of a formation in a row.</summary>
public class UISetterFieldFormation : Component, IWidget
{
    public FieldFormationSlot[] slots;

    public SceneObject Layout() => new(nameof(UISetterFieldFormation), Place.Center(700, 150))
    {
        this,
        new RowLayout { Spacing = 12 },
        Look.Elements(FormationData.MAX_SLOT, out slots),
    };

    public void Set(FormationData formation)
    {
        // A slot that the formation lacks is set too, with an empty guid, so that its former
        // creature disappears.
        for (var i = 0; i < slots.Length; i++) slots[i].Set(formation.SlotInfos.TryGetValue(i, out var slot) ? slot.unitInfo.guid : "", i);
    }
}
