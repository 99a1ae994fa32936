/// <summary>
/// Hands the setting popup a stage and an argument-free handler for the start of repeated battles.
/// </summary>
public delegate void MultiBattleStartHandler();

public class UIBattleMultiBattleSettingPopupParam(IPvEStageData tableStageData, MultiBattleStartHandler onMultiBattleStarted)
{
    public IPvEStageData TableStageData { get; } = tableStageData;
    public MultiBattleStartHandler OnMultiBattleStarted { get; } = onMultiBattleStarted;
}
