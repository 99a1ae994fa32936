/// <summary>Units that the player drags to other slots of their side, or taps to send them off.</summary>
public class FormationDragHandler(FormationState state, FormationEventDispatcher eventDispatcher)
{
    /// <summary>A slot answers to a pointer that is closer than this.</summary>
    const float MaxSlotDistance = 1;
    /// <summary>Who moved less has tapped.</summary>
    const float MinDragDistanceForRemove = 0.15f;
    const int None = -1;

    readonly FormationState _state = state;
    readonly FormationEventDispatcher _eventDispatcher = eventDispatcher;
    readonly Dictionary<int, Vector3> _originalPositions = [];
    Unit _selected;
    int _dragStartSlot = None;
    Vector2 _lastDragPos;
    float _totalDragDistance;
    /// <summary>Whose unit shows on the start slot that it would change places.</summary>
    int _currentHoverSlot = None;

    public void HandleDragStart(Vector2 position)
    {
        _dragStartSlot = FindNearestSlotIndex(position);
        if (_dragStartSlot == None) return;
        _selected = UnitAt(_dragStartSlot);
        _originalPositions.Clear();
        for (var i = 0; i < _state.CurrentSlots.Length; i++)
            if (_state.IsPlaced(i)) _originalPositions.Add(i, PositionOf(i));
        _lastDragPos = position;
        _totalDragDistance = 0;
    }

    public void HandleDrag(Vector2 position)
    {
        if (_selected == null) return;
        _selected.SetPosition(position.WithZ());
        _totalDragDistance += Vector2.Distance(_lastDragPos, position);
        _lastDragPos = position;
        Hover(FindNearestSlotIndex(position));
    }

    public void HandleDragEnd(Vector2 position)
    {
        if (_selected == null) return;
        var to = FindNearestSlotIndex(position);
        if (IsValidSlotIndex(to)) Drop(to);
        else Put(_selected, _dragStartSlot);
        foreach (var (slot, place) in _originalPositions)
            if (UnitAt(slot) is { } unit && unit != _selected) unit.SetPivotPosition(place);
        CleanupDrag();
    }

    /// <summary>-1 when none is close enough; of two that are equally close the first.</summary>
    public int FindNearestSlotIndex(Vector2 position)
    {
        var (nearest, shortest) = (None, MaxSlotDistance);
        for (var i = 0; i < _state.CurrentSlots.Length; i++)
        {
            var distance = Vector2.Distance(position, PositionOf(i).XY());
            if (distance < shortest) (nearest, shortest) = (i, distance);
        }
        return nearest;
    }

    public bool IsValidSlotIndex(int index) => index >= 0 && index < _state.CurrentSlots.Length;

    public bool IsValidEmptySlot(int index) => IsValidSlotIndex(index) && !_state.IsPlaced(index);

    /// <summary>Shows a unit where it would stand after the drop.</summary>
    public void PreviewSwap(int fromSlot, int toSlot)
    {
        if (UnitAt(toSlot) is { } unit) Put(unit, fromSlot);
    }

    /// <summary>Forgets the drag without a drop.</summary>
    public void CleanupDrag()
    {
        _selected = null;
        _dragStartSlot = _currentHoverSlot = None;
        _totalDragDistance = 0;
    }

    public void OnChangeTeam() => CleanupDrag();

    public void Release()
    {
        CleanupDrag();
        _originalPositions.Clear();
    }

    void Drop(int to)
    {
        Put(_selected, to);
        if (to == _dragStartSlot)
        {
            // It stays until the screen decides.
            if (_totalDragDistance < MinDragDistanceForRemove) _eventDispatcher.Remove(to);
            return;
        }
        var units = _state.CurrentUnits;
        (units[_dragStartSlot], units[to]) = (units[to], units[_dragStartSlot]);
        PreviewSwap(_dragStartSlot, _dragStartSlot);
        _eventDispatcher.Swap(_dragStartSlot, to);
    }

    void Hover(int slot)
    {
        if (_currentHoverSlot != None && _currentHoverSlot != slot) PreviewSwap(_currentHoverSlot, _currentHoverSlot);
        _currentHoverSlot = IsValidSlotIndex(slot) && slot != _dragStartSlot ? slot : None;
        if (_currentHoverSlot != None) PreviewSwap(_dragStartSlot, slot);
    }

    /// <summary>Null for units that have been destroyed too.</summary>
    Unit UnitAt(int slot) => _state.IsPlaced(slot) ? _state.CurrentUnits[slot] : null;

    Vector3 PositionOf(int slot) => _state.CurrentSlots[slot].Transform.Position;

    void Put(Unit unit, int slot) => unit.SetPivotPosition(PositionOf(slot));
}
