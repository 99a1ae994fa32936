public interface IDungeonModeData : IPvEGameModeData
{
    DungeonType type { get; }
}
