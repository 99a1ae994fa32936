/// <summary>What all battles show: the player's creatures, the buttons, the cut-in.</summary>
public partial class UIBattleCommonView : Component
{
    public ActiveToggler toggleAuto;
    public ActiveToggler toggleSkillVFX;
    [MayBeMissing] public ActiveToggler toggleFunction;
    public UIBattlePlayerStatus uiPlayerStatus;
    public UIBattleFunction uiBattleFunction;
    public UIBattleSkillActivationSequence uiBattleSkillActivationSequence;
    public UIBattleMultiBattleProgress uiBattleMultiBattleProgress;

    public ModeType ModeType { get; private set; }
    public IPvEStageData PvEStageData { get; private set; }
    public FormationData FormationData { get; private set; }

    /// <summary>
    /// Layout must have run, and the stage data may not be null, since its group picks the
    /// formation. That formation is kept because OnRefresh reads auto and speed from it.
    /// </summary>
    public void OnInitialize(ModeType modeType, IPvEStageData pveStageData)
    {
        (ModeType, PvEStageData) = (modeType, pveStageData);
        FormationData = User.Formation.Get(modeType, pveStageData.Group);
        uiPlayerStatus.OnInitialize();
        uiBattleMultiBattleProgress.Initialize();
        // The manager is shared, and from here on it works with this view's sequence until
        // OnRelease lets go of it.
        UIBattleSkillActivationSequenceManager.Instance.Initialize(uiBattleSkillActivationSequence);
    }

    /// <summary>
    /// Undoes OnInitialize in reverse order, so the shared manager lets go before the parts of this
    /// view are released.
    /// </summary>
    public void OnRelease()
    {
        UIBattleSkillActivationSequenceManager.Instance.Release();
        uiBattleMultiBattleProgress.Release();
        uiPlayerStatus.OnRelease();
    }

    public void OnEnter()
    {
        // Comes before the player status enters, so the buttons and the creature elements are up
        // to date by then.
        OnRefresh();
        uiPlayerStatus.OnEnter();
    }

    public void OnExit() => uiPlayerStatus.OnExit();

    public void OnUpdate() => uiPlayerStatus.OnUpdate();

    /// <summary>
    /// Reads the settings anew instead of keeping copies, so it has to be called after one of them
    /// changes. Auto and speed come from the formation, the cut-in from Ini, which does not depend
    /// on the formation.
    /// </summary>
    public void OnRefresh()
    {
        toggleAuto.SetToggle(FormationData.IsAutoOn);
        toggleSkillVFX.SetToggle(Ini.IsSkillActivationFxOn);
        uiPlayerStatus.RefreshBattleElements();
        uiBattleMultiBattleProgress.Refresh();
        OnRefreshTimescale();
    }

    /// <summary>
    /// Apart from OnRefresh, so that a change of speed can be shown without refreshing the creature
    /// elements.
    /// </summary>
    public void OnRefreshTimescale() => uiBattleFunction.RefreshTimescale(FormationData.TimeScale);
}
