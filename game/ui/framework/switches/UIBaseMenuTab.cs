namespace Vantor.UI;

/// <summary>A tab of a <see cref="UISelectorGroupMenuTab"/>. Subclasses show whether it is selected.</summary>
public class UIBaseMenuTab : Component, IUISelector, IUISelectorRectTransform
{
    public virtual RectTransform rectTransform => SceneObject.RectTransform;

    public virtual void OnSelectChange(bool isSelect) => OnSelectChange(isSelect, isAnimation: true);

    public virtual void OnSelectChange(bool isSelect, bool isAnimation) { }
}
