/*
 * Turns the messages of the game into progress of the tutorial. OnEvent offers each message first
 * to the running step, through EndStep, and what that doesn't use up may begin a topic in
 * BeginTopic. Topics begin through BeginWithCondition, which looks the message up in the table and
 * does nothing while another topic is played. The running step is the state shared by both halves,
 * so ending a step here changes what the next test sees.
 */
using KOL.Vantor.Table;

// What happens in the game ends steps and begins topics.
public partial class TutorialManager
{
    /// <summary>From this level on the camp gives rewards at once.</summary>
    const int LevelOfInstantRewards = 8;

    public void OnEvent(EventMessage msg)
    {
        if (EndStep(msg)) return;
        // EndStep may have moved on by now, so this speaks to the step that runs at present, not
        // to the one the message met.
        if (msg.Msg is EventName.UIPopup.Open or EventName.UIPopup.Close) running?.MakeRoom();
        BeginTopic(msg);
    }

    /// <summary>True when the message has done its work.</summary>
    bool EndStep(EventMessage msg)
    {
        if (IsWaitingFor(TutoEndCondition.Event_Raised, msg.Msg)) return Next();
        msg.InParams.TryCast(out string popup);
        switch (msg.Msg)
        {
            // Opening a popup returns false even when it ends a step: if that was the last of its
            // topic, the same popup may still begin the next one.
            case EventName.UIPopup.Open:
                if (IsWaitingFor(TutoEndCondition.Popup_Opened, popup)) SetNext();
                if (popup == nameof(UIBattleResultPopup) && IsWaitingFor(TutoEndCondition.WaitFor_BattleFinish)) SetNext();
                return false;
            // Closing the upper one of two popups doesn't end this step, as one is still open.
            case EventName.UIPopup.Close when IsWaitingFor(TutoEndCondition.WaitFor_ClosingAllPopup) && !UIPopupManager.Instance.IsAnyPopupOpening: return Next();
            case EventName.UIPopup.Close when IsWaitingFor(TutoEndCondition.Popup_Closed, popup): return Next();
            case EventName.Field.Clear when IsWaitingFor(TutoEndCondition.Field_Clear): return Next();
            default: return false;
        }
    }

    /// <summary>
    /// False while no step runs, since null equals no condition. The overload with a value relies
    /// on that before it reads endValue.
    /// </summary>
    bool IsWaitingFor(TutoEndCondition condition) => TableTutorialData?.endCondition == condition;

    bool IsWaitingFor(TutoEndCondition condition, string value) => IsWaitingFor(condition) && TableTutorialData.endValue == value;

    bool Next()
    {
        SetNext();
        return true;
    }

    void BeginTopic(EventMessage msg)
    {
        // The kind of payload has to fit as well: a message with another one begins nothing.
        switch (msg.Msg, msg.InParams)
        {
            case (EventName.Field.Start, EventParam<string> field): BeginWithCondition("StageStart", field.item1); break;
            case (EventName.UIPopup.Open, EventParam<string> popup): Soon(() => BeginAtPopup(popup.item1)); break;
            // BeginNextOfChain would replace a running topic, so the test for one has to stand
            // here.
            case (EventName.UIPopup.Close, _) when !User.Tutorial.IsPlaying() && !UIPopupManager.Instance.IsAnyPopupOpening: BeginNextOfChain(); break;
            case (EventName.UIPopup.SelectTab, EventParam<int> tab): Soon(() => BeginWithCondition("SelectTab", tab.item1.ToString())); break;
            case (EventName.Tutorial.Complete, EventParam<string> lastStep): BeginWithCondition("TutorialFinish", lastStep.item1); break;
            case (EventName.Mode.StartBoss, _) when User.Creature.GetOwnCreatureCount() >= 2: BeginWithCondition("BossBattleStartWithCreatures", ""); break;
            case (EventName.Creature.Capture, _): BeginWithCondition("CreatureCapture", ""); break;
            // Only the second number is looked up: 4 and 7 ask for "7", and nothing asks for "5"
            // or "6".
            case (EventName.Account.LevelUp, EventParam<int, int> levels): BeginWithCondition("TamerLevelUp", levels.item2.ToString()); break;
        }
    }

    /// <summary>The popup or the page has to be there first.</summary>
    void Soon(Action begin) => Scheduler.Call(0, begin, needs: SceneObject);

    /// <summary>
    /// The first topic that begins keeps the later ones out. One that is cleared already doesn't
    /// begin, and so leaves them their turn.
    /// </summary>
    void BeginAtPopup(string popup)
    {
        BeginWithCondition("OpenPopup", popup);
        if (popup == nameof(UIIdleRewardPopup) && User.Account.Level >= LevelOfInstantRewards) BeginWithCondition("CanGetInstantReward", "");
        if (popup == nameof(UICreatureGrowthPopup) && User.Creature.HasAnyLevelUpCreature()) BeginWithCondition("CreatureLevelUpAble", "");
    }
}
