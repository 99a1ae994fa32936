/*
 * Checks when the small toast for finished quests appears, and when it holds back. Finish clears a
 * quest and sends the event that the toast listens to, and Shown tells which quest is on display.
 * Toasts queue up, wait for battles and open windows to end, and leave out what the player can't
 * reach or has already claimed. The constructor unlocks quests and missions, which the tests rely
 * on.
 */
using KOL.Vantor.Table;

namespace Tests;

public class UIMissionSideToastTests : LobbyWidgetTests
{
    /// <summary>
    /// Seconds after which one toast has made room for the next.
    /// </summary>
    const float OneToast = 3.3f;

    readonly UIMissionSideToast toast;

    public UIMissionSideToastTests()
    {
        RootManager.Root.SceneObject.Add(UIMissionSideToastManager.Layout());
        toast = UIMissionSideToastManager.Instance.m_UISideMissionToast;
        foreach (var key in new[] { UnlockKey.Unlock_Quest, UnlockKey.Unlock_Mission }) UnlockManager.Instance.ProcessUnlock(key, true);
    }

    /// <summary>
    /// Empty while the toast is hidden, so that the quest of an earlier toast isn't taken for a
    /// current one.
    /// </summary>
    string Shown => toast.SceneObject.Active ? toast.TableQuestData.Key : "";

    /// <summary>
    /// Clears the quest, announces it and runs a frame, so that the toast has had a chance to react
    /// on return. Throws if the kind has no quest with this index.
    /// </summary>
    static QuestData Finish(MissionKind kind, int index)
    {
        var quest = User.Quest.GetQuestDatas(kind).First(quest => quest.TableQuestData.index == index);
        quest.SetClear();
        EventManager.Send(EventName.Quest.Accept, quest);
        Loop.RunFrame();
        return quest;
    }

    [Fact]
    public void QuestsAreToldOneAfterTheOther()
    {
        Finish(MissionKind.Daily, 1);
        Finish(MissionKind.Daily, 2);
        Finish(MissionKind.Daily, 3);
        // The player isn't there yet.
        Finish(MissionKind.Beginner, 3);
        Finish(MissionKind.Beginner, 1);
        // The beginner quest 3 is missing although it was finished before 1. The empty text at the
        // end shows that the queue has run dry.
        foreach (var expected in new[] { "Quest_Daily_1_1", "Quest_Daily_1_2", "Quest_Daily_1_3", "Mission_Beginner_1_1", "" })
        {
            Assert.Equal(expected, Shown);
            Loop.Run(OneToast);
        }
    }

    /// <summary>Its screen is still closed to the player.</summary>
    [Fact]
    public void NobodyIsPromisedARewardBehindALock()
    {
        Finish(MissionKind.Creature, 1);
        Loop.Run(0.1f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void BattlesAreNotDisturbed()
    {
        GameManager.Instance.Initialize();
        GameManager.Instance.Transition(new Battle());
        Finish(MissionKind.Daily, 1);
        Loop.Run(1);
        Assert.Equal("", Shown);
        // The toast was only held back: it appears once the battle state is left.
        GameManager.Instance.Transition(null);
        Loop.Run(0.1f);
        Assert.Equal("Quest_Daily_1_1", Shown);
    }

    [Fact]
    public void WindowsAreReadInPeace()
    {
        var window = UIPopupManager.Instance.OpenPopup<UIQuestPopup>(new UIQuestPopupParam(MissionKind.Daily));
        // Claimed while the window is open, so there is nothing left to tell about it; after
        // closing, the second quest comes first.
        Finish(MissionKind.Daily, 1).OnClaim();
        Finish(MissionKind.Daily, 2);
        Loop.Run(1);
        Assert.Equal("", Shown);
        window.OnClosePopup();
        Loop.Run(0.1f);
        Assert.Equal("Quest_Daily_1_2", Shown);
    }

    [Fact]
    public void ATouchLeadsThereOnce()
    {
        Finish(MissionKind.Daily, 1);
        CanvasInput.Click(toast.button.SceneObject);
        // If this click led there too, a second popup would open and still be there after the one
        // close below.
        CanvasInput.Click(toast.button.SceneObject);
        UIPopupManager.Instance.ClosePopup<UIQuestPopup>();
        Assert.False(UIPopupManager.Instance.IsOpen<UIQuestPopup>());
        Assert.False(toast.button.Interactable);
    }

    /// <summary>
    /// Names IState again so that calls through the interface reach these empty methods and not
    /// those of BattleState. The test needs the type of the state, not a running battle.
    /// </summary>
    class Battle() : BattleState(_ => null), IState
    {
        void IState.OnEnter() { }
        void IState.OnExit() { }
        void IState.OnUpdate(float deltaTime) { }
    }
}
