using KOL.Vantor.Table;

/// <summary>Waits until the first creature can cast its skill. Who wins before that isn't told how.</summary>
public class TutoImpl_ManualSkillActivation(TableTutorialData row) : TutoImpl(row)
{
    static bool IsOver => GameMode.Current is { GameStats: not null } && !GameMode.InProgress || GameManager.Instance.IsState<FieldState>();

    public override IEnumerator<Wait> OnExecute()
    {
        // Its hand would lie over a pause, and take all presses.
        yield return Wait.Until(static () => IsOver || IsCharged() && !UIPopupManager.Instance.IsAnyPopupOpening);
        if (IsOver) Then = static () => TutorialManager.Instance.Go(2);
    }

    static bool IsCharged()
    {
        foreach (var creature in UnitManager.Instance.UnitsOf(Team.Player1)) return creature.SkillSystem.HasEnoughEnergy();
        return false;
    }
}
