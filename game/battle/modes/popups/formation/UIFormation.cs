/// <summary>Both teams at their places. It shows what the formations say; whoever owns them changes them.</summary>
public partial class UIFormation : Component, IEventListener
{
    // Each stands at the number of its place.
    public UIFormationPointElement[] uiP1Points;
    public UIFormationPointElement[] uiP2Points;
    public UIFormationSlotElement[] uiP1SlotElements;
    public UIFormationSlotElement[] uiP2SlotElements;

    /// <summary>
    /// Initialize sets both sides and RefreshElements reads them without a null check, so nothing
    /// may ask for a redraw before it.
    /// </summary>
    FormationData m_left;
    FormationData m_right;

    /// <summary>
    /// The slots get their number and team first, because ShowDeployment hands that team on to the
    /// figure, which is mirrored and made draggable by it. Each call needs a matching Release, or
    /// the listener stays registered.
    /// </summary>
    public void Initialize(FormationData left, FormationData right)
    {
        (m_left, m_right) = (left, right);
        for (var i = 0; i < uiP1SlotElements.Length; i++) uiP1SlotElements[i].Initialize(i, Team.Player1);
        for (var i = 0; i < uiP2SlotElements.Length; i++) uiP2SlotElements[i].Initialize(i, Team.Player2);
        RefreshElements();
        EventManager.UI.Add(this);
    }

    public void Release() => EventManager.UI.Remove(this);

    public void RefreshElements()
    {
        Refresh(m_left, uiP1SlotElements, uiP1Points);
        Refresh(m_right, uiP2SlotElements, uiP2Points);
    }

    public void OnEvent(EventMessage msg)
    {
        switch (msg.Msg)
        {
            // Only who may be dragged or dropped on changes here, so it returns without the redraw
            // below.
            case EventName.Formation.ChangeEditTeam when msg.InParams.TryCast(out Team team):
                foreach (var slot in uiP1SlotElements.Concat(uiP2SlotElements)) slot.OnChangeEditTeam(team);
                return;
            // Growth is read from the player's data into the left formation alone; the right one
            // is merely redrawn.
            case EventName.Creature.OnGrowth: m_left.UpdateSlotInfos(DataManager.UserData); break;
            // The message carries a creature and no side, so both formations are told.
            case EventName.Formation.OnChangeCreatureData when msg.InParams.TryCast(out CreatureData creature):
                m_left.UpdateSlotInfo(creature);
                m_right.UpdateSlotInfo(creature);
                break;
            // The formations are not changed here. These messages only lead to the redraw, which
            // shows whatever the formations hold at that moment.
            case EventName.Formation.TryInsert or EventName.Formation.Remove or EventName.Formation.Swap or EventName.Formation.Place: break;
            default: return;
        }
        RefreshElements();
    }

    static void Refresh(FormationData formation, UIFormationSlotElement[] slots, UIFormationPointElement[] points)
    {
        for (var i = 0; i < slots.Length; i++)
        {
            // SlotInfos is keyed by the number of the place, and a missing key is an empty place:
            // with keys 0 and 3, the figures at 1, 2 and 4 are switched off.
            if (formation.SlotInfos.TryGetValue(i, out var slot)) slots[i].ShowDeployment(slot);
            else slots[i].HideDeployment();
        }
        for (var i = 0; i < points.Length; i++)
        {
            points[i].SceneObject.Active = formation.ShowSlot;
            if (formation.ShowSlot) points[i].Initialize(i, formation.SlotInfos);
        }
    }
}
