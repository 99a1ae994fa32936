namespace UI;

/// <summary>Shows and hides objects.</summary>
public class ActiveToggler : GroupToggler<SceneObject>
{
    protected override void Show(SceneObject member, bool isOn) => member.Active = isOn;
    protected override bool IsShown(SceneObject member) => member.ActiveInHierarchy;

    /// <param name="target">The last member to switch.</param>
    public virtual void SetToggleGroupUntilIndex(bool isOn, int target)
    {
        for (var i = 0; i <= target && i < group.Count; i++) SetToggle(i, isOn);
    }

    /// <param name="target">The last child to switch.</param>
    public virtual void SetToggleChildUntilIndex(bool isOn, int target)
    {
        for (var i = 0; i <= target && i < child.Count; i++) SetToggleChild(i, isOn);
    }
}
