using KOL.Vantor.Table;

namespace Tests;

/// <summary>Nobody gets stuck in a lesson, and nothing that was played is lost, whatever a player does instead of listening.</summary>
public class LessonsTests : WorldTests
{
    static readonly TutorialType[] all = [.. Enumerable.Range(0, 6).Select(static topic => (TutorialType)topic), TutorialType.Unlock_CreatureGrowth, TutorialType.CreatureGrowthLevel, TutorialType.Unlock_Dungeon, TutorialType.Dungeon];

    static bool IsTaught => Array.TrueForAll(all, User.Tutorial.IsComplete);

    public static IEnumerable<TheoryDataRow<string, int>> Players => Table.StartingCreature.Values.SelectMany(static start => new[] { 1, 40 }.Select(reaction => new TheoryDataRow<string, int>(start.player, reaction)));

    [Theory, MemberData(nameof(Players))]
    public void ARobotIsTaughtAllOfThem(string creature, int reaction)
    {
        NewGame.Start(creature, 1, hasLessons: true);
        using var robot = new Robot(1) { Reaction = reaction };
        var covered = new HashSet<string>();
        robot.PlayUntil(() =>
        {
            if (CoversItsTarget(TutorialManager.Instance)) covered.Add(TutorialManager.Instance.TableTutorialData.Key);
            return IsTaught;
        });
        Assert.Contains(User.Creature.CachedCreatureDatas, static owned => owned.equipArtifacts.Count > 0);
        Assert.Empty(covered);
    }

    /// <summary>A corner doesn't matter.</summary>
    static bool CoversItsTarget(TutorialManager lesson)
    {
        if (lesson == null || !lesson.dialogue.SceneObject.ActiveInHierarchy || !lesson.focus.HasTarget) return false;
        var (words, target) = (lesson.dialogue.imageTouch.SceneObject.RectTransform.WorldRect, lesson.focus.tutorialTarget.WorldRect);
        if (!words.Overlaps(target)) return false;
        var hidden = words.Intersect(target);
        return hidden.Width * hidden.Height > 0.1f * target.Width * target.Height;
    }

    /// <summary>It does what it likes, as long as anything else can be touched, and closes popups under the lesson.</summary>
    [Fact]
    public void WhoIgnoresThemGetsOn()
    {
        NewGame.Start(CreatureKey.Creature_10006, 1, hasLessons: true);
        using var robot = new Robot(1) { IgnoresLessons = true };
        robot.PlayUntil(static () => User.Stage.FieldLevel > 2 && !DataManager.IsLockSaveData);
        NewGame.ComeBack(IsOnTheField);
        Assert.Equal(3, User.Stage.FieldLevel);
    }

    /// <summary>The program ends at each step once. What was won before is still there, and the first topics go on until all are done.</summary>
    [Fact]
    public void WhoQuitsAtEveryStepGetsThereToo()
    {
        NewGame.Start(CreatureKey.Creature_10002, 1, hasLessons: true);
        using var robot = new Robot(1);
        var left = new HashSet<string>();
        while (!IsDone())
        {
            robot.PlayUntil(() => IsDone() || TutorialManager.Instance.TableTutorialData is { } step && !left.Contains(step.Key));
            if (TutorialManager.Instance.TableTutorialData is not { } now || !left.Add(now.Key)) continue;
            var won = Won;
            NewGame.ComeBack(IsOnTheField);
            Assert.True(won <= Won, $"{won} matches were won before the end in {now.Key}, and {Won} are left.");
        }
    }

    static bool IsDone() => User.Tutorial.TutorialSequenceId > (int)TutorialType.TryFieldClear && User.Stage.FieldLevel > 2;

    static bool IsOnTheField() => GameManager.Instance?.GetState<FieldState>() is not null;

    static int Won => User.Field.FieldStageDatas.Values.Count(static stage => stage.IsClear());
}
