using KOL.Vantor.Table;

/// <summary>Both teams have walked in. Who is back on the field without a match begins the lesson anew.</summary>
public class TutoImpl_WaitForMatch(TableTutorialData row) : TutoImpl(row)
{
    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.Until(static () => GameMode.InProgress || HasLeft);
        if (!GameMode.InProgress) Then = () => TutorialManager.Instance.SetStart(TableTutorialData.tutorialType);
    }

    static bool HasLeft => GameManager.Instance.IsState<FieldState>() && !UIPopupManager.Instance.IsAnyPopupOpening;
}

/// <summary>Who loses may choose another team, and play as long as they like before they try again: what they win meanwhile is kept.</summary>
public class TutoImpl_WaitForVictory(TableTutorialData row) : TutoImpl(row)
{
    public override void OnEnter()
    {
        base.OnEnter();
        DataManager.IsLockSaveData = false;
    }

    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.Until(static () => UIPopupManager.Instance.GetPopup<UIBattleResultPopup>() is { IsVictory: true });
    }
}
