/*
 * Adds a boss status panel to the shared battle HUD. Each lifecycle override runs the base step
 * first and then passes the same step on to the panel, so the mode, the stage data and the common
 * view are ready when the panel takes its turn. The base class writes the play time and the stage
 * name through the two label properties.
 */
using KOL.Vantor.Table;

/// <summary>For battles against a boss, of whom it says more.</summary>
public partial class UIBattleDungeonView : UIBattleHUD
{
    public UIBattleBossStatus uiBossStatus;
    public Label m_TextPlayTime;
    public Label m_TextStageName;

    protected override Label TextPlayTime => m_TextPlayTime;
    protected override Label TextStageName => m_TextStageName;

    public override void Initialize(ModeType modeType, IPvEStageData pveStageData, TableNpcData tableNpcData)
    {
        base.Initialize(modeType, pveStageData, tableNpcData);
        uiBossStatus.OnInitialize();
    }

    public override void Release()
    {
        base.Release();
        uiBossStatus.OnRelease();
    }

    public override void OnEnter()
    {
        base.OnEnter();
        uiBossStatus.OnEnter();
    }

    public override void OnExit()
    {
        base.OnExit();
        uiBossStatus.OnExit();
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        uiBossStatus.OnUpdate();
    }
}
