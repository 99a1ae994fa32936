/// <summary>A fight for what a dungeon gives.</summary>
public class ModeDungeon(BattleState owner, GameDungeonBattleStateParameter parameter) : GameMode(owner)
{
    public GameDungeonBattleStateParameter Parameter { get; } = parameter;
}
