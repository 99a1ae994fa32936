using Vantor.UI;

/// <summary>Shows one object while it is selected and another while it is not; either may be missing.</summary>
public class UISelectorToggle : UIBaseMenuTab
{
    public SceneObject activeObject;
    public SceneObject inactiveObject;

    public override void OnSelectChange(bool isSelect, bool isAnimation)
    {
        if (activeObject != null) activeObject.Active = isSelect;
        if (inactiveObject != null) inactiveObject.Active = !isSelect;
    }
}
