/*
 * Checks how tutorial steps are found by start condition and by topic, on a table of four rows
 * made in memory. The constructor sets up the columns and then initializes the table, before any
 * lookup.
 */
using KOL.Vantor.Table;

namespace Tests;

public class TutorialTableTests
{
    readonly TableTutorial table = new(
    [
        Step("A", TutorialType.TryTalk, TutorialStepType.Sequence),
        Step("B", TutorialType.TryFieldBattle, TutorialStepType.Sequence),
        Step("C", TutorialType.Dungeon, TutorialStepType.Condition, "OpenPopup", "UIDungeonPopup"),
        Step("D", TutorialType.Dungeon, TutorialStepType.Condition, "", "UIDungeonPopup"),
    ]);

    public TutorialTableTests()
    {
        table.InitColumnInfo(typeof(TableTutorial.TutorialCol));
        table.Initialize();
    }

    [Fact]
    public void TopicsStartOnTheirCondition()
    {
        Assert.Equal("C", table.GetData("OpenPopup", "UIDungeonPopup").Key);
        // Step D has just this pair of values, yet isn't found: a step without a condition can't
        // be started by one.
        Assert.Null(table.GetData("", "UIDungeonPopup"));
        Assert.Null(table.GetData("OpenPopup", "UIShopPopup"));
    }

    [Fact]
    public void OnlyTheFirstTopicsFollowEachOther()
    {
        // A and B are the Sequence steps, so the topic of B is the last. The Dungeon steps wait
        // for a condition and don't count.
        Assert.Equal((int)TutorialType.TryFieldBattle, table.GetLastSequenceStep());
        // A lookup by topic also finds D, which has no start condition.
        Assert.Equal(["C", "D"], table.GetDatas(TutorialType.Dungeon).Select(step => step.Key));
    }

    /// <summary>
    /// Condition and value default to empty, as for the Sequence steps A and B, which start without
    /// either.
    /// </summary>
    static TableTutorialData Step(string key, TutorialType topic, TutorialStepType type, string condition = "", string value = "") =>
        new() { Key = key, tutorialType = topic, tutorialStepType = type, startCondition = condition, startValue = value };
}
