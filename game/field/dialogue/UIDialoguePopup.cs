/*
 * Plays the dialogue rows of one group in a popup and keeps the lobby UI and the field's buttons
 * hidden meanwhile. Initialize loads the rows, hides the others and starts Talk, which waits for
 * uiDialogue after each row and then closes the popup. Both Talk and Release bring the others
 * back, and hidesOthers lets only the first of them do it.
 */
using KOL.Vantor.Table;

/// <summary>Two people talk, line by line.</summary>
public class UIDialoguePopup : BaseUIPopup<UIDialoguePopupParam>
{
    public UIDialogue uiDialogue;

    bool hidesOthers;

    public IReadOnlyList<TableDialogueData> TableDialogueDatas { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        LocalizeReplace.AddFilter(UIDialogue.PlayerName, static () => PlayerProfile.ShownName);
        // If the lookup gives null, Talk gets an empty list and closes the popup without a line.
        TableDialogueDatas = Table.Dialogue.GetDatas(Param?.DialogueGroupId) ?? [];
        HideOthers();
        StartRoutine(Talk());
    }

    public override void Release()
    {
        base.Release();
        StopRoutines();
        LocalizeReplace.RemoveFilter(UIDialogue.PlayerName);
        // It may end before the last line.
        ShowOthers();
    }

    public void OnClick() => uiDialogue.OnClick();

    public void CompleteDialgoue() => uiDialogue.Complete();

    public void OnDialogueFinished() => OnClosePopup();

    protected override SceneObject[] Layout() =>
    [
        new("Shade", Place.Fill) { new Image { Tint = Look.Ink.WithAlpha(0.3f) } },
        Look.Element(Place.Fill, out uiDialogue),
    ];

    IEnumerator<Wait> Talk()
    {
        foreach (var line in TableDialogueDatas) yield return Wait.For(uiDialogue.PlayDialogue(line.dialogue, line.speaker, Param.OpponentKey));
        OnClosePopup();
        ShowOthers();
    }

    void HideOthers()
    {
        hidesOthers = true;
        RootManager.Game?.UILobby?.Hide();
        if (NpcInteractionManager.IsValid()) NpcInteractionManager.Instance.Hide();
    }

    void ShowOthers()
    {
        // Without this check a second call would show the lobby again, even if something else has
        // hidden it since.
        if (!hidesOthers) return;
        hidesOthers = false;
        RootManager.Game?.UILobby?.Show();
        if (NpcInteractionManager.IsValid()) NpcInteractionManager.Instance.Restore();
    }
}
