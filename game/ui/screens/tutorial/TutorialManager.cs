using KOL.Vantor.Table;
using Vantor;

/// <summary>Leads the player through the topics of the tutorial, one step after the other. What a step holds is the business of <see cref="TutorialStep"/>.</summary>
public partial class TutorialManager : MonoSingleton<TutorialManager>, IEventListener
{
    public UITutoDim dim;
    public UITutoBlock block;
    public UITutoFocus focus;
    public UITutoDialogue dialogue;
    public UITutoIndicator indicator;

    int? m_LastSequenceStep;
    TutorialStep running;
    bool wasFight;

    /// <summary>The number of the step within its topic.</summary>
    public int Step { get; private set; }

    /// <summary>The step that the player is led through, or null.</summary>
    public TableTutorialData TableTutorialData => running?.Row;

    /// <summary>What the step does besides showing something, or null.</summary>
    public TutoImpl Impl => running?.Impl;

    public bool IsPlaying => running is not null;
    public bool TakesBackKey => running is { TakesBackKey: true };
    public bool IsFocusOn => focus.SceneObject.ActiveInHierarchy;
    public bool HasNextTutorialStep => User.Tutorial.GetTutorialData(Step) is not null;

    /// <summary>The last topic of the chain that every new player goes through.</summary>
    public int LastSequenceStep => m_LastSequenceStep ??= Table.Tutorial.GetLastSequenceStep();

    public static bool IsFight => GameManager.Instance.GetState<BattleState>() is not null;

    public static bool IsIndicatorActive() => IsValid() && Instance.indicator.SceneObject.ActiveInHierarchy;

    public bool IsClear(TutorialType type) => User.Tutorial.IsComplete(type);

    public bool IsAlreadyCompleted() => false;

    public void Initialize()
    {
        EventManager.Remove(this);
        if (User.Tutorial.IsAllComplete())
        {
            Release();
            return;
        }
        SceneObject.Active = true;
        EventManager.Add(this);
        BeginNextOfChain();
        if (!IsPlaying) BeginMissed();
    }

    public void Release()
    {
        Leave();
        EventManager.Remove(this);
        SceneObject.Active = false;
    }

    /// <summary>Also in the middle of another topic, whose place it takes.</summary>
    public void Begin(TutorialType type)
    {
        if (!Table.Tutorial.IsValid(type) || IsClear(type) || App.TutorialDisabled) return;
        Leave();
        if (User.Tutorial.SetTutorialID(type)) Play(0);
        else User.Save();
        ButtonRepeater.ForceReleaseAll();
    }

    /// <summary>Nothing happens while another topic is being played.</summary>
    public void BeginWithCondition(string startCond, string startValue)
    {
        if (!User.Tutorial.IsPlaying() && IsMatch(startCond, startValue) is (true, var type)) Begin(type);
    }

    public (bool, TutorialType) IsMatch(string startCond, string startValue) =>
        Table.Tutorial.GetData(startCond, startValue) is { } row ? (true, row.tutorialType) : (false, TutorialType.Unknown);

    /// <summary>Plays the topic once more from its first step.</summary>
    public void SetStart(TutorialType type)
    {
        Leave();
        User.Tutorial.SetTutorialID(type);
        User.Tutorial.RemoveCompletion(type);
        Play(0);
    }

    /// <summary>The player doesn't want to be shown it. Another topic goes on.</summary>
    public void SetClear(TutorialType type)
    {
        if (IsClear(type)) return;
        var playing = User.Tutorial.TutorialInProgress;
        User.Tutorial.Complete(type);
        User.Tutorial.TutorialInProgress = playing;
    }

    /// <summary>The present step, from its beginning.</summary>
    public void PlayTutorial()
    {
        running?.End();
        running = User.Tutorial.GetTutorialData(Step) is { } row ? new TutorialStep(this, row) : null;
        running?.Begin();
    }

    public void SetNext() => Go(1);

    /// <summary>Nothing happens before the first step.</summary>
    public void SetPrev(int subCount)
    {
        if (User.Tutorial.GetTutorialData(Step - subCount) is null) StopTutoObject();
        else Go(-subCount);
    }

    /// <summary>So many steps on, which may be the end of the topic.</summary>
    public void Go(int steps)
    {
        if (!IsPlaying) return;
        running.End();
        if (steps < 0) HeldCamera.LetGo();
        if (User.Tutorial.GetTutorialData(Step + steps) is null) End();
        else Play(Step + steps);
        EventManager.Send(EventName.Tutorial.Next);
    }

    /// <summary>The topic is done, whether all of its steps were played or not.</summary>
    public void End()
    {
        if (!IsPlaying) return;
        var (name, isAside) = (TableTutorialData.Key, TableTutorialData.tutorialStepType == TutorialStepType.Condition);
        Leave();
        EventManager.LogEvent.Send(EventName.FTUE.Tutorial.Complete, User.Tutorial.TutorialInProgress, Step);
        Step = 0;
        User.Tutorial.Complete();
        User.Save();
        if (User.Tutorial.IsAllComplete()) Release();
        EventManager.Send(EventName.Tutorial.Complete, name);
        // Where the player was just led to comes first.
        if (!IsPlaying && !(isAside && UIPopupManager.Instance.IsAnyPopupOpening)) BeginNextOfChain();
    }

    public void SendEvent(TutoEndCondition condition, string endValue)
    {
        if (condition is TutoEndCondition.Touch_Dialogue or TutoEndCondition.Touch_TutoObject && TableTutorialData?.endCondition == condition) SetNext();
    }

    /// <summary>Shows what the step shows once more.</summary>
    public void UpdateUI()
    {
        StopTutoObject();
        PlayTutoObject();
    }

    public void PlayTutoObject()
    {
        if (TableTutorialData is not { } row) return;
        if (row.HasFocus)
        {
            if (!row.HasDialogue) dim.Play();
            focus.Play(row);
        }
        if (row.HasIndicator) indicator.Play(row);
        if (row.HasDialogue) dialogue.Play(row);
        if (row.screenBlock) block.Play();
    }

    public void StopTutoObject()
    {
        foreach (var overlay in (UITutoBase[])[dim, dialogue, focus, indicator, block]) overlay.Clear();
    }

    protected override void EachFrame()
    {
        if (wasFight == IsFight) return;
        wasFight = !wasFight;
        running?.MakeRoom();
    }

    /// <summary>The scene may end first.</summary>
    protected override void WhenDestroyed()
    {
        Leave();
        EventManager.Remove(this);
        base.WhenDestroyed();
    }

    void BeginNextOfChain()
    {
        if (User.Tutorial.AnySequenceTutorialExists(LastSequenceStep)) Begin((TutorialType)User.Tutorial.TutorialSequenceId);
    }

    /// <summary>Who followed an announcement in the middle of the chain is taught what that left out, and who quit during one is led there after all.</summary>
    void BeginMissed()
    {
        List<TutorialType> chain = [.. Enumerable.Range(0, LastSequenceStep + 1).Select(static topic => (TutorialType)topic)];
        // Who has seen none of them doesn't need them.
        if (chain.Exists(IsClear)) Begin(chain.Find(topic => !IsClear(topic)));
        foreach (var content in User.Unlock.UnlockDatas.Values)
            if (!IsPlaying && content.Data.hasUnlockPopup && User.Unlock.IsUnlock(content.Key)) Begin(content.Data.unlockTutorial);
    }

    void Play(int step)
    {
        Step = step;
        PlayTutorial();
    }

    /// <summary>The one way out of a topic.</summary>
    void Leave()
    {
        running?.End();
        running = null;
        HeldCamera.LetGo();
    }
}
