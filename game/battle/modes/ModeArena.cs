/// <summary>A fight against another player's team.</summary>
public class ModeArena(BattleState owner, GameArenaBattleStateParameter parameter) : GameMode(owner)
{
    public GameArenaBattleStateParameter Parameter { get; } = parameter;
}
