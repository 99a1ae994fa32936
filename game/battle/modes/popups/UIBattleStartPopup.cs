public delegate void BattleStartHandler();

public class UIBattleStartPopupParam(TamerProfileData lhs, TamerProfileData rhs, BattleStartHandler onBattleStarted)
{
    /// <summary>The player.</summary>
    public TamerProfileData Left { get; } = lhs;
    public TamerProfileData Right { get; } = rhs;
    /// <summary>May be missing.</summary>
    public BattleStartHandler OnBattleStarted { get; } = onBattleStarted;
}

/// <summary>Who is going to fight whom. It stays open below the formation, so that one can come back and think again.</summary>
public partial class UIBattleStartPopup : BaseUIPopup<UIBattleStartPopupParam>
{
    public UITamerInfoElement uiLeft;
    public UITamerInfoElement uiRight;

    Routine starting;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        uiLeft.Initialize(Param.Left);
        uiRight.Initialize(Param.Right);
    }

    /// <summary>With the next frame, and once however fast one taps.</summary>
    public void OnBattleStarted()
    {
        if (starting is not { IsRunning: true }) starting = Scheduler.Call(0, OnBattleStartedInternal, endsWith: SceneObject);
    }

    void OnBattleStartedInternal() => Param.OnBattleStarted?.Invoke();
}
