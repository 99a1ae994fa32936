/// <summary>What a battle needs to know of a creature, as it was when the battle was prepared.</summary>
public struct UnitInfo : IEquatable<UnitInfo>
{
    public string guid;
    /// <summary>The name of its row.</summary>
    public string key;
    public int level;
    public int rank;
    public int ascend;
    /// <summary>In the order of the creature's skills; 0 is a locked one.</summary>
    public List<int> skillLevels;
    /// <summary>The guids of what it wears.</summary>
    public Dictionary<ArtifactPartType, string> artifacts;

    /// <summary>Shares what the creature wears, so that changes of its artifacts show.</summary>
    public static UnitInfo Convert(CreatureData creature) => new()
    {
        guid = creature.Guid,
        key = creature.Key,
        level = creature.Level.Level,
        rank = creature.RankUp.Level,
        ascend = creature.Ascend.Level,
        skillLevels = creature.SkillLevels,
        artifacts = creature.equipArtifacts,
    };

    public static bool IsNullOrEmpty(UnitInfo info) => string.IsNullOrEmpty(info.guid) || string.IsNullOrEmpty(info.key);

    public void SetLevel(int lv) => level = lv;

    /// <summary>The same creature, grown as far.</summary>
    public readonly bool Equals(UnitInfo other) =>
        guid == other.guid && key == other.key && level == other.level && rank == other.rank && ascend == other.ascend;

    public override readonly bool Equals(object other) => other is UnitInfo info && Equals(info);

    public override readonly int GetHashCode() => HashCode.Combine(guid, key, level, rank, ascend);

    /// <summary>The same creature, however far it has grown.</summary>
    public static bool operator ==(UnitInfo lhs, UnitInfo rhs) => lhs.guid == rhs.guid;

    public static bool operator !=(UnitInfo lhs, UnitInfo rhs) => lhs.guid != rhs.guid;
}
