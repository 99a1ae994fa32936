/// <summary>
/// Sorts dungeons into crystal and rune ones, with None as default.
/// </summary>
public enum DungeonGroup
{
    None = 0,
    Crystal = 1,
    Rune = 2,
}
