/// <summary>Quests come back with each day, week or month; challenges and missions don't.</summary>
[Flags]
public enum MissionKind
{
    None = 0,
    Daily = 1,
    Weekly = 4,
    Monthly = 8,
    /// <summary>Daily, Weekly and Monthly.</summary>
    Quest = 13,
    Creature = 16,
    Rune = 32,
    Dungeon = 64,
    /// <summary>Creature, Rune and Dungeon.</summary>
    Challenge = 112,
    Beginner = 128,
    Intermediate = 256,
    /// <summary>Beginner and Intermediate.</summary>
    Mission = 384,
    All = 509,
}
