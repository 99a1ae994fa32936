/// <summary>Somebody says a line, letter by letter. A tap shows the whole line, the next one goes on.</summary>
public partial class UIDialogue : Component
{
    /// <summary>Stands in texts for the player's name.</summary>
    public const string PlayerName = "{PLAYERNICKNAME}";

    public SceneObject goNextIndicator;
    public UIText textSpeaker;
    public Label textDialogue;
    public Skeleton skeletonPlayer;
    public Skeleton skeletonOpponent;

    /// <summary>Seconds between two letters.</summary>
    public float typewriteDelay = 0.03f;

    /// <summary>The whole line is shown.</summary>
    public bool IsComplete { get; private set; }
    /// <summary>The player has read it.</summary>
    public bool IsPass { get; private set; }
    public string Message { get; private set; } = "";

    public void OnClick()
    {
        if (IsComplete) IsPass = true;
        else Complete();
    }

    public void Complete()
    {
        textDialogue.VisibleCharacters = int.MaxValue;
        goNextIndicator.Active = true;
        IsComplete = true;
    }

    /// <summary>Ends when the player has passed the line.</summary>
    /// <param name="message">The key of the text.</param>
    /// <param name="npcKey">Who speaks, unless the player does.</param>
    public IEnumerator<Wait> PlayDialogue(string message, SpeakerType speakerType, string npcKey)
    {
        Message = LocalizeReplace.Replace(Localize.Get(message));
        textDialogue.Text = Message;
        IsComplete = IsPass = false;
        goNextIndicator.Active = false;
        ShowSpeaker(speakerType, npcKey);
        yield return Wait.For(Typewriter.Type(textDialogue, typewriteDelay, () => IsComplete));
        Complete();
        yield return Wait.Until(() => IsPass);
    }

    /// <summary>The name stands below the figure.</summary>
    void ShowSpeaker(SpeakerType who, string npcKey)
    {
        skeletonPlayer.SceneObject.Active = who == SpeakerType.Player;
        skeletonOpponent.SceneObject.Active = who != SpeakerType.Player;
        speaker.RectTransform.Place = who == SpeakerType.Player ? left : right;
        switch (who)
        {
            case SpeakerType.Player:
                skeletonPlayer.SetAttachments(User.Account.UsingSkins);
                textSpeaker.text = PlayerProfile.ShownName;
                break;
            case SpeakerType.Opponent when Table.Npc.GetData(npcKey) is { } npc:
                skeletonOpponent.SetNpc(npc);
                // Hills are larger than the window.
                var size = Math.Min(FigureSize, HighestFigure / skeletonOpponent.Figure.Height);
                skeletonOpponent.Transform.LocalScale = new Vector3(-size, size, 1);
                textSpeaker.text = Localize.Get(npc.name);
                break;
        }
    }
}
