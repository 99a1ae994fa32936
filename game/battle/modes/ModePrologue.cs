/// <summary>The first fight of the story.</summary>
public class ModePrologue(BattleState owner, GamePrologueStateParameter parameter) : GameMode(owner)
{
    public GamePrologueStateParameter Parameter { get; } = parameter;
}
