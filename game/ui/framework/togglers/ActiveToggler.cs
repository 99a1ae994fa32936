namespace UI;

/// <summary>Shows and hides objects.</summary>
public class ActiveToggler : GroupToggler<SceneObject>
{
    protected override void Show(SceneObject member, bool isOn) => member.Active = isOn;
    protected override bool IsShown(SceneObject member) => member.ActiveInHierarchy;
}
