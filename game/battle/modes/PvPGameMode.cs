/// <summary>The player's team against that of another player.</summary>
public abstract class PvPGameMode(BattleState owner) : GameMode(owner)
{
    public IPvPStageData IPvPArenaData { get; protected set; }
}
