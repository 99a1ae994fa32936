using Vantor.UI;

/// <summary>A group in which none may be selected too.</summary>
public class UISelectorToggleGroup : UISelectorGroup
{
    public IUISelector[] Selectors => [.. selectorList];

    public virtual void Initialize() => selectorList.Clear();

    public void AddSelectors(IUISelector[] added)
    {
        foreach (var one in added) AddSelector(one);
    }

    public virtual void OnDeselect() => OnSelect(null);
}
