/*
 * Shows one slot of a team and turns a press into a change of team or a request to remove. Show
 * has to come before the first press, as OnClick relies on what it stored.
 */
namespace Devtools;

/// <summary>One place of a team. Pressed, it is emptied, or its side becomes the one that is edited.</summary>
public class UISimulatorSlot : Component, IWidget
{
    public UISetterCreatureElement creature;

    UISimulatorFormationPopup popup;
    Team team;
    int slotIndex;
    bool isEmpty;

    public SceneObject Layout() => new("Slot", Place.LeftStrip(110))
    {
        this,
        new Image { Tint = Color.Clear },
        new ButtonEx { Clicked = OnClick },
        Look.Element(Place.Center(126, 132), out creature).Scaled(0.84f),
    };

    public void Show(UISimulatorFormationPopup owner, Team side, int index, SlotInfo slot)
    {
        (popup, team, slotIndex, isEmpty) = (owner, side, index, SlotInfo.IsNullOrEmpty(slot));
        creature.SceneObject.Active = !isEmpty;
        if (!isEmpty) creature.Set(slot.unitInfo);
    }

    /// <summary>
    /// A press on the other side only selects that team, and a second one empties the slot: the
    /// event carries the index but no team.
    /// </summary>
    public void OnClick()
    {
        if (popup.SelectedTeam != team) popup.OnChangeTeam(team, force: false);
        else if (!isEmpty) EventManager.UI.Send(EventName.Formation.Remove, slotIndex);
    }
}
