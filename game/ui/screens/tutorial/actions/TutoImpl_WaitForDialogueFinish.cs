using KOL.Vantor.Table;

/// <summary>Somebody on the field may have something to say first, also after a match.</summary>
public class TutoImpl_WaitForDialogueFinish(TableTutorialData row) : TutoImpl(row)
{
    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.Until(static () => GameManager.Instance.IsState<FieldState>());
        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        yield return Wait.Until(static () => !UIPopupManager.Instance.IsOpen<UIDialoguePopup>());
    }
}
