using KOL.Vantor.Table;

/// <summary>Two people talk, line by line. A tap shows the whole line, the next one goes on.</summary>
public partial class UIDialoguePopup : BaseUIPopup<UIDialoguePopupParam>
{
    public SceneObject goNextIndicator;
    public UIText textSpeaker;
    public Label textDialogue;
    public Skeleton skeletonPlayer;
    public Skeleton skeletonOpponent;

    /// <summary>Seconds between two letters.</summary>
    public float typewriteDelay = 0.03f;

    bool hidesOthers;

    public IReadOnlyList<TableDialogueData> TableDialogueDatas { get; private set; }
    public bool IsComplete { get; private set; }
    public bool IsPass { get; private set; }
    public string Message { get; private set; } = "";

    public override void Initialize()
    {
        base.Initialize();
        TableDialogueDatas = Table.Dialogue.GetDatas(Param?.DialogueGroupId) ?? [];
        HideOthers();
        StartRoutine(Talk());
    }

    public override void Release()
    {
        base.Release();
        StopRoutines();
        // It may end before the last line.
        ShowOthers();
    }

    public void OnClick()
    {
        if (IsComplete) IsPass = true;
        else CompleteDialgoue();
    }

    public void CompleteDialgoue()
    {
        textDialogue.VisibleCharacters = int.MaxValue;
        goNextIndicator.Active = true;
        IsComplete = true;
    }

    public void OnDialogueFinished() => OnClosePopup();

    IEnumerator<Wait> Talk()
    {
        foreach (var line in TableDialogueDatas)
        {
            yield return Wait.For(Say(line));
            yield return Wait.Until(() => IsPass);
        }
        OnClosePopup();
        ShowOthers();
    }

    IEnumerator<Wait> Say(TableDialogueData line)
    {
        Message = Localize.Get(line.dialogue).Replace("{PLAYERNICKNAME}", PlayerProfile.ShownName);
        textDialogue.Text = Message;
        IsComplete = IsPass = false;
        goNextIndicator.Active = false;
        ShowSpeaker(line.speaker);
        for (var (seek, letters) = (0, 0); seek < Message.Length && !IsComplete;)
        {
            var tagEnd = Message[seek] == '<' ? Message.IndexOf('>', seek) : -1;
            if (tagEnd < 0) letters++;
            seek = tagEnd < 0 ? seek + 1 : tagEnd + 1;
            textDialogue.VisibleCharacters = letters;
            SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Typewrite);
            yield return Wait.Seconds(typewriteDelay);
        }
        CompleteDialgoue();
    }

    void ShowSpeaker(SpeakerType speaker)
    {
        skeletonPlayer.SceneObject.Active = speaker == SpeakerType.Player;
        skeletonOpponent.SceneObject.Active = speaker != SpeakerType.Player;
        switch (speaker)
        {
            case SpeakerType.Player:
                skeletonPlayer.SetAttachments(User.Account.UsingSkins);
                textSpeaker.text = PlayerProfile.ShownName;
                break;
            case SpeakerType.Opponent when Table.Npc.GetData(Param.OpponentKey) is { } npc:
                skeletonOpponent.SetSkeletonAnimation(npc.skeletonData, loop: true, npc.equipNet ? "Idle" : "NoNetIdle");
                skeletonOpponent.SetAttachments(npc.Skins);
                textSpeaker.text = Localize.Get(npc.name);
                break;
        }
    }

    void HideOthers()
    {
        hidesOthers = true;
        RootManager.Game?.UILobby?.Hide();
        if (NpcInteractionManager.IsValid()) NpcInteractionManager.Instance.Hide();
    }

    void ShowOthers()
    {
        if (!hidesOthers) return;
        hidesOthers = false;
        RootManager.Game?.UILobby?.Show();
        if (NpcInteractionManager.IsValid()) NpcInteractionManager.Instance.Restore();
    }
}
