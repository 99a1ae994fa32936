/*
 * Carries what the result popup reads, and looks up the opponent's row once while it is built, so
 * TableNpcData is null without a key.
 */
using KOL.Vantor.Table;

/// <param name="npc">The opponent; null or empty in dungeons.</param>
public class UIBattleResultPopupParam(IGameModeData gameModeData, IPvEStageData pveStageData, BattleResult battleResult, string npc)
{
    public IGameModeData GameModeData { get; } = gameModeData;
    public IPvEStageData PvEStageData { get; } = pveStageData;
    public BattleResult BattleResult { get; } = battleResult;
    public TableNpcData TableNpcData { get; } = string.IsNullOrEmpty(npc) ? null : Table.Npc.GetData(npc);
}
