/// <summary>One of several things to choose from.</summary>
public interface IUIToggle
{
    bool IsOn { get; set; }
    void OnEnter();
    void OnExit();
    void OnRefresh();
    void SetValue(bool value);
}

/// <summary>Keeps one of several toggles on.</summary>
public class UIToggleGroup : Component
{
    readonly List<IUIToggle> selectorList = [];

    /// <summary>The chosen one.</summary>
    public IUIToggle Toggle { get; set; }

    public virtual void AddToggle(IUIToggle toggle) => selectorList.Add(toggle);

    public virtual void OnSelect(int index) => OnSelect(selectorList[index]);

    public virtual void OnSelect(IUIToggle toggle)
    {
        Toggle = toggle;
        foreach (var member in selectorList) member.SetValue(member == toggle);
    }
}
