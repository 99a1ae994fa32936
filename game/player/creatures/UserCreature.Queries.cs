public partial class UserCreature
{
    public int GetOwnCreatureCount() => m_CreatureDatas.Count;

    public bool HasCreature(string guid) => GetCreatureData(guid) is not null;

    /// <summary>Null for a creature that the player doesn't own.</summary>
    public CreatureData GetCreatureData(string guid) => guid is null ? null : m_CreatureDatas.GetValueOrDefault(guid);

    public CreatureData GetStartingCreatureData() => GetCreatureData(startingCreatureGuid);

    public bool IsNew(string guid) => GetCreatureData(guid)?.IsNew ?? false;

    public void SetIsNew(string guid, bool isNew)
    {
        if (GetCreatureData(guid) is { } creature) creature.IsNew = isNew;
    }

    /// <summary>How many have ascended at least so often.</summary>
    public int GetGradeCountAtLeast(int minGrade) => m_CreatureDatas.Values.Count(creature => creature.Ascend.Level >= minGrade);

    public int GetCreatureLvUpOwnedCount(float level) => m_CreatureDatas.Values.Count(creature => creature.Level.Level >= level);

    /// <summary>Sorts the list in place: the rarest first, then the highest levels.</summary>
    public IReadOnlyList<CreatureData> GetSortedListByCreatureList()
    {
        m_SortedCreatureDatas.Sort();
        return m_SortedCreatureDatas;
    }

    public bool HasAnyLevelUpCreature() => IsLevelUpNotification();

    public bool IsLevelUpNotification() => First(CanLevelUp) is not null;

    public bool IsLimitBreakNotification() => First(CanRankUp) is not null;

    public bool IsEvolveNotification() => First(CanAscend) is not null;

    public bool HasSkillNotification() => First(creature => creature.IsSkillNoti()) is not null;

    /// <summary>The guid of the first creature whose level can rise, or an empty text.</summary>
    public string FindCreatureLevelUpKey() => First(CanLevelUp)?.Guid ?? "";

    public string FindCreatureEvoUpKey() => First(CanAscend)?.Guid ?? "";

    /// <summary>The row of the first creature that can ascend, or an empty text.</summary>
    public string GetEvoCreature() => First(CanAscend)?.Key ?? "";

    public string GetLimitBreakCreature() => First(CanRankUp)?.Key ?? "";

    static bool CanLevelUp(CreatureData creature) => creature.Level.CanLevelUp();
    static bool CanRankUp(CreatureData creature) => creature.RankUp.CanLevelUpWithMaxLevel();
    static bool CanAscend(CreatureData creature) => creature.Ascend.CanLevelUp();

    CreatureData First(Func<CreatureData, bool> condition) => m_CreatureDatas.Values.FirstOrDefault(condition);
}
