/// <summary>The panel in which a player chooses which stones a list shows.</summary>
public partial class UIRuneStoneFilter : Component
{
    /// <summary>
    /// Single parts only, each with a bit of its own, because SetFilterRuneType flips and tests
    /// them as flags. The buttons follow this order.
    /// </summary>
    static readonly ArtifactPartType[] m_IndividualParts =
    [
        ArtifactPartType.Triangle, ArtifactPartType.Heart, ArtifactPartType.Hexagon, ArtifactPartType.Diamond, ArtifactPartType.Waterdrop,
        ArtifactPartType.Oval, ArtifactPartType.Star, ArtifactPartType.Moon, ArtifactPartType.Sun,
    ];

    /// <summary>
    /// Created by Initialize. The setters below use it unchecked, so they must not be called
    /// earlier.
    /// </summary>
    public UIRuneStoneFilterData data;

    /// <summary>On for rune stones, off for crest stones.</summary>
    public ActiveToggler toggler;
    public UIFilterBoolToggler equippedToggler;
    public UIFilterBoolToggler newItemToggler;
    public UIFilterBoolToggler hideSetToggler;
    public UIFilterRuneTypeSlot[] runeTypeSlots;
    public UIFilterStringToggler[] mainStatSlots;
    public UIFilterRuneOptionFilter[] subStatSlots;

    /// <summary>On the button that opens the panel.</summary>
    [MayBeMissing] public SceneObject objFilterOn;
    /// <summary>
    /// The sections from Layout, without the switches at the top.
    /// </summary>
    public UIFilterBaseGroup[] groups;

    /// <summary>
    /// Starts over with new data, so a reference to the old object goes stale. The data is replaced
    /// before the buttons are reset, and ShowFamily comes last so that its dim on newItemToggler is
    /// the one that stands.
    /// </summary>
    public void Initialize(ArtifactPartType categoryType)
    {
        data = new UIRuneStoneFilterData(categoryType);
        OnReset();
        ShowFamily(categoryType);
    }

    /// <summary>
    /// Opens or closes the panel and leaves all choices as they are, unlike OnExit. Only opening is
    /// logged.
    /// </summary>
    public void OnActive(bool isActive)
    {
        Show(isActive);
        if (isActive) LOG.FTUES.Send(LOG.FIRST.OPEN_RUNE_FILTER);
    }

    public void OnExit()
    {
        // The buttons go first: data.Clear keeps the stat priorities, and each priority button
        // that falls back to 0 sends an event of its own. The refresh is sent last, when the data
        // is already empty.
        OnReset();
        Show(false);
        data.Clear();
        EventManager.UI.Send(EventName.Rune.OnRuneRefresh);
    }

    /// <summary>
    /// Keeps the same data object and with it the stat priorities, which Clear doesn't touch.
    /// </summary>
    public void OnChangeRuneStoneType(ArtifactPartType slotType)
    {
        data.Clear();
        ShowFamily(slotType);
    }

    /// <summary>Chooses a part, or gives it back. Main options that the chosen parts can't have go with it.</summary>
    public void SetFilterRuneType(ArtifactPartType filterType)
    {
        // Flips the bit: Heart and then Star leaves both chosen, and Heart once more leaves Star
        // alone.
        data.runeType ^= filterType;
        // Built anew each time. The options of a part that is given back can't simply be taken
        // out, because another chosen part may have them too.
        data.includeOptions.Clear();
        foreach (var part in m_IndividualParts)
            if ((data.runeType & part) != 0) data.includeOptions.UnionWith(Table.ArtifactParts.GetData(part).mainOptions);
        foreach (var option in mainStatSlots)
        {
            // An empty set means that no part limits the choice, so every option is allowed.
            var isAllowed = data.includeOptions.Count == 0 || data.includeOptions.Contains(option.key);
            option.SetDim(!isAllowed);
            if (isAllowed || !option.IsOn) continue;
            option.OnToggle(false);
            // This call flips the key, so it takes it out only if it is in. The check of IsOn
            // above sees to that, as long as buttons and data agree.
            data.AddMainOptionFilter(option.key);
        }
        foreach (var slot in runeTypeSlots) slot.OnRefresh(data.runeType);
        // Needed because runeType was written directly, past the setters that mark the data as
        // changed.
        data.SetDirty(true);
    }

    public void SetMainOption(string optionKey) => data.AddMainOptionFilter(optionKey);

    public void SetSubOption(string subOptionKey)
    {
        data.AddSubOptionFilter(subOptionKey);
        // The data refuses a fifth sub option. The buttons are set from the data again, so that
        // one pressed in vain doesn't stay on.
        OnRefreshSubSlots();
    }

    public void SetStatPriority(StatType statType, int priority) => data.AddStatPriority(statType, priority);

    /// <summary>
    /// Stores the value it is given, as SetHideSets and SetDisplayNewType do. SetRank and SetRarity
    /// flip instead, so a second call with the same number undoes the first.
    /// </summary>
    public void SetEquipped(bool isEquipped) => data.SetEquipped(isEquipped);

    public void SetRank(int rankBit) => data.SetRank(rankBit);

    public void SetRarity(int rarity) => data.SetRarity(rarity);

    public void SetHideSets(bool isHidden) => data.SetHideSets(isHidden);

    public void SetDisplayNewType(bool isNew) => data.SetDisplayNewType(isNew);

    /// <summary>The player has seen all of them.</summary>
    public void ClearNewItems()
    {
        // Turned off before it is dimmed, because the dim takes the presses and the player could
        // no longer do it.
        newItemToggler.OnToggle(false);
        newItemToggler.SetDim(true);
    }

    /// <summary>Of the buttons alone.</summary>
    public void OnReset()
    {
        foreach (var group in groups) group.OnReset();
        equippedToggler.OnReset();
        newItemToggler.OnReset();
        hideSetToggler.OnReset();
        foreach (var slot in runeTypeSlots) slot.OnReset();
        foreach (var option in mainStatSlots) option.OnReset();
        foreach (var option in subStatSlots) option.OnReset();
        // Comes last, so that the groups count buttons that are already off.
        OnRefresh();
    }

    public void OnRefreshMainStatSlots()
    {
        foreach (var option in mainStatSlots)
        {
            option.OnToggle(data.mainOptions.Contains(option.key));
            option.SetDim(!data.includeOptions.Contains(option.key));
        }
    }

    public void OnRefreshSubSlots()
    {
        foreach (var option in subStatSlots) option.OnToggle(data.subOptions.Contains(option.key));
    }

    /// <summary>How much is chosen in each group.</summary>
    public void OnRefresh()
    {
        foreach (var group in groups) group.SetFilterCount();
    }

    void Show(bool isShown)
    {
        SceneObject.Active = isShown;
        // Follows the panel being open, not whether anything is chosen.
        if (objFilterOn != null) objFilterOn.Active = isShown;
    }

    void ShowFamily(ArtifactPartType part)
    {
        toggler.SetToggle(!part.IsCrestStone());
        // Without new stones of this kind there is nothing to choose, so the button is dimmed.
        newItemToggler.SetDim(!User.Artifact.HasNewItemData(part));
    }
}
