/// <summary>The places of both sides on a battle map. Before the fight the player arranges the units of a side by dragging them.</summary>
public partial class FormationHandler : Component
{
    public FormationContainer container_t1;
    public FormationContainer container_t2;

    /// <summary>
    /// These three are null until Initialize has run, and apart from OnExit the methods below rely
    /// on them.
    /// </summary>
    FormationState _state;
    FormationDragHandler _dragHandler;
    FormationEventDispatcher _eventDispatcher;

    /// <summary>Nobody is placed, and the player's side is arranged.</summary>
    public void Initialize()
    {
        _eventDispatcher = new FormationEventDispatcher();
        _state = new FormationState(container_t1, container_t2);
        // Comes last because the drag handler keeps the state and dispatcher it is given; a new
        // state therefore needs a new drag handler.
        _dragHandler = new FormationDragHandler(_state, _eventDispatcher);
    }

    public void OnEnter()
    {
        // Has to come before Initialize, which replaces _dragHandler: the old one could no longer
        // be unsubscribed and would go on answering the pointer.
        OnExit();
        Initialize();
        FormationInputHandler.OnDragStart += _dragHandler.HandleDragStart;
        FormationInputHandler.OnDragEnd += _dragHandler.HandleDragEnd;
        FormationInputHandler.OnDrag += _dragHandler.HandleDrag;
    }

    public void OnExit()
    {
        // Nothing was subscribed yet. A repeated call does no harm either, since removing an
        // absent handler from an event changes nothing.
        if (_dragHandler is null) return;
        FormationInputHandler.OnDragStart -= _dragHandler.HandleDragStart;
        FormationInputHandler.OnDragEnd -= _dragHandler.HandleDragEnd;
        FormationInputHandler.OnDrag -= _dragHandler.HandleDrag;
    }

    public void OnPlace(Team team, Unit unit, int slotNo) => _state.PlaceUnit(team, unit, slotNo);

    /// <summary>
    /// Takes no team: it works on the side being arranged, as IsPlaced does, whereas OnPlace names
    /// its side.
    /// </summary>
    public void OnRemove(int slotNo) => _state.RemoveUnit(slotNo);

    public Unit GetUnit(Team team, int slot) => _state.GetUnit(team, slot);

    public Unit[] GetUnits(Team team) => _state.GetUnits(team);

    public bool IsPlaced(int slot) => _state.IsPlaced(slot);

    public Vector3 GetCreaturePosition(Team team, int slotNo) => _state.GetCreaturePosition(team, slotNo);

    public Vector3 GetTamerPosition(Team team) => _state.GetTamerPosition(team);

    public FormationSlot[] GetSlots(Team team) => _state.GetSlots(team);

    public Team GetCurrentTeam() => _state.CurrentTeam;

    /// <summary>Arranges the units of this side from now on.</summary>
    public void ChangeTeam(Team team)
    {
        // The drag remembers slot indexes of the side arranged so far, so it is dropped before
        // they would refer to the other.
        _dragHandler.OnChangeTeam();
        _state.SetTeam(team);
    }

    public void RemoveAll(Team team) => _state.RemoveAllUnit(team);

    /// <summary>
    /// The input events are static and would otherwise keep the drag handler subscribed after the
    /// map is gone.
    /// </summary>
    protected override void WhenDestroyed() => OnExit();
}
