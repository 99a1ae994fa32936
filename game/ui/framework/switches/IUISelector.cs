namespace Vantor.UI;

/// <summary>Something that shows whether it is the selected one of its group.</summary>
public interface IUISelector
{
    void OnSelectChange(bool isSelect);
}

/// <summary>The same for groups that also place their selectors.</summary>
public interface IUISelectorRectTransform
{
    RectTransform rectTransform { get; }
    void OnSelectChange(bool isSelect, bool isAnimation);
}
