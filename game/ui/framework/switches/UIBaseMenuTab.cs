namespace Vantor.UI;

/// <summary>A tab of a <see cref="UISelectorGroupMenuTab"/>. Subclasses show whether it is selected.</summary>
public class UIBaseMenuTab : Component, IUISelector, IUISelectorRectTransform
{
    /// <summary>What the group places: the own object unless set.</summary>
    public virtual RectTransform rectTransform { get => field ??= SceneObject.RectTransform; set; }

    public virtual void OnSelectChange(bool isSelect) => OnSelectChange(isSelect, isAnimation: true);

    public virtual void OnSelectChange(bool isSelect, bool isAnimation) { }
}
