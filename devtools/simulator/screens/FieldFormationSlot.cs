/*
 * Shows one slot's creature, looked up by its guid among the user's creatures. Set stores guid and
 * index and draws them, and Refresh draws the same guid again. A press only sends the slot's index
 * as a Remove message; the picture stays until Set or Refresh is called.
 */
namespace Devtools;

/// <summary>A place of a formation with the creature that stands there; a press sends it away.</summary>
public class FieldFormationSlot : Component, IWidget
{
    public ActiveToggler toggle;
    public UISetterCreatureSkeleton setterSkeleton;

    int m_SlotIndex = -1;
    string m_Guid = "";

    public SceneObject Layout()
    {
        var creature = Look.Element(Place.Bottom(0, 0).Offset(0, 24), out setterSkeleton);
        creature.Transform.LocalScale = new Vector3(0.42f);
        return new(nameof(FieldFormationSlot), Place.Center(130, 150))
        {
            this,
            new Image { Sprite = Look.Art("Well") },
            new ButtonEx { Clicked = OnClick },
            new SceneObject("Creature", Place.Fill) { creature }.ShownBy(out toggle),
        };
    }

    public void Set(string guid, int slotIndex)
    {
        (m_Guid, m_SlotIndex) = (guid, slotIndex);
        Refresh();
    }

    public void Refresh()
    {
        var creature = User.Creature.GetCreatureData(m_Guid);
        // An empty or unknown guid finds no creature: the figure is hidden and the skeleton left
        // untouched.
        toggle.SetToggle(creature is not null);
        if (creature is not null) setterSkeleton.Set(creature);
    }

    public void OnClick()
    {
        if (!string.IsNullOrEmpty(m_Guid)) EventManager.UI.Send(EventName.Formation.Remove, m_SlotIndex);
    }
}
