/*
 * Extends Toggler from child togglers to a list of plain members; subclasses say in Show and
 * IsShown what being on means for a member. Apply draws the whole group from _Toggle, whereas
 * SetToggle with an index and SetToggleAll act on members directly.
 */
namespace UI;

/// <summary>Switches each member of a group; with an exclusive member, the others do the opposite of it.</summary>
public abstract class GroupToggler<T> : Toggler where T : EngineObject
{
    public List<T> _group = [];
    [MayBeMissing] public T _exclusive;

    public List<T> group { get => _group; set => _group = value; }
    public T exclusive { get => _exclusive; set => _exclusive = value; }

    protected abstract void Show(T member, bool isOn);
    protected abstract bool IsShown(T member);

    public override void Apply()
    {
        base.Apply();
        if (_group is null) return;
        var isExclusive = _exclusive != null;
        // Reads as (member == _exclusive) == _Toggle. When on, the exclusive member gives true ==
        // true and is shown, another gives false == true and is hidden; when off, both turn round.
        foreach (var member in _group)
            if (member != null) Show(member, isExclusive ? member == _exclusive == _Toggle : _Toggle);
    }

    public virtual void SetToggle(int idx, bool isOn)
    {
        // Leaves _toggle as it is, so the next Apply draws over what is set here.
        if (GetElement(idx) is { } member && member != null) Show(member, isOn);
    }

    public virtual bool GetToggle(int idx) => GetElement(idx) is { } member && member != null && IsShown(member);

    public virtual void SetToggleEx(T target, bool isOn)
    {
        // Set before the state, because SetToggle may draw at once and Apply reads it.
        _exclusive = target;
        SetToggle(isOn);
    }

    public virtual void SetToggleEx(int idx, bool isOn)
    {
        // An index without a member changes neither the exclusive member nor the state.
        if (GetElement(idx) is { } member && member != null) SetToggleEx(member, isOn);
    }

    public virtual void SetToggleAll(bool isOn)
    {
        // Passes over both _exclusive and _inverseSelf: each member gets isOn itself.
        foreach (var member in _group)
            if (member != null) Show(member, isOn);
    }

    public void AddGroup(T target)
    {
        // Keeps a member from being listed twice. A new one isn't drawn until the next Apply.
        if (!_group.Contains(target)) _group.Add(target);
    }

    public void RemoveGroup(T target) => _group.Remove(target);

    public void ClearGroup() => _group.Clear();

    /// <summary>Null beyond the last one.</summary>
    public T GetElement(int idx) => idx < _group.Count ? _group[idx] : null;
}
