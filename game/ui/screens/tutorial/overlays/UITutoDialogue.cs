using KOL.Vantor.Table;

/// <summary>Somebody tells the player what to do. A tap shows the whole line, the next one goes on.</summary>
public partial class UITutoDialogue : UITutoBase
{
    /// <summary>The slots for what somebody holds.</summary>
    static readonly string[] hands = ["Net", "NetBag"];

    public RectTransform rectOffset;
    public UIText textName;
    public Label textScript;
    public Skeleton skeletonSpeaker;

    /// <summary>Takes the taps.</summary>
    public Image imageTouch;

    /// <summary>More follows after a tap.</summary>
    public SceneObject goNext;

    /// <summary>Seconds between two letters.</summary>
    public float interval = 0.025f;

    bool m_IsInterrupted;
    string m_Text = "";

    public void Play(TableTutorialData row)
    {
        ShowSpeaker(Table.Npc.GetData(row.speaker));
        imageTouch.TakesPointer = row.endCondition == TutoEndCondition.Touch_Dialogue;
        rectOffset.Place = PlaceOf(row.dialoguePosition);
        Play(row.dialogue);
    }

    public void Play(string script)
    {
        Play();
        m_IsInterrupted = false;
        goNext.Active = false;
        m_Text = Localize.Get(script).Replace(UIDialogue.PlayerName, PlayerProfile.ShownName);
        StopRoutines();
        StartRoutine(Type());
    }

    public void OnCompleteText()
    {
        m_IsInterrupted = true;
        textScript.VisibleCharacters = int.MaxValue;
        goNext.Active = imageTouch.TakesPointer;
    }

    public void OnNextClick()
    {
        SoundManager.Instance.OnPlay(SoundKey.Sound_Common_Button_Default);
        if (m_IsInterrupted) TutorialManager.Instance.SendEvent(TutoEndCondition.Touch_Dialogue, "");
        else OnCompleteText();
    }

    /// <summary>Whoever the arrow points at in the field moves while the player walks there.</summary>
    protected override void AfterFrame()
    {
        if (TutorialManager.Instance.indicator.RoomInField is not { } room || !imageTouch.SceneObject.RectTransform.WorldRect.Overlaps(room)) return;
        rectOffset.Place = PlaceOf(room.Center.Y > Transform.Position.Y ? DialoguePosition.Bottom : DialoguePosition.Top);
    }

    IEnumerator<Wait> Type()
    {
        textScript.Text = m_Text;
        textScript.VisibleCharacters = 0;
        yield return Wait.EndOfFrame;
        yield return Wait.For(Typewriter.Type(textScript, interval, () => m_IsInterrupted, real: true));
        OnCompleteText();
    }

    void ShowSpeaker(TableNpcData npc)
    {
        skeletonSpeaker.SceneObject.Active = npc is not null;
        if (npc is null) return;
        textName.text = Localize.Get(npc.name);
        skeletonSpeaker.SetNpc(npc);
        // The frame would cut it off.
        foreach (var slot in hands) skeletonSpeaker.Attach(slot, null);
    }
}
