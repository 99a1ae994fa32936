/// <summary>The panel in which a player chooses which creatures a list shows.</summary>
public partial class UICreatureFilter : Component
{
    public UIFilterBaseGroup[] groups;

    /// <summary>On the button that opens the panel: something is chosen.</summary>
    [MayBeMissing] public ActiveToggler togglerCount;
    /// <summary>On a button that forgets what is chosen, while the panel is closed.</summary>
    [MayBeMissing] public ActiveToggler togglerExit;
    [MayBeMissing] public UIText textFilterCount;
    public bool isOn;

    public void Initialize()
    {
        foreach (var group in groups) group.Initialize();
        SceneObject.Active = false;
    }

    public void OnActive(bool isActive)
    {
        SceneObject.Active = isActive;
        if (togglerExit != null) togglerExit.SetToggle(!isActive && isOn);
        if (isActive) LOG.FTUES.Send(LOG.FIRST.OPEN_CREATURE_FILTER);
    }

    public void OnExit()
    {
        SceneObject.Active = false;
        if (togglerExit != null) togglerExit.SetToggle(false);
    }

    public void OnRefresh()
    {
        var count = groups.Sum(static group => group.SetFilterCount());
        isOn = count > 0;
        if (togglerCount != null) togglerCount.SetToggle(isOn);
        if (textFilterCount != null) textFilterCount.text = count.ToString();
    }

    public void OnBtnHide()
    {
        OnActive(false);
        EventManager.Send(EventName.CreatureFilter.OnClickHide);
    }

    public void OnBtnReset()
    {
        foreach (var group in groups) group.OnReset();
        EventManager.Send(EventName.CreatureFilter.OnClickReset);
        OnRefresh();
    }

    public void OnBtnExit()
    {
        OnBtnReset();
        OnExit();
    }
}
