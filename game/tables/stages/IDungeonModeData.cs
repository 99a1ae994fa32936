/// <summary>
/// Adds the dungeon type to a PvE mode and finds a mode by its key in the dungeon table.
/// </summary>
public interface IDungeonModeData : IPvEGameModeData
{
    DungeonType type { get; }

    static IDungeonModeData GetData(string dungeonKey) => Table.Dungeon.GetData(dungeonKey);
}
