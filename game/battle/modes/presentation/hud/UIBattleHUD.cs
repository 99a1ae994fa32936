/*
 * Runs the parts of the battle display that the modes share: the common view, the clock, the stage
 * name and the buttons. Initialize stores the mode and stage data that later steps read, so it
 * comes before OnEnter, and Release undoes it. Button presses arrive as events in OnEvent, which
 * changes the setting and then has the common view show the new state. EachFrame updates the
 * common view and the clock, whose label the subclass supplies.
 */
using KOL.Vantor.Table;

/// <summary>What the player sees of a running battle besides the map, and the buttons that change how it runs.</summary>
public abstract class UIBattleHUD : Component, IEventListener
{
    /// <summary>From then on the time blinks.</summary>
    const float BlinkAfter = 240;
    const float BlinkSeconds = 0.5f;

    public UIBattleCommonView uiBattleCommonView;

    Tween blink;
    /// <summary>
    /// No elapsed second equals -1, so the first frame writes the clock even at 0 seconds.
    /// </summary>
    int shownSecond = -1;

    public ModeType ModeType { get; private set; }
    public IPvEStageData PvEStageData { get; private set; }
    /// <summary>The opponent; null in dungeons.</summary>
    public TableNpcData TableNpcData { get; private set; }
    public FormationData FormationData { get; private set; }
    public GameMode GameMode { get; private set; }

    protected abstract Label TextPlayTime { get; }
    protected abstract Label TextStageName { get; }

    public virtual void Initialize(ModeType modeType, IPvEStageData pveStageData, TableNpcData tableNpcData)
    {
        EventManager.Add(this);
        (ModeType, PvEStageData, TableNpcData) = (modeType, pveStageData, tableNpcData);
        GameMode = GameMode.Current;
        FormationData = User.Formation.Get(modeType, pveStageData.Group);
        uiBattleCommonView.OnInitialize(modeType, pveStageData);
    }

    public virtual void Release()
    {
        uiBattleCommonView.OnRelease();
        // It belongs to the battle, and holds the time.
        UIPopupManager.Instance.ClosePopup<UIBattlePausePopup>();
        (TableNpcData, PvEStageData) = (null, null);
        EventManager.Remove(this);
    }

    public virtual void OnEnter()
    {
        uiBattleCommonView.OnEnter();
        // In modes other than these two the label keeps the text it has.
        if (PvEStageData.modeType == ModeType.Dungeon) TextStageName.Text = Logic.Dungeon.MakeDungeonStageName(PvEStageData);
        if (PvEStageData.modeType == ModeType.Campaign) TextStageName.Text = Logic.Dungeon.GetStageName(GameMode.GameModeData, PvEStageData, TableNpcData);
    }

    public virtual void OnExit() => uiBattleCommonView.OnExit();

    /// <summary>The buttons count only while somebody fights.</summary>
    public virtual void OnEvent(EventMessage msg)
    {
        if (!GameMode.InProgress) return;
        switch (msg.Msg)
        {
            case EventName.BattleFunction.Pause: UIPopupManager.Instance.OpenPopup<UIBattlePausePopup>(); break;
            case EventName.BattleFunction.Auto: ToggleAuto(); break;
            case EventName.BattleFunction.Timescale: ToggleTimescale(); break;
            case EventName.BattleFunction.SkillVFX: ToggleSkillVFX(); break;
        }
    }

    protected override void EachFrame()
    {
        uiBattleCommonView.OnUpdate();
        var seconds = GameMode.TimeSinceModeStartup;
        // The text is made once a second and not in each frame: 12.3 and 12.9 both cut to 12, and
        // only 13 differs from the stored second.
        if ((int)seconds != shownSecond) TextPlayTime.Text = UtilTime.ToString(shownSecond = (int)seconds);
        // The tween never ends by itself, so ??= makes sure that only one is started; OnKill gives
        // the label its white tint back.
        if (seconds >= BlinkAfter) blink ??= TextPlayTime.TintTo(new Color(1, 0, 0), BlinkSeconds).ThereAndBack().Forever().OnKill(() => TextPlayTime.Tint = Color.White);
    }

    protected override void WhenDisabled()
    {
        // Stops the endless blinking, and the two resets below let a view that is enabled again
        // write its clock at once and start a new tween when it is due.
        blink?.Kill(complete: true);
        blink = null;
        shownSecond = -1;
    }

    void ToggleAuto()
    {
        // Repeated battles force automatic play, so a press only explains that and leaves the
        // formation's setting alone.
        if (Logic.MultiBattle.IsInMultiBattle()) UIToast.Show<UIMultiBattleForceAutoToast>();
        else uiBattleCommonView.toggleAuto.SetToggle(User.Formation.ToggleAuto(ModeType, PvEStageData.Group));
    }

    void ToggleTimescale()
    {
        GameMode.ToggleTimeScale();
        uiBattleCommonView.OnRefreshTimescale();
    }

    void ToggleSkillVFX()
    {
        Ini.IsSkillActivationFxOn = !Ini.IsSkillActivationFxOn;
        uiBattleCommonView.toggleSkillVFX.SetToggle(Ini.IsSkillActivationFxOn);
    }
}
