/// <summary>A place of a team. A creature of the same team can be dropped on it.</summary>
public class UIFormationSlotElement : UIElement, IDropTarget, IWidget
{
    public UIFormationDeployElement uiDeployElement;

    public int SlotIndex { get; private set; }
    public Team Team { get; private set; }
    /// <summary>The side whose creatures can be moved.</summary>
    public Team EditTeam { get; private set; } = Team.Player1;

    public SceneObject Layout() => new("Slot", Place.Center(136, 100))
    {
        this,
        new Image { Tint = Color.Clear },
        Look.Element(Place.Center(124, 100), out uiDeployElement).SwitchedOff(),
    };

    public void Initialize(int slotIndex, Team team)
    {
        (SlotIndex, Team) = (slotIndex, team);
        uiDeployElement.toggleCircleWave.SetToggle(team == Team.Player1);
    }

    public void OnChangeEditTeam(Team team)
    {
        EditTeam = team;
        uiDeployElement.OnChangedEditTeam(team);
    }

    public void ShowDeployment(SlotInfo slotInfo)
    {
        uiDeployElement.SceneObject.Active = true;
        uiDeployElement.Initialize(slotInfo, Team);
        uiDeployElement.Transform.LocalPosition = Vector3.Zero;
    }

    public void HideDeployment() => uiDeployElement.SceneObject.Active = false;

    public void OnDrop(PointerEvent eventData)
    {
        if (Team != EditTeam || eventData.Dragged?.Get<UIFormationDeployElement>() is not { } dropped) return;
        // It goes home first: an empty place hides it, and then it hears of no end.
        dropped.OnEndDrag(eventData);
        EventManager.UI.Send(EventName.Formation.Swap, dropped.SlotIndex, SlotIndex);
    }
}
