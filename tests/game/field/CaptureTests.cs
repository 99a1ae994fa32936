/*
 * Plays through catching a creature in the capture popup: throwing, missing, paying for another
 * try, leaving, and coming back after the game was ended. The tests press the popup's buttons and
 * run the loop long enough for its animations. Whether a throw succeeds depends on UtilRandom, so
 * the seed is set before the outcome is drawn: seed 1 for a catch, SeedForMiss for a miss. Results
 * are read from User, and ComeBack restarts the game to show what was saved.
 */
namespace Tests;

public class CaptureTests : FieldWorld
{
    const string Truffo = "Creature_10034", Nimbulong = "Creature_10041";

    /// <summary>Nobody else draws lots meanwhile.</summary>
    public CaptureTests() => GameManager.Instance.Transition(null);

    /// <summary>
    /// Opens the popup for a creature met without a battle, and lets it finish appearing before a
    /// test presses its buttons.
    /// </summary>
    static UICapturePopup Open(string creature)
    {
        var popup = UIPopupManager.Instance.OpenPopup<UICapturePopup>(new UICapturePopupParam(creature, IsAfterBattle: false));
        Loop.Run(1.2f);
        return popup;
    }

    static int Count(string creature) => User.Creature.CachedCreatureDatas.Count(owned => owned.Key == creature);

    /// <summary>
    /// Both limits belong to the higher word. NaN fails each comparison and so ends up as Low.
    /// </summary>
    [Theory]
    [InlineData(0.7f, LocalizeKeyNames.High)]
    [InlineData(0.4f, LocalizeKeyNames.Middle)]
    [InlineData(0.39f, LocalizeKeyNames.Low)]
    [InlineData(float.NaN, LocalizeKeyNames.Low)]
    public void ARateHasAWord(float rate, string word) => Assert.Equal(word, CaptureRateData.Create(rate).localize);

    static class LocalizeKeyNames
    {
        public const string High = "Localize_CaptureRate_Hi", Middle = "Localize_CaptureRate_Mid", Low = "Localize_CaptureRate_Lo";
    }

    /// <summary>However often and however fast the button is pressed.</summary>
    [Fact]
    public void OneThrowCatchesOneCreature()
    {
        UtilRandom.Seed = 1;
        var popup = Open(Truffo);
        Press("Throw");
        // The stop click is called directly, once in the same frame as the throw and once while it
        // is under way. Neither may count as another attempt.
        popup.OnStopClick();
        Loop.Run(0.5f);
        popup.OnStopClick();
        // The creature is already owned here, long before the popup closes.
        Assert.Equal((1, 1), (popup.Attempt, Count(Truffo)));
        Loop.Run(8);
        // A destroyed object compares equal to null although the variable still refers to it, so
        // Assert.Null wouldn't do.
        Assert.True(popup == null);
        Assert.Equal(1, Count(Truffo));
    }

    /// <summary>Nobody hears that it went to the mail before they see that it is caught.</summary>
    [Fact]
    public void WithoutABedItWaitsInTheMail()
    {
        while (!CreatureUtility.HasMaxCreature(0)) User.Creature.Add(Nimbulong);
        // The beds are full of another kind by now, so the count of Truffo stays 0 unless it
        // wrongly gets a bed.
        UtilRandom.Seed = 1;
        var popup = Open(Truffo);
        Press("Throw");
        Loop.Run(0.5f);
        Assert.Single(User.Mail.GetMailDatas());
        // The mail is there half a second after the throw, while its message waits until the popup
        // is gone.
        Assert.Empty(World.FindAll<UIToastMessage>());
        while (popup != null) Loop.Run(0.1f);
        Assert.Single(World.FindAll<UIToastMessage>());
        Assert.Equal(0, Count(Truffo));
    }

    /// <summary>Misses until the player has had enough; what was paid for stays, and the creature goes.</summary>
    [Fact]
    public void EachFurtherTryCostsMoreAndStartsHigher()
    {
        // Enough gems to pay for both further tries.
        User.Currency.Gem.Set(1000);
        var popup = OpenAndMiss();
        for (var attempt = 1; attempt <= 2; attempt++)
        {
            var (gems, rate) = ((int)User.Currency.Gem, popup.TotalSuccessRate);
            // The next try has the stacked rate plus one more base rate. The seed must be set
            // before Continue, so that the draw for that try comes from it.
            SeedForMiss(rate + popup.BaseSuccessRate);
            Press("Continue");
            // The first further try costs the entry at index 0, the second the one at index 1.
            Assert.Equal(Table.Define.FIELD_CAPTURE_SWING_COST[attempt - 1], gems - User.Currency.Gem);
            Assert.Equal(rate + popup.BaseSuccessRate, popup.AnimationStartRate, 4);
            Loop.Run(0.5f);
            Press("Throw");
            Loop.Run(7);
        }
        Press("GiveUp");
        Loop.Run(3);
        Assert.True(popup == null);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);
        Assert.Equal(0, Count(Nimbulong));
    }

    [Fact]
    public void WhoeverLeavesIsAsked()
    {
        var popup = Open(Nimbulong);
        // Escape alone must not close the popup. Leaving takes the button and then the
        // confirmation.
        Input.PressKey(Key.Escape);
        Loop.Run(0.3f);
        Assert.True(popup != null);
        Press("Leave");
        Loop.Run(0.3f);
        Assert.True(UIPopupManager.Instance.IsOpen<UICommonPopup>());
        Press("MainButton");
        Loop.Run(0.3f);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);
    }

    /// <summary>Neither the creature nor what was paid for it is lost, and no throw comes back.</summary>
    [Fact]
    public void ACatchOutlivesTheGame()
    {
        User.Currency.Gem.Set(1000);
        OpenAndMiss();
        Press("Continue");
        // Noted after paying, so the values after the restart can be compared with them.
        var (rate, gems) = (UIPopupManager.Instance.GetPopup<UICapturePopup>().StackedRate, (int)User.Currency.Gem);
        var popup = ComeBack();
        Assert.Equal((Nimbulong, 1, rate), (popup.Param.CreatureKey, popup.Attempt, popup.StackedRate));

        SeedForMiss(rate + popup.BaseSuccessRate);
        // The popup that came back has had its outcome settled without this seed, so it is drawn
        // again to make sure of the miss.
        popup.RefreshSuccess();
        Press("Throw");
        Loop.Run(0.5f);
        // The game ends while the net is flying. Afterwards the miss stands: a stop click does
        // nothing more, and the player can give up.
        popup = ComeBack();
        popup.OnStopClick();
        Loop.Run(2);
        Press("GiveUp");
        Loop.Run(3);
        NewGame.ComeBack(NewGame.IsInTheField);
        Loop.Run(1);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);
        // The gems match the amount after the one payment, so the restarts neither charged again
        // nor paid back.
        Assert.Equal((0, gems), (Count(Nimbulong), (int)User.Currency.Gem));
    }

    [Fact]
    public void WhatWasCaughtIsCaughtOnce()
    {
        UtilRandom.Seed = 1;
        Open(Truffo);
        Press("Throw");
        // No frame runs between the throw and the restart, so the catch must have been saved by
        // the press itself.
        NewGame.ComeBack(NewGame.IsInTheField);
        Loop.Run(1);
        Assert.Equal((false, 1), (UIPopupManager.Instance.IsAnyPopupOpening, Count(Truffo)));
    }

    /// <summary>The game is ended by force while the net flies.</summary>
    [Fact]
    public void TheSaveWithTheCreatureKnowsOfTheCatch()
    {
        // Both helpers look the data up anew on each call, because Initialize loads the save and
        // older references might not show it.
        static CreatureIndexMissionData Catches() => User.CreatureIndex.GetCreatureIndexData(Truffo).MissionDatas.First(static mission => mission.Type == IndexMissionType.Capture);
        static int Throws() => User.Quest.GetAllQuestDatas().Where(static quest => quest.TableQuestData.taskType == TaskType.CreatureCapture).Sum(static quest => quest.Current);
        UtilRandom.Seed = 1;
        Open(Truffo);
        Press("Throw");
        // Taken after the throw and before loading, so the comparison shows whether the quests
        // were saved along with the creature.
        var throws = Throws();
        DataManager.Instance.Initialize();
        Assert.Equal((1, 1, throws), (Count(Truffo), Catches().Current, Throws()));
        // Without this, a throw that no quest counted would pass as 0 equal to 0.
        Assert.NotEqual(0, throws);
    }

    /// <summary>The game ended on the victory screen, and then once more during the talk.</summary>
    [Fact]
    public void WhoeverWasBeatenCanBeCaughtOnce()
    {
        // With the lessons completed, no tutorial gets in the way of the talk.
        foreach (var lesson in Enum.GetValues<TutorialType>()) User.Tutorial.Complete(lesson);
        FollowUp.Begin(User.Field.AddFieldObjectData("FieldObject_020203"));
        // The talk comes before the capture, so no capture popup is open yet. The second restart
        // shows that the first one didn't use up what follows the battle.
        Assert.Null(ComeBack());
        Assert.Null(ComeBack());
        // Clicks through the talk until its popup is gone, since the number of pages isn't fixed
        // here.
        while (UIPopupManager.Instance.GetPopup<UIDialoguePopup>() is { } talk)
        {
            talk.OnClick();
            Loop.Run(0.1f);
        }
        Assert.True(ComeBack().Param.IsAfterBattle);
        Press("Leave");
        Loop.Run(0.3f);
        Press("MainButton");
        // Leaving was confirmed, so another restart doesn't offer the creature again.
        Assert.Null(ComeBack());
    }

    /// <summary>
    /// Restarts the game in the field and gives a saved popup time to open. Returns null if there
    /// is no capture to go on with, which some tests expect.
    /// </summary>
    static UICapturePopup ComeBack()
    {
        NewGame.ComeBack(NewGame.IsInTheField);
        Loop.Run(1.8f);
        return UIPopupManager.Instance.GetPopup<UICapturePopup>();
    }

    /// <summary>
    /// Leaves the popup after one failed throw, with Continue and GiveUp on offer. The seed is set
    /// before opening, because the outcome may be drawn from then on.
    /// </summary>
    static UICapturePopup OpenAndMiss()
    {
        SeedForMiss(0.15f);
        var popup = Open(Nimbulong);
        Press("Throw");
        Loop.Run(7);
        return popup;
    }

    /// <summary>The next throw misses, whatever the net.</summary>
    static void SeedForMiss(float rate) => UtilRandom.Seed = Enumerable.Range(1, 1000).First(seed =>
    {
        // Tries each seed the way the popup will use it: the first number goes elsewhere and the
        // second decides. The margin of 0.15 keeps it a miss at a somewhat better rate. The
        // assignment outside then seeds again with the number found, which repeats those draws; if
        // none of the thousand fits, First throws.
        UtilRandom.Seed = seed;
        _ = UtilRandom.Value;
        return !UtilRandom.Exam(rate + 0.15);
    });
}
