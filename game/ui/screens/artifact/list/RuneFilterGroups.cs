/// <summary>
/// Holds groups of filter toggles that are counted and reset together. The stat group counts a
/// toggle as on when its priority is above zero. The header group has two sections, and both of its
/// buttons go through Open, which sets both togglers and the extra object from one argument. Each
/// reset passes on to the group's own toggles and to the base class.
/// </summary>
public class UIFilterRuneTypeGroup : UIFilterGroup<UIFilterIntToggler, int>;

/// <summary>The stats that matter.</summary>
public class UIFilterPrioritySlotGroup : UIFilterBaseGroup
{
    public UIFilterStatToggler[] statTogglers;

    public override int GetOnTogglerCount() => statTogglers.Count(static stat => stat.Priority > 0);

    public override void OnReset()
    {
        foreach (var stat in statTogglers) stat.OnReset();
        base.OnReset();
    }
}

/// <summary>Main options and sub options. One section is open at most.</summary>
public class UIFilterStatHeader : UIFilterBaseGroup
{
    public ActiveToggler mainStatToggler;
    public ActiveToggler subStatToggler;

    /// <summary>There while a section is open.</summary>
    public SceneObject objEmpty;
    public UIFilterStringToggler[] stringTogglers;
    public UIFilterRuneOptionFilter[] runeOptionFilters;

    public override void OnReset()
    {
        base.OnReset();
        Open(null);
        foreach (var option in stringTogglers) option.OnReset();
        foreach (var option in runeOptionFilters) option.OnReset();
    }

    /// <summary>
    /// Pressing the section that is open passes null, which closes it.
    /// </summary>
    public void OnBtnMainStat() => Open(mainStatToggler._Toggle ? null : mainStatToggler);

    public void OnBtnSubStat() => Open(subStatToggler._Toggle ? null : subStatToggler);

    void Open(ActiveToggler section)
    {
        // Both togglers are set on each call, so opening one section closes the other.
        mainStatToggler.SetToggle(section == mainStatToggler);
        subStatToggler.SetToggle(section == subStatToggler);
        objEmpty.Active = section is not null;
    }
}
