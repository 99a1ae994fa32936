using KOL.Vantor.Table;

public delegate void FormationApplyHandler();
public delegate void FormationCancelHandler();

/// <param name="tableNpcData">The opponent; null for a dungeon.</param>
public class UIBattleFormationPopupParam(TableNpcData tableNpcData, IGameModeData gameModeData, IPvEStageData pveStageData)
{
    public TableNpcData TableNpcData { get; } = tableNpcData;
    public IGameModeData GameModeData { get; } = gameModeData;
    public IPvEStageData PvEStageData { get; } = pveStageData;

    public event FormationApplyHandler OnFormationApplied;
    public event FormationCancelHandler OnFormationCanceled;

    /// <summary>The saved one, with the creatures as they are now: what is changed there stays.</summary>
    public FormationData FormationData => User.Formation.Get(GameModeData.ModeType, PvEStageData.Group);

    public void ApplyFormation() => OnFormationApplied?.Invoke();

    public void CancelFormation() => OnFormationCanceled?.Invoke();
}

/// <summary>What the player chose for repeated battles, for as long as the formation is open.</summary>
public class BattleSettingContext
{
    /// <summary>Energy may be bought with gems.</summary>
    public bool IsUseGem;
}
