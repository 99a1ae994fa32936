using KOL.Vantor.Table;

/// <summary>A part of a lesson that needs a match. Who is back on the field too early begins the lesson anew.</summary>
public abstract class TutoImpl_Match(TableTutorialData row) : TutoImpl(row)
{
    protected abstract bool HasCome { get; }

    static bool HasLeft => GameManager.Instance.IsState<FieldState>() && !UIPopupManager.Instance.IsAnyPopupOpening;

    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.Until(() => HasCome || HasLeft);
        if (!HasCome) Then = () => TutorialManager.Instance.SetStart(TableTutorialData.tutorialType);
    }
}

/// <summary>Both teams have walked in.</summary>
public class TutoImpl_WaitForMatch(TableTutorialData row) : TutoImpl_Match(row)
{
    protected override bool HasCome => GameMode.InProgress;
}

/// <summary>What was won is kept, even if the player leaves before the lesson ends.</summary>
public class TutoImpl_WaitForVictory(TableTutorialData row) : TutoImpl_Match(row)
{
    protected override bool HasCome => UIPopupManager.Instance.GetPopup<UIBattleResultPopup>() is { IsVictory: true };

    public override void OnExit()
    {
        base.OnExit();
        if (!HasCome) return;
        DataManager.IsLockSaveData = false;
        User.Save();
    }
}
