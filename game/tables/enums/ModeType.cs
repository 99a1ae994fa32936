/// <summary>The kinds of battle.</summary>
public enum ModeType
{
    Unknown = 0,
    /// <summary>Against somebody on the field.</summary>
    Campaign = 1,
    Dungeon = 2,
    Arena = 3,
}
