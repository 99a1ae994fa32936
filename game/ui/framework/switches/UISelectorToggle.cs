/// <summary>Shows one object while it is selected and another while it is not; either may be missing.</summary>
public class UISelectorToggle : Component, IUISelector, IUISelectorRectTransform
{
    public SceneObject activeObject;
    public SceneObject inactiveObject;

    public virtual RectTransform rectTransform => SceneObject.RectTransform;

    public virtual void OnSelectChange(bool isSelect) => OnSelectChange(isSelect, isAnimation: true);

    public virtual void OnSelectChange(bool isSelect, bool isAnimation)
    {
        if (activeObject != null) activeObject.Active = isSelect;
        if (inactiveObject != null) inactiveObject.Active = !isSelect;
    }
}
