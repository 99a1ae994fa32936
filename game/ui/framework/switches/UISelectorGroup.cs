/*
 * Holds a list of selectors and tells each of them, at every selection, whether it is the chosen
 * one. Selecting by index leads to the overload that takes a selector, which stores it, notifies
 * the members and calls onSelect last.
 */
namespace Vantor.UI;

/// <summary>Keeps one of several selectors selected, and tells which.</summary>
public class UISelectorGroup : Component
{
    protected readonly List<IUISelector> selectorList = [];
    protected IUISelector selector;

    public Action<IUISelector> onSelect;

    public int Count => selectorList.Count;

    public virtual void AddSelector(IUISelector added)
    {
        if (!selectorList.Contains(added)) selectorList.Add(added);
    }

    public virtual void OnSelect(int index) => OnSelect(selectorList[index]);

    public virtual void OnSelect(IUISelector selected)
    {
        selector = selected;
        // Null, or a selector that was never added, deselects all members.
        foreach (var member in selectorList) member.OnSelectChange(member == selected);
        onSelect?.Invoke(selected);
    }

    public virtual IUISelector GetSelector() => selector;
}
