/// <summary>Keeps one of several selectors selected and tells which; none is possible too.</summary>
public class UISelectorToggleGroup : Component
{
    readonly List<IUISelector> selectorList = [];
    IUISelector selector;

    public Action<IUISelector> onSelect;

    public IUISelector[] Selectors => [.. selectorList];
    public int Count => selectorList.Count;

    public virtual void Initialize() => selectorList.Clear();

    public virtual void AddSelector(IUISelector added)
    {
        if (!selectorList.Contains(added)) selectorList.Add(added);
    }

    public void AddSelectors(IUISelector[] added)
    {
        foreach (var one in added) AddSelector(one);
    }

    public virtual void OnDeselect() => OnSelect(null);

    public virtual void OnSelect(int index) => OnSelect(selectorList[index]);

    public virtual void OnSelect(IUISelector selected)
    {
        selector = selected;
        foreach (var member in selectorList) member.OnSelectChange(member == selected);
        onSelect?.Invoke(selected);
    }

    public virtual IUISelector GetSelector() => selector;
}
