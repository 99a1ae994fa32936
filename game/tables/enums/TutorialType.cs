/// <summary>The topics of the tutorial.</summary>
public enum TutorialType
{
    /// <summary>
    /// Lies below zero because 0 is a real topic: an unset field reads as TryTalk, not as Unknown.
    /// </summary>
    Unknown = -1,
    TryTalk = 0,
    TryFieldBattle = 1,
    EquipRune = 2,
    TryFieldBattle2 = 3,
    UpgradeRune = 4,
    TryFieldClear = 5,
    CreatureGrowthLevel = 6,
    CreatureGrowthRank = 7,
    CreatureGrowthSkill = 8,
    CreatureGrowthAscend = 9,
    Dungeon = 10,
    Unlock_CreatureGrowth = 11,
    Unlock_Dungeon = 12,
}
