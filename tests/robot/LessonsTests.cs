using KOL.Vantor.Table;

namespace Tests;

/// <summary>Nobody gets stuck in a lesson.</summary>
public class LessonsTests : WorldTests
{
    public static IEnumerable<TheoryDataRow<string, int>> Players => Table.StartingCreature.Values.SelectMany(static start => new[] { 1, 40 }.Select(reaction => new TheoryDataRow<string, int>(start.player, reaction)));

    [Theory, MemberData(nameof(Players))]
    public void ARobotIsTaughtAllOfThem(string creature, int reaction)
    {
        NewGame.Start(creature, 1, hasLessons: true);
        using var robot = new Robot(1) { Reaction = reaction };
        robot.PlayUntil(static () => User.Tutorial.IsComplete(TutorialType.Dungeon));
    }
}
