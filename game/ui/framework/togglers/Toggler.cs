namespace UI;

/// <summary>Switches a look between on and off, and other togglers with it. What a layout shows at first must agree with its state.</summary>
public class Toggler : Component, IToggler
{
    public bool _toggle;

    /// <summary>Shows the opposite itself; its children follow the state as it is.</summary>
    public bool _inverseSelf;

    /// <summary>The child that follows the state while the others do the opposite.</summary>
    [MayBeMissing] public Toggler _exclusiveChild;
    public List<Toggler> _child = [];

    /// <summary>What is shown.</summary>
    public bool _Toggle => _toggle ^ _inverseSelf;
    public List<Toggler> child => _child;

    public virtual void Apply()
    {
        if (_child is null) return;
        var isExclusive = _exclusiveChild != null;
        foreach (var toggler in _child)
            if (toggler != null) toggler.SetToggle(isExclusive && toggler != _exclusiveChild ? !_toggle : _toggle);
    }

    public virtual void SetToggle(bool isOn)
    {
        if (_toggle == isOn) return;
        _toggle = isOn;
        Apply();
    }

    public virtual void Toggle()
    {
        _toggle = !_toggle;
        Apply();
    }

    /// <summary>Its children are all togglers below it, inactive ones too.</summary>
    public virtual void AddTogglersInChildren()
    {
        _child = SceneObject.AllInChildren<Toggler>(inactive: true);
        _child.Remove(this);
    }

    /// <summary>Adds those of one kind to the children that it has.</summary>
    public virtual void AddTogglersInChildren<T>() where T : Toggler
    {
        foreach (var toggler in SceneObject.AllInChildren<T>(inactive: true))
            if (toggler != this) _child.Add(toggler);
    }

    public virtual void SetToggleChild(int childIdx, bool isOn) => _child[childIdx].SetToggle(isOn);

    public virtual void SetToggleChildEx(Toggler target, bool isOn)
    {
        _exclusiveChild = target;
        SetToggle(isOn);
    }

    public virtual void SetToggleChildEx(int childIdx, bool isOn) => SetToggleChildEx(_child[childIdx], isOn);
}
