/*
 * Queues finished quests and shows them through a single UIMissionSideToast. OnEvent hands quests
 * from Quest.Accept to AddClearQuestData, which filters them, enqueues them and starts Display
 * unless it is running. Display waits for a free screen, takes the next quest still worth telling,
 * shows it, waits for its animation and releases the toast. A click on the toast comes back
 * through OnEvent and opens the popup for the quest's kind.
 */
using KOL.Vantor.Table;
using Vantor;

/// <summary>Tells of quests that are done, one after the other, when nothing is on the screen that must not be disturbed.</summary>
public class UIMissionSideToastManager : MonoSingleton<UIMissionSideToastManager>, IEventListener
{
    static readonly string[] undisturbed = ["UICapturePopup", "UIDialoguePopup", "UIBattleFormationPopup", "UIShopGachaResultPopup"];

    /// <summary>
    /// Filled by AddClearQuestData and emptied by TakeNext, first in, first out.
    /// </summary>
    readonly Queue<QuestData> m_ClearQuestDatas = [];

    public UIMissionSideToast m_UISideMissionToast;

    Routine display;

    public static SceneObject Layout()
    {
        var manager = new UIMissionSideToastManager { m_UISideMissionToast = new UIMissionSideToast() };
        return new SceneObject("SideToasts", Place.Fill) { manager, manager.m_UISideMissionToast.Layout() };
    }

    public void AddClearQuestData(QuestData questData)
    {
        // Contains looks only at waiting quests; the one being shown has already left the queue.
        if (!IsProgressingMissionData(questData) || m_ClearQuestDatas.Contains(questData)) return;
        m_ClearQuestDatas.Enqueue(questData);
        // A running routine picks up the new quest in its own loop. A second one would share the
        // same toast and cut the first one short.
        if (display is not { IsRunning: true }) display = StartRoutine(Display());
    }

    /// <summary>Of missions only the one that the player is at.</summary>
    public static bool IsProgressingMissionData(QuestData questData) =>
        !QuestUtil.IsMission(questData.TableQuestData.kind) || questData == User.Quest.GetCurProgressingMissionData();

    /// <summary>
    /// Asked before a toast is shown and again when one is clicked. Without a valid GameManager
    /// there is no battle to disturb, so that counts as free.
    /// </summary>
    public static bool CanProcessMessage()
    {
        var popups = UIPopupManager.Instance;
        foreach (var name in undisturbed)
            if (popups.IsOpen(name)) return false;
        if (popups.GetPopup<UIGachaPopup>() is { IsPlayingAnimation: true }) return false;
        return !GameManager.IsValid() || GameManager.Instance.GetState<BattleState>() is null;
    }

    public void OnEvent(EventMessage msg)
    {
        // The inner pattern also turns away an event whose quest is null.
        if (msg.InParams is not EventParam<QuestData> { item1: { } quest }) return;
        if (msg.Msg == EventName.Quest.Accept) AddClearQuestData(quest);
        else if (msg.Msg == EventName.UIMissionSideToast.OnClickSideToast && CanProcessMessage()) OpenPopupOf(quest.TableQuestData.kind);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        EventManager.Game.Add(this);
        // Puts the toast into its idle state: no quest, flag down, object off.
        m_UISideMissionToast.Release();
    }

    protected override void WhenDestroyed()
    {
        EventManager.Game.Remove(this);
        base.WhenDestroyed();
    }

    IEnumerator<Wait> Display()
    {
        while (m_ClearQuestDatas.Count > 0)
        {
            // An egg is told to crack only after it has been reported.
            do yield return Wait.Frame;
            // Windows are for reading.
            while (!CanProcessMessage() || UIPopupManager.Instance.IsAnyPopupOpening);
            // Null means TakeNext has emptied the queue without finding anything to tell. The
            // routine ends, and the next AddClearQuestData starts a new one.
            if (TakeNext() is not { } quest) yield break;
            m_UISideMissionToast.OnShow(quest);
            yield return m_UISideMissionToast.WaitForAnimation;
            m_UISideMissionToast.Release();
        }
    }

    /// <summary>Those whose reward was taken meanwhile, or can't be yet, have nothing to tell.</summary>
    QuestData TakeNext()
    {
        // Quests that fail the test are dropped for good. With A already claimed and B still
        // claimable, B is returned and both have left the queue.
        while (m_ClearQuestDatas.TryDequeue(out var quest))
            if (quest.IsClearAndNotClaimed() && UnlockManager.IsUnlock(KeyOf(quest.TableQuestData.kind))) return quest;
        return null;
    }

    /// <summary>
    /// Whatever is neither quest nor challenge falls to the mission key.
    /// </summary>
    static string KeyOf(MissionKind kind) =>
        QuestUtil.IsQuest(kind) ? UnlockKey.Unlock_Quest : QuestUtil.IsChallenge(kind) ? UnlockKey.Unlock_Challenge : UnlockKey.Unlock_Mission;

    static void OpenPopupOf(MissionKind kind)
    {
        if (QuestUtil.IsQuest(kind)) UIPopupManager.Instance.TryOpenPopup("UIQuestPopup", new UIQuestPopupParam(kind));
        else if (QuestUtil.IsChallenge(kind)) UIPopupManager.Instance.TryOpenPopup("UIChallengePopup", new UIChallengePopupParam(kind));
        else if (QuestUtil.IsMission(kind)) UIPopupManager.Instance.TryOpenPopup("UIMissionPopup", new UIMissionPopupParam(kind));
    }
}
