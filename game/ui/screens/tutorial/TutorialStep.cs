using System.Globalization;
using KOL.Vantor.Table;

/// <summary>
/// A step while it is played. It holds the save and the time, shows the overlays and runs an action and a clock. All of that ends
/// with the step, whatever ends it, so nothing of it can come late.
/// </summary>
sealed class TutorialStep(TutorialManager manager, TableTutorialData row)
{
    /// <summary>What the player shall touch may be gone for good.</summary>
    const float SecondsToFind = 10;

    Routine clock;
    bool isOver, stopsTime;

    public TableTutorialData Row => row;
    public TutoImpl Impl { get; private set; }

    /// <summary>The player is on the way to somebody, or busy there.</summary>
    bool WaitsForPopup => row.endCondition is TutoEndCondition.Popup_Opened or TutoEndCondition.Popup_Closed;

    /// <summary>On the way they may play for hours: they keep what they win, and the back key.</summary>
    bool HoldsPlayer => row.tutorialStepType != TutorialStepType.Sequence || !WaitsForPopup;

    /// <summary>Not where it only waits until the player has closed what is open, or has fought: one may well lose first, and play on.</summary>
    public bool TakesBackKey => HoldsPlayer && row.endCondition != TutoEndCondition.WaitFor_ClosingAllPopup && (Impl is null || row.HasDialogue);

    /// <summary>What it would wait for has happened already.</summary>
    bool IsDone => row.endCondition switch
    {
        TutoEndCondition.WaitFor_BattleFinish => UIPopupManager.Instance.IsOpen<UIBattleResultPopup>(),
        TutoEndCondition.WaitFor_ClosingAllPopup => !UIPopupManager.Instance.IsAnyPopupOpening,
        _ => false,
    };

    public void Begin()
    {
        DataManager.IsLockSaveData = HoldsPlayer;
        // Any of them may bring about the end of the step.
        foreach (var start in (Action[])[Act, Unlock, ClosePopups, SendMessage, OpenPopup, StopTime, manager.UpdateUI, Note, WatchClock])
            if (!isOver) start();
        if (!isOver && IsDone) manager.SetNext();
    }

    /// <summary>What the step tells somebody on the way waits while a popup is open, and while they fight somebody else.</summary>
    public void MakeRoom()
    {
        if (!WaitsForPopup) return;
        if (UIPopupManager.Instance.IsAnyPopupOpening || TutorialManager.IsFight) manager.StopTutoObject();
        else manager.UpdateUI();
    }

    public void End()
    {
        if (isOver) return;
        isOver = true;
        if (stopsTime) TimeScale.End(TimeScaleLayer.Engine);
        Scheduler.Stop(clock);
        Impl?.OnExit();
        manager.StopTutoObject();
        DataManager.IsLockSaveData = false;
    }

    void Act()
    {
        if (!row.HasImplementation) return;
        Impl = TutoImpl.Create(row);
        Impl.OnEnter();
    }

    void Unlock()
    {
        if (!row.HasUnlock) return;
        UnlockManager.Instance.ProcessUnlock(row.unlockContent, true);
        EventManager.LogEvent.Send(EventName.LogCheckPoint.UnlockContents, row.unlockContent);
    }

    void ClosePopups()
    {
        if (row.ClearPopup) UIPopupManager.Instance.ClearPopup();
    }

    void SendMessage()
    {
        if (row.HasEvent) EventManager.Send(row.eventName);
    }

    void OpenPopup()
    {
        if (row.HasPopup) UIPopupManager.Instance.OpenPopup(row.popupName);
    }

    void StopTime()
    {
        if (!row.stopTimeScale) return;
        TimeScale.Stop(TimeScaleLayer.Engine);
        stopsTime = true;
    }

    void Note() => EventManager.LogEvent.Send(EventName.FTUE.Tutorial.Play, row.tutorialType, manager.Step);

    void WatchClock()
    {
        clock = row.endCondition switch
        {
            TutoEndCondition.WaitFor_Seconds => Scheduler.Call(float.Parse(row.endValue, CultureInfo.InvariantCulture), manager.SetNext, unscaled: true),
            TutoEndCondition.Touch_TutoObject => Scheduler.Run(Miss(), unscaled: true),
            _ => null,
        };
    }

    IEnumerator<Wait> Miss()
    {
        for (var missed = 0f; missed < SecondsToFind; missed = manager.focus.HasTarget ? 0 : missed + Time.UnscaledStep) yield return Wait.Frame;
        manager.End();
    }
}
