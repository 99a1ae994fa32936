/*
 * Plays campaign battles against one opponent from the field and checks what they leave behind:
 * progress, dialogue, statistics and the state of the creatures. The constructor starts a game
 * with a fixed seed; each test then enters the battle through NewGame.Fight and either ends it,
 * through End, the pause menu or the death of a unit, or looks at the units while it runs. Popups
 * and scenes take frames to appear, so actions alternate with waits, and Popup joins the wait to
 * the lookup. User, GameManager, UnitManager and UIPopupManager are shared by the helpers and the
 * tests, so nothing is handed over between them.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>Matches as they are fought from the field.</summary>
public class ModeCampaignTests : WorldTests
{
    const string Baker = "FieldObject_010102";

    public ModeCampaignTests()
    {
        NewGame.Start(CreatureKey.Creature_10002, seed: 1);
        // The first test counts from this 2: a defeat leaves it there, and the win after it makes
        // it 3.
        User.Field.FieldProgress = 2;
    }

    public override void Dispose()
    {
        // Leaves the current game state first, while the world that the base class takes down
        // still exists.
        GameManager.Instance.Transition(null);
        base.Dispose();
    }

    static T Popup<T>() where T : BaseUIPopup
    {
        // The condition is asked again until the popup is open. The half second after it lets the
        // popup settle before a caller clicks on it.
        NewGame.WaitFor(UIPopupManager.Instance.IsOpen<T>);
        Loop.Run(0.5f);
        return UIPopupManager.Instance.GetPopup<T>();
    }

    /// <summary>
    /// Takes the side that loses, so End(Team.Player2) is a win for the player. The battle runs for
    /// half a second before it is decided.
    /// </summary>
    static void End(Team loser)
    {
        Loop.Run(0.5f);
        GameMode.Current.Defeat(loser);
    }

    /// <summary>The field is built anew in between, and whoever was the opponent's pooled figure may be somebody else.</summary>
    [Fact]
    public void AWinAfterASecondTryCountsForTheSamePerson()
    {
        NewGame.Fight(Baker);
        End(Team.Player1);
        Popup<UIBattleResultPopup>().OnClickEditTeam();
        Popup<UIBattleStartPopup>().OnBattleStarted();
        var formation = Popup<UIBattleFormationPopup>();
        // The formation popup is already there while the field is still being built. Starting
        // before the field state is back would not test the rebuilt opponent.
        NewGame.WaitFor(static () => GameManager.Instance.GetState<FieldState>() is not null);
        Assert.Equal(2, User.Field.FieldProgress);
        formation.OnStartClick();
        NewGame.WaitFor(static () => GameMode.InProgress);
        End(Team.Player2);
        Popup<UIBattleResultPopup>().OnClickClose();
        Assert.Equal(3, User.Field.FieldProgress);
        Assert.True(User.Field.IsCleared("FieldStage_010101"));
        // One key after a defeat and a win together: the second try neither loses the reward nor
        // doubles it.
        Assert.Equal(1, User.Currency.FieldKey);
    }

    /// <summary>The game may end on the victory screen, or in the middle of what somebody says.</summary>
    [Fact]
    public void WhoeverWasBeatenIsHeardInTheEnd()
    {
        NewGame.Fight(Baker);
        End(Team.Player2);
        Popup<UIBattleResultPopup>();
        // The first round comes back from the victory screen, the second from the middle of the
        // dialogue that the first round left open. Both have to lead to the same dialogue.
        for (var times = 0; times < 2; times++)
        {
            NewGame.ComeBack(NewGame.IsInTheField);
            Assert.Equal(Table.FieldObject.GetData(Baker).postDialogue, Popup<UIDialoguePopup>().Param.DialogueGroupId);
        }
        while (Popup<UIDialoguePopup>() is { IsClosing: false } talk) talk.OnClick();
        // Only a talk that was clicked through to its end counts as heard, so coming back once
        // more must open nothing.
        Loop.Run(1);
        NewGame.ComeBack(NewGame.IsInTheField);
        Loop.Run(1);
        Assert.False(UIPopupManager.Instance.IsAnyPopupOpening);
    }

    /// <summary>The pause goes a moment after the battle has ended.</summary>
    [Fact]
    public void WhoeverGivesUpSeesTheBattleGoOn()
    {
        NewGame.Fight(Baker);
        var pause = UIPopupManager.Instance.OpenPopup<UIBattlePausePopup>();
        pause.OnEndBattleClick();
        Popup<UICommonPopup>().OnConfirmClick();
        NewGame.WaitFor(() => !pause.IsActive);
        // Looks at the time scale in each frame until the result appears. If the pause left it at
        // 0 after closing, the first check would fail.
        for (; !UIPopupManager.Instance.IsOpen<UIBattleResultPopup>(); Loop.RunFrame()) Assert.NotEqual(0, Time.Scale);
    }

    /// <summary>Both sides, also those who fell.</summary>
    [Fact]
    public void TheResultTellsWhoDidHowMuch()
    {
        NewGame.Fight(Baker);
        var mine = UnitManager.Instance.FindUnits(Team.Player1)[0];
        var theirs = UnitManager.Instance.FindUnits(Team.Player2)[0];
        // Now and then a hit is evaded.
        while (theirs.TakeDamage(mine, 50, new DamageInfo(), "") == 0) { }
        // Ends the battle without another hit, so the damage compared below comes from the hits in
        // the loop above.
        theirs.ImmediatelyDead();
        Popup<UIBattleResultPopup>().OnClickDetails();
        var sides = Popup<UIGameStatPopup>().uiElements;
        Assert.Equal([mine.Guid, theirs.Guid], sides.Select(static side => side.uiElements[0].Data.UnitInfo.guid));
        Assert.Equal(sides[0].uiElements[0].Data.totalDamageGiven, sides[1].uiElements[0].Data.totalDamageReceived);
        Assert.True(sides[0].uiElements[0].damage.imageFill.FillAmount > 0);
        // Only one opponent fought, so the second row on that side has to be hidden.
        Assert.False(sides[1].uiElements[1].SceneObject.Active);
    }

    [Fact]
    public void WhoeverIsCalledHasGrownAsFarAsTheCaller()
    {
        NewGame.Fight(Baker);
        var caller = UnitManager.Instance.FindUnits(Team.Player2)[0];
        // Starts the effect directly, with the caller in all three roles, so that the test needn't
        // wait until the creature uses a skill.
        new SummonEffect(caller.SkillSystem.Skills.Values.First()[0], Table.SkillEffect.GetData("SkillEffect_2000221")).Start(caller, caller, caller, 0);
        var helpers = UnitManager.Instance.FindUnits(Team.Player2).Where(unit => unit != caller).ToList();
        Assert.Equal(2, helpers.Count);
        Assert.All(helpers, helper => Assert.Equal((caller.Info.level, caller.Info.rank), (helper.Info.level, helper.Info.rank)));
        // Helpers arrive alive but weakened: at least 1 health, and at most 60 percent of what a
        // generated dummy with the same key has.
        Assert.All(helpers, static helper => Assert.InRange(helper.healthPoint, 1, CreatureUtility.GetFinalStat(CreatureUtility.GenerateDummy(helper.Key), StatType.HealthPoint) * 0.6f));
        Assert.Equal(2, helpers.Select(static helper => helper.Guid).Distinct().Count());
    }

    /// <summary>Without automatic play a creature keeps its special move until it is touched.</summary>
    [Fact]
    public void ATouchCastsTheSkill()
    {
        NewGame.Fight(Baker);
        var mine = UnitManager.Instance.FindUnits(Team.Player1)[0];
        var cast = 0;
        // Counts active skills only, since other kinds may be used without a touch and would spoil
        // the count.
        mine.SkillSystem.OnSkillUsed += skill => cast += skill.SkillType == SkillType.Active ? 1 : 0;
        var element = World.FindAll<UIBattleCreatureElement>().Find(found => found.Creature == mine);
        Hand.Tap(element);
        Assert.Equal(0, cast);
        // A full bar alone must not cast. The second that follows gives the creature time to do
        // so, and only the tap after it may raise the count to 1.
        mine.SetEnergyRate(mine, 1);
        Loop.Run(1);
        Assert.Equal(0, cast);
        Hand.Tap(element);
        Loop.Run(0.2f);
        Assert.Equal(1, cast);
    }
}
