/*
 * Checks how lessons take hold of the game and let go of it: time, the save lock, the camera, the
 * touch block, the back key and what the words cover. A test begins a topic on the shared
 * TutorialManager, skips ahead with Go and reads the key of the step it reached through Now. Go
 * counts steps from the current one, so Go(4) straight after Begin lands on Sequence_5. What
 * follows a finished topic depends on the saved TutorialSequenceId and on which topics are
 * complete, so tests that look at the order set those first.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>On the village green, with the lessons of the tables.</summary>
public class TutorialManagerTests : FieldWorld
{
    /// <summary>The first of this topic that stops time.</summary>
    const int StoppedStep = 6;

    static TutorialManager Lessons => TutorialManager.Instance;

    /// <summary>
    /// Tutorial_TryTalk_Sequence_1 reads as TryTalk_Sequence_1, and no current step reads as an
    /// empty string. Only the step may be missing here, not the manager.
    /// </summary>
    static string Now => Lessons.TableTutorialData?.Key.Replace("Tutorial_", "") ?? "";

    /// <summary>Time stands still and somebody speaks.</summary>
    static void PlayStoppedStep()
    {
        Lessons.Begin(TutorialType.TryFieldBattle);
        // Six steps on from Sequence_1 is Sequence_7, which is why "next" in WaysOut expects 8 and
        // "back" expects 6.
        Lessons.Go(StoppedStep);
        // Checked before leaving, because a step that held nothing would make the later checks
        // pass for no reason.
        Assert.Equal((0, true, true), (Time.Scale, DataManager.IsLockSaveData, Lessons.block.SceneObject.Active));
    }

    /// <summary>
    /// A name, the way to leave Sequence_7, and the step that must be current afterwards. An empty
    /// key means that no lesson runs any more.
    /// </summary>
    public static TheoryData<string, Action, string> WaysOut => new()
    {
        { "next", static () => Lessons.SetNext(), "TryFieldBattle_Sequence_8" },
        { "back", static () => Lessons.SetPrev(1), "TryFieldBattle_Sequence_6" },
        { "again", static () => Lessons.SetStart(TutorialType.TryFieldBattle), "TryFieldBattle_Sequence_1" },
        { "another", static () => Lessons.Begin(TutorialType.TryTalk), "TryTalk_Sequence_1" },
        { "end", static () => Lessons.End(), "EquipRune_Sequence_1" },
        { "leave", static () => Lessons.Release(), "" },
        { "scene", static () => World.DestroyNow(Lessons.SceneObject), "" },
    };

    [Theory, MemberData(nameof(WaysOut))]
    public void EveryWayOutOfAStepGivesBackWhatItHeld(string name, Action leave, string next)
    {
        // With this number the "end" row goes on to EquipRune. ATopicWhoseMarkIsGoneEnds sets 9
        // instead, and there nothing follows.
        User.Tutorial.TutorialSequenceId = 1;
        PlayStoppedStep();
        HeldCamera.Hold();
        leave();
        Assert.Equal(1, Time.Scale);
        // The "scene" row destroys the manager's own object, so there is no step to ask it for.
        if (name != "scene") Assert.Equal(next, Now);
        // Only the following step of the same topic keeps the camera held. Going back, starting
        // again, changing the topic and ending all release it.
        Assert.Equal(name == "next", CameraManager.Instance.IsManualUpdate);
        // Where another step follows, that one may lock the save again, so an open save is
        // demanded only when no lesson is left.
        if (next == "") Assert.False(DataManager.IsLockSaveData);
    }

    /// <summary>Whoever explores for an hour instead keeps what they find.</summary>
    [Fact]
    public void TheSaveIsOpenWhileThePlayerIsOnTheWay()
    {
        User.Tutorial.TutorialSequenceId = 0;
        Lessons.Initialize();
        Assert.Equal(("TryTalk_Sequence_1", false), (Now, DataManager.IsLockSaveData));

        Approach<NpcFieldActor>("FieldObject_010101");
        Press("Talk");
        Assert.False(Lessons.dialogue.SceneObject.Active);
        // Talking hides the words but doesn't finish the topic here. Closing the popups does, and
        // the next topic starts at once and locks the save.
        UIPopupManager.Instance.ClearPopup();
        Assert.Equal(("TryFieldBattle_Sequence_1", true), (Now, DataManager.IsLockSaveData));
        Assert.True(User.Tutorial.IsComplete(TutorialType.TryTalk));
    }

    /// <summary>Only somebody who is held by a lesson can't close a window with the key. One that waits for that holds nobody.</summary>
    [Theory]
    [InlineData(TutorialType.TryTalk, 0, true)]
    [InlineData(TutorialType.TryFieldBattle, 0, false)]
    [InlineData(TutorialType.TryFieldBattle, 9, true)]
    [InlineData(TutorialType.EquipRune, 0, true)]
    [InlineData(TutorialType.TryFieldBattle2, 5, true)]
    public void TheBackKeyWorksWhileThePlayerIsOnTheWay(TutorialType lesson, int steps, bool closes)
    {
        Lessons.Begin(lesson);
        UIPopupManager.Instance.OpenPopup<UIFailedPopup>();
        // The popup is opened before the steps are skipped, so the lesson reaches its step with a
        // window already open. Zero steps stays on Sequence_1.
        Lessons.Go(steps);
        Input.PressKey(Key.Escape);
        Loop.RunFrame();
        Assert.Equal(closes, !UIPopupManager.Instance.IsOpen<UIFailedPopup>());
    }

    /// <summary>Whoever is on the way to one may fight another first.</summary>
    [Fact]
    public void NobodyTalksOfTheWayDuringAFight()
    {
        Lessons.Begin(TutorialType.TryTalk);
        // Only the kind of state matters: Fight does nothing when entered, so what hides the words
        // is the change of state itself. The frame after each transition lets the lesson react.
        GameManager.Instance.Transition(new Fight());
        Loop.RunFrame();
        Assert.False(Lessons.dialogue.SceneObject.Active);
        GameManager.Instance.Transition(null);
        Loop.RunFrame();
        Assert.True(Lessons.dialogue.SceneObject.Active);
    }

    /// <summary>Whoever comes to a wild creature finds its button, although the words began above.</summary>
    [Fact]
    public void WordsMakeRoomForWhoeverIsPointedAt()
    {
        Loop.Run(0.6f);
        Lessons.Begin(TutorialType.TryFieldBattle2);
        Lessons.Go(1);
        Approach<CreatureFieldActor>("FieldObject_000004");
        // Other buttons may share the name, so the one that is running is taken.
        var button = World.FindAll<Button>().Find(static button => button.SceneObject.Name == "Capture" && button.IsRunning);
        Assert.False(Lessons.dialogue.imageTouch.SceneObject.RectTransform.WorldRect.Overlaps(button.SceneObject.RectTransform.WorldRect));
    }

    /// <summary>
    /// Goes from Sequence_5 back to Sequence_2 and waits a second. A clock of step 5 that still ran
    /// could move the lesson away from step 2 in that time.
    /// </summary>
    [Fact]
    public void ClocksOfAnEndedStepStandStill()
    {
        Lessons.Begin(TutorialType.TryFieldBattle2);
        Lessons.Go(4);
        Assert.Equal("TryFieldBattle2_Sequence_5", Now);
        Lessons.SetPrev(3);
        Loop.Run(1);
        Assert.Equal("TryFieldBattle2_Sequence_2", Now);
    }

    /// <summary>
    /// A step whose target can't be found must not hold the player for good. It is still there
    /// after 9 seconds and gone after 11, and then time, save and completion are as after an
    /// ordinary end. The wait has to go on although Time.Scale is 0.
    /// </summary>
    [Fact]
    public void ATopicWhoseMarkIsGoneEnds()
    {
        User.Tutorial.TutorialSequenceId = 9;
        Lessons.Begin(TutorialType.TryFieldBattle);
        Lessons.Go(8);
        Assert.Equal(0, Time.Scale);
        Loop.Run(9);
        Assert.Equal("TryFieldBattle_Sequence_9", Now);
        Loop.Run(2);
        Assert.Equal(("", 1, false), (Now, Time.Scale, DataManager.IsLockSaveData));
        Assert.True(User.Tutorial.IsComplete(TutorialType.TryFieldBattle));
    }

    /// <summary>The frame lets one tap through, to what is inside it, and nothing beside it.</summary>
    [Fact]
    public void TheFrameLeadsToOneButton()
    {
        UnlockManager.Instance.ProcessUnlock(UnlockKey.Unlock_CreatureInfo, true);
        Lessons.Begin(TutorialType.EquipRune);
        Lessons.Go(3);
        Loop.RunFrame();
        // This button lies outside the frame, so the tap must open nothing.
        Hand.Tap(World.FindAll<Button>().Find(static button => button.SceneObject.Name == "Menu_Options"));
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);

        // The tap lands on the frame's shape and has to do two things: press the button beneath it
        // and move the lesson from step 4 to step 5.
        Hand.Tap(Lessons.focus.imageShape);
        Assert.True(UIPopupManager.Instance.IsOpen<UICreatureInfoPopup>());
        Assert.Equal("EquipRune_Sequence_5", Now);
        Loop.Run(0.5f);
        var cell = TagManager.Find("Cell_Creature", User.Creature.startingCreatureGuid).TargetObject.RectTransform;
        // Two opposite corners inside the target mean that the whole cell is inside it.
        Assert.True(Lessons.focus.tutorialTarget.WorldRect.Contains(cell.WorldRect.Min) && Lessons.focus.tutorialTarget.WorldRect.Contains(cell.WorldRect.Max));
    }

    /// <summary>Whoever is taught late has many who are stronger than the first one.</summary>
    [Fact]
    public void TheFrameFindsACreatureFarDownTheList()
    {
        UnlockManager.Instance.ProcessUnlock(UnlockKey.Unlock_CreatureInfo, true);
        User.Creature.Add("Creature_10006", 60);
        // Everyone but the starting creature is raised to level 5, so the one the lesson points at
        // is no longer among the strongest.
        foreach (var creature in User.Creature.CachedCreatureDatas)
            if (creature.Guid != User.Creature.startingCreatureGuid) creature.Level.SetLevel(5);
        Lessons.Begin(TutorialType.EquipRune);
        Lessons.Go(3);
        // Each tap on the frame leads one step on, from Sequence_4 to 6. The half second before it
        // gives the frame time to settle on its new target.
        for (var i = 0; i < 2; i++)
        {
            Loop.Run(0.5f);
            Hand.Tap(Lessons.focus.imageShape);
        }
        Assert.Equal("EquipRune_Sequence_6", Now);
        Assert.Equal(User.Creature.startingCreatureGuid, UICreatureInfoPopup.SelectCreatureGuid);
    }

    /// <summary>
    /// The list holds the renderers in drawing order, so a smaller index means further below. The
    /// arrow must come before the menu button, or it would cover it.
    /// </summary>
    [Fact]
    public void AnArrowAtSomebodyInTheFieldLiesBelowTheMenu()
    {
        Lessons.Begin(TutorialType.TryTalk);
        Approach<NpcFieldActor>("FieldObject_010101");
        Assert.True(Lessons.indicator.indicator.ActiveInHierarchy);
        var drawn = new List<Renderer>();
        Picture.List(drawn);
        Assert.True(drawn.IndexOf(Lessons.indicator.indicator.InChildren<Image>()) < drawn.FindIndex(static part => part.SceneObject.Name == "Menu_Options"));
    }

    /// <summary>
    /// After 0.2 seconds only part of the line is visible. The first tap sets VisibleCharacters to
    /// int.MaxValue, which shows all of it, and stays on step 1. Only the second tap goes on to
    /// step 2.
    /// </summary>
    [Fact]
    public void TheFirstTapShowsTheWholeLineAndTheNextGoesOn()
    {
        Lessons.Begin(TutorialType.TryFieldBattle);
        Loop.Run(0.2f);
        Assert.InRange(Lessons.dialogue.textScript.VisibleCharacters, 1, 12);
        Hand.Tap(Lessons.dialogue.imageTouch);
        Assert.Equal(("TryFieldBattle_Sequence_1", int.MaxValue), (Now, Lessons.dialogue.textScript.VisibleCharacters));
        // Anywhere else will do, too.
        Hand.Tap(Lessons.block.Get<Image>());
        Assert.Equal("TryFieldBattle_Sequence_2", Now);
    }

    /// <summary>
    /// SetClear for another topic must not touch the one that is running. That End then completes
    /// TryFieldBattle2 shows that it was still the current one.
    /// </summary>
    [Fact]
    public void SkippingSomethingNewLeavesTheLessonGoing()
    {
        Lessons.Begin(TutorialType.TryFieldBattle2);
        Lessons.SetClear(TutorialType.Unlock_Dungeon);
        Assert.True(User.Tutorial.IsPlaying());
        Lessons.End();
        Assert.True(User.Tutorial.IsComplete(TutorialType.TryFieldBattle2));
    }

    /// <summary>Who is led to a popup may look around there first.</summary>
    [Fact]
    public void TheChainGoesOnWhenPopupsAreClosed()
    {
        User.Tutorial.TutorialSequenceId = (int)TutorialType.TryFieldBattle2;
        Lessons.Initialize();
        Lessons.Begin(TutorialType.Unlock_CreatureGrowth);
        UIPopupManager.Instance.OpenPopup<UIPromotionRegisterPopup>();
        // With a popup open the topic ends but the next one waits, so no step is current until
        // ClearPopup.
        Lessons.End();
        Assert.Equal("", Now);
        UIPopupManager.Instance.ClearPopup();
        Assert.Equal("UpgradeRune_Sequence_1", Now);
    }

    /// <summary>
    /// The sequence number lies behind the whole chain and nothing is in progress, so the first
    /// Initialize finds nothing to teach. After the unlock is recorded, the same call begins its
    /// topic.
    /// </summary>
    [Fact]
    public void WhoQuitDuringAnAnnouncementIsLedThereAtTheNextStart()
    {
        User.Tutorial.TutorialSequenceId = Lessons.LastSequenceStep + 1;
        User.Tutorial.TutorialInProgress = TutorialType.Unknown;
        Lessons.Initialize();
        Assert.Equal("", Now);
        User.Unlock.SetUnlock(UnlockKey.Unlock_CreatureGrowth, true);
        Lessons.Initialize();
        Assert.Equal("Unlock_CreatureGrowth_Condition_1", Now);
    }

    /// <summary>
    /// The number says that the chain is done, but one topic in it was never completed. Initialize
    /// has to go by the completed topics and return to the missing one.
    /// </summary>
    [Fact]
    public void WhatAnAnnouncementLeftOutIsTaughtAtTheNextStart()
    {
        for (var topic = TutorialType.TryTalk; (int)topic <= Lessons.LastSequenceStep; topic++)
            if (topic != TutorialType.TryFieldBattle2) User.Tutorial.Complete(topic);
        User.Tutorial.TutorialSequenceId = Lessons.LastSequenceStep + 1;
        Lessons.Initialize();
        Assert.Equal("TryFieldBattle2_Sequence_1", Now);
    }

    /// <summary>
    /// IState is named again so that calls through the interface reach these empty methods instead
    /// of those of BattleState. The state counts as a battle without starting one.
    /// </summary>
    class Fight() : BattleState(_ => null), IState
    {
        void IState.OnEnter() { }
        void IState.OnExit() { }
        void IState.OnUpdate(float deltaTime) { }
    }
}
