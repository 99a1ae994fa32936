public enum CreatureSortingType
{
    Rank = 0,
    Level = 1,
    Rarity = 2,
    Tribe = 3,
}

/// <summary>Which creatures the player wants to see in a list, and in which order. Nothing chosen means all.</summary>
public class UICreatureFilterData : IUIFilterData
{
    // A bit for each choice.
    public int rank;
    public int rarity;
    public int role;
    public long tribeType;
    public HashSet<string> skillEffect = [];
    public int sortingType;

    bool m_IsDirty = true;

    public bool IsDirty() => m_IsDirty;

    public void SetDirty(bool isDirty) => m_IsDirty = isDirty;

    /// <param name="rankBit">The first rank is 1.</param>
    public void SetRank(int rankBit) => Change(rank ^= 1 << (rankBit - 1));

    public void SetRarity(int rarity) => Change(this.rarity ^= 1 << rarity);

    public void SetRole(int role) => Change(this.role ^= 1 << role);

    public void SetTribeType(TribeType tribeType) => Change(this.tribeType ^= 1L << (int)tribeType);

    public void SetSortingType(int sortingType) => Change(this.sortingType = sortingType);

    public void SetSkillEffect(string effect) => Change(skillEffect.Add(effect) || skillEffect.Remove(effect));

    public void Clear()
    {
        rank = rarity = role = sortingType = 0;
        tribeType = 0;
        skillEffect.Clear();
        m_IsDirty = true;
    }

    public bool HasAnyRoleType(RoleType roleType) => role < 1 || (role & 1 << (int)roleType) != 0;

    /// <summary>Whether creatures of the rule do well against a chosen tribe.</summary>
    public bool HasAnyTribeType(string tribeRuleKey)
    {
        if (tribeType < 1) return true;
        foreach (var target in Table.TribeRule.GetData(tribeRuleKey)?.targets ?? [])
            if ((tribeType & 1L << (int)target) != 0) return true;
        return false;
    }

    void Change<T>(T _) => m_IsDirty = true;
}
