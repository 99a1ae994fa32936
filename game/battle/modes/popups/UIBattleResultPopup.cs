using KOL.Vantor.Table;

public class UIBattleResultPopupParam(IGameModeData gameModeData, IPvEStageData pveStageData, BattleResult battleResult, string npc)
{
    public IGameModeData GameModeData { get; } = gameModeData;
    public IPvEStageData PvEStageData { get; } = pveStageData;
    public BattleResult BattleResult { get; } = battleResult;
    /// <summary>The opponent; null in dungeons.</summary>
    public TableNpcData TableNpcData { get; } = string.IsNullOrEmpty(npc) ? null : Table.Npc.GetData(npc);
}

public partial class UIBattleResultPopup : BaseUIPopup<UIBattleResultPopupParam>
{
    protected override SceneObject[] Layout() => [Look.Shade(), Look.MainButton(Place.Center(240, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)];
}
