/// <summary>A fight against creatures that nobody leads. The last blow is seen slowly.</summary>
public abstract class PvEGameMode(BattleState owner) : GameMode(owner)
{
    const float LastBlowScale = 0.7f;
    const float LastBlowSeconds = 1;

    public override IEnumerator<Wait> OnGameReady() => WalkIn();

    public override IEnumerator<Wait> OnGamePlay()
    {
        BeginBattle();
        yield return YieldGameFinish();
        EndBattle();
        TimeScale.Begin(LastBlowScale, TimeScaleLayer.Engine);
        yield return Wait.RealSeconds(LastBlowSeconds);
        TimeScale.End(TimeScaleLayer.Engine);
    }

    /// <summary>A cut-in may still hold the time.</summary>
    public override IEnumerator<Wait> OnGameEnd()
    {
        yield return Wait.Until(static () => Time.Scale != 0);
        yield return Owner.StartRoutine(ProcessResult(IsVictory()));
        EventManager.Send(EventName.Battle.Finish);
    }
}
