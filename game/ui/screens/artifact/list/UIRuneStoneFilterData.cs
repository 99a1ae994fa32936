/// <summary>Which stones the player wants to see in a list, and which stats count most. Nothing chosen means all that nobody wears.</summary>
public class UIRuneStoneFilterData : IUIFilterData
{
    const int MostSubOptions = 4;

    public ArtifactPartType runeType;

    /// <summary>Also those that somebody wears.</summary>
    public bool equipped;

    // A bit for each choice.
    public int rank;
    public int rarity;

    /// <summary>One list without titles.</summary>
    public bool isHideSet;
    public bool isNew;
    public readonly HashSet<string> mainOptions = [];
    public readonly HashSet<string> subOptions = [];

    /// <summary>The main options that stones of the chosen parts can have.</summary>
    public readonly HashSet<string> includeOptions = [];
    public readonly Dictionary<StatType, StatPriorityData> statPrioritys = [];

    bool m_IsDirty;

    /// <param name="categoryType">Makes no difference: all parts are shown until some are chosen.</param>
    public UIRuneStoneFilterData(ArtifactPartType categoryType) => Clear();

    public bool IsDirty() => m_IsDirty;

    public void SetDirty(bool isDirty) => m_IsDirty = isDirty;

    /// <summary>The priorities stay: their buttons take them back themselves.</summary>
    public void Clear()
    {
        runeType = ArtifactPartType.None;
        equipped = isHideSet = isNew = false;
        rank = rarity = 0;
        mainOptions.Clear();
        subOptions.Clear();
        includeOptions.Clear();
        m_IsDirty = true;
    }

    public void SetEquipped(bool isEquipped) => Change(equipped = isEquipped);

    public void SetHideSets(bool isHidden) => Change(isHideSet = isHidden);

    public void SetDisplayNewType(bool isNew) => Change(this.isNew = isNew);

    /// <param name="rankBit">The first rank is 1. It comes and goes with the second.</param>
    public void SetRank(int rankBit) => Change(rank ^= rankBit == 2 ? 0b11 : 1 << (rankBit - 1));

    public void SetRarity(int rarity) => Change(this.rarity ^= 1 << rarity);

    public void AddMainOptionFilter(string optionKey) => Change(mainOptions.Remove(optionKey) || mainOptions.Add(optionKey));

    /// <summary>No stone has more than four.</summary>
    public void AddSubOptionFilter(string optionKey)
    {
        if (subOptions.Remove(optionKey) || (subOptions.Count < MostSubOptions && subOptions.Add(optionKey))) m_IsDirty = true;
    }

    /// <param name="priority">0 for a stat that doesn't matter, up to 3.</param>
    public void AddStatPriority(StatType statType, int priority)
    {
        if (priority == 0) statPrioritys.Remove(statType);
        else if (statPrioritys.TryGetValue(statType, out var known)) known.SetPriority(priority);
        else statPrioritys.Add(statType, new StatPriorityData { statType = statType, priority = priority });
        m_IsDirty = true;
    }

    /// <summary>The most important first.</summary>
    public List<StatPriorityData> GetPriority() => [.. statPrioritys.Values.OrderByDescending(static stat => stat.priority)];

    void Change<T>(T _) => m_IsDirty = true;

    public class StatPriorityData
    {
        public StatType statType;
        public int priority;

        public void SetPriority(int priority) => this.priority = priority;

        /// <summary>What the stat weighs.</summary>
        public float GetPriority() => priority switch { 1 => 1, 2 => 1.5f, 3 => 2, _ => 0 };
    }
}
