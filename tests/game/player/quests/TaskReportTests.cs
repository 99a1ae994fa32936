/*
 * Checks which tasks TaskManager sends out for each of its report methods. An Ear is added to the
 * manager's handlers, writes every task it is given as a short text, and the tests compare those
 * texts in order. One action can lead to several tasks, and some lead to none. The handler list
 * belongs to the shared TaskManager instance, so the Ear has to be taken out after each test.
 */
namespace Tests;

public sealed class TaskReportTests : PlayerTests
{
    /// <summary>
    /// xUnit makes a new instance for each case, so every case starts with an empty list.
    /// </summary>
    readonly Ear ear = new();

    public TaskReportTests() => TaskManager.Instance.Handlers.Add(ear);

    public override void Dispose()
    {
        // Left in the list, this Ear would go on receiving the reports of later tests.
        TaskManager.Instance.Handlers.Remove(ear);
        base.Dispose();
    }

    /// <summary>
    /// Belongs to no player; the texts merely say whether a creature came with the task, not which
    /// one.
    /// </summary>
    static readonly CreatureData creature = new("Creature_10006");
    static readonly ArtifactData artifact = Logic.Artifact.CreateArtifact(ArtifactPartType.Oval, ArtifactSetType.HP, TribeType.None);

    /// <summary>
    /// A text reads type, value, then creature, artifact, item key and dungeon key where present.
    /// The flag of ReportArtifactEquip adds the two set tasks and a second CreatureStat. A source
    /// is passed on as the dungeon key if it names a dungeon stage, so Mail leaves it out. Gold
    /// received, unknown items and spent creature items lead to no task at all.
    /// </summary>
    public static TheoryData<string, Action<TaskManager>> Reports { get; } = new()
    {
        { "CreatureLvUp 3 creature, CreatureStat 1", tasks => tasks.ReportCreatureLvUp(creature, 3) },
        { "ArtifactEquip 1 artifact, CreatureEquip 1 creature artifact, CreatureStat 1, ArtifactSetEquip 1 artifact, CreatureSetEquip 1 creature artifact, CreatureStat 1", tasks => tasks.ReportArtifactEquip(artifact, creature, true) },
        { "ArtifactEquip 1 artifact, CreatureEquip 1 creature artifact, CreatureStat 1", tasks => tasks.ReportArtifactEquip(artifact, creature, false) },
        { "ArtifactLvUp 1 artifact", tasks => tasks.ReportArtifactLvUp(artifact, 1) },
        { "ArtifactGet 1 artifact", tasks => tasks.ReportArtifactGet(artifact, "Shop") },
        { "CreatureCapture 1 creature, CreatureGet 1 creature", tasks => tasks.ReportCreatureCapture("Creature_10006") },
        { "CrystalGet 2 Item_Crystal_Lo_000 DungeonStage_0101", tasks => tasks.ReportItemGet("Item_Crystal_Lo_000", "DungeonStage_0101", 2) },
        { "CrystalGet 2 Item_Crystal_Lo_000", tasks => tasks.ReportItemGet("Item_Crystal_Lo_000", "Mail", 2) },
        { "", tasks => tasks.ReportItemGet("Item_Gold", "DungeonStage_0101", 2) },
        { "", tasks => tasks.ReportItemGet("no such item", "", 2) },
        { "SpendEnergy 5, SpendCurrency 5 Item_Energy", tasks => tasks.ReportSpendItem("Item_Energy", "Currency_Energy", 5) },
        { "ExpDrinkUse 5 Item_ExpDrink_000, SpendCurrency 5 Item_ExpDrink_000", tasks => tasks.ReportSpendItem("Item_ExpDrink_000", "Currency_ExpDrink_000", 5) },
        { "SpendCurrency 5 Item_Gold", tasks => tasks.ReportSpendItem("Item_Gold", "Currency_Gold", 5) },
        { "", tasks => tasks.ReportSpendItem("Item_Creature_10006", "", 1) },
    };

    [Theory]
    [MemberData(nameof(Reports), DisableDiscoveryEnumeration = true)]
    public void ReportsSayWhatHappened(string expected, Action<TaskManager> report)
    {
        report(TaskManager.Instance);
        Assert.Equal(expected, string.Join(", ", ear.Heard));
    }

    [Fact]
    public void UpgradesOfWhatIsWornConcernTheWearer()
    {
        var wearer = User.Creature.Add("Creature_10006");
        var worn = Logic.Artifact.CreateRandomArtifact();
        // The artifact's own record of its wearer is enough for the upgrade to find the creature;
        // the creature's side isn't set here.
        worn.Equip(wearer.Guid);
        worn.Upgrade();
        // Neither adding the creature nor putting the artifact on shows up, so the three tasks
        // come from the upgrade alone.
        Assert.Equal(["ArtifactLvUp 1 artifact", "CreatureEquip 1 creature artifact", "CreatureStat 1"], ear.Heard);
    }

    /// <summary>Writes down what it hears the first time.</summary>
    sealed class Ear : BaseTaskManager
    {
        public List<string> Heard { get; } = [];

        public override void Report(TaskData task, CountingType countingType)
        {
            // Static reports are skipped, so the expected texts cover the tasks sent with the
            // other counting types.
            if (countingType == CountingType.Static) return;
            object[] parts = [task.TaskType, task.value, task.creatureData is null ? "" : "creature", task.artifactData is null ? "" : "artifact", task.itemKey, task.dungeonKey];
            // The pattern drops null as well as empty parts, so a missing creature or key leaves
            // no double space. The value is a number and is always written.
            Heard.Add(string.Join(" ", parts.Where(part => part?.ToString() is { Length: > 0 })));
        }

        /// <summary>
        /// Does nothing, so listening moves no quest forward.
        /// </summary>
        public override void Accept(ITaskUserData userTaskData, TaskData taskData) { }
        public override bool ValidateTask(ITaskUserData userTaskData, TaskData taskData) => true;
    }
}
