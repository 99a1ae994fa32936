/*
 * Checks the conditions that decide whether a reported task counts for a quest. A condition is
 * written as type, operator and value; the validator takes what the type asks for from the task
 * and compares it. If the task lacks it, the condition fails whatever the operator. Comparisons of
 * floats allow a tolerance of 0.001: with a limit of 0, a value of -0.001 still passes
 * GreaterEqual and no longer passes Less.
 */
namespace Tests;

public class TaskConditionTests : PlayerTests
{
    static readonly TaskConditionValidator validator = new();

    /// <summary>
    /// The creature isn't added to the player's collection; a condition sees it only through the
    /// task.
    /// </summary>
    static CreatureData Creature(int level = 1, int rank = 1)
    {
        var creature = new CreatureData("Creature_10006");
        creature.Start();
        creature.RankUp.SetLevel(rank);
        creature.Level.SetLevel(level);
        return creature;
    }

    static readonly ArtifactData stone = Logic.Artifact.CreateArtifact(ArtifactPartType.Hexagon, ArtifactSetType.ATK, TribeType.None, Rarity.Rare, 3, 2);

    /// <summary>
    /// The level is the one reached after the gain: Gain(12, 4) rose from 8 to 12.
    /// </summary>
    static TaskData Gain(int level, int gained) => TaskData.Create(TaskType.CreatureLvUp, gained).InsertCreatureData(Creature(level));
    static TaskData Stone => TaskData.Create(TaskType.ArtifactGet, 1).InsertArtifactData(stone);
    static TaskData Item(string key) => TaskData.Create(TaskType.SpendCurrency, 1).InsertItemKey(key);

    /// <summary>
    /// GreaterEqual on a creature's level asks whether this gain crossed the limit. From 8 to 12
    /// crosses 10, from 10 to 11 started there already, and 7 is below it. Any matches a member of
    /// a group such as RuneStone, where Equal wants the exact part. Names of values may differ in
    /// case, as hexagon does. Unknown items and unreadable dates give false instead of an
    /// exception. The lambdas put off building a task until the test runs.
    /// </summary>
    public static TheoryData<string, Func<TaskData>, bool> Cases { get; } = new()
    {
        { "CreatureLv GreaterEqual 10", () => Gain(12, 4), true },
        { "CreatureLv GreaterEqual 10", () => Gain(11, 1), false },
        { "CreatureLv GreaterEqual 10", () => Gain(7, 2), false },
        { "CreatureLv ModuloEqual 5", () => Gain(5, 1), true },
        { "CreatureLv ModuloEqual 5", () => Gain(15, 1), false },
        { "CreatureRank Max 0", () => Gain(5, 1), false },
        { "CreatureRole Equal attack", () => Gain(5, 1), true },
        { "AttackDamage GreaterEqual 1", () => Gain(5, 1), true },
        { "AttackDamage Less 1", () => Stone, false },
        { "ArtifactPartType Any RuneStone", () => Stone, true },
        { "ArtifactPartType Equal RuneStone", () => Stone, false },
        { "ArtifactPartType Equal hexagon", () => Stone, true },
        { "ArtifactPartType Equal Square", () => Stone, false },
        { "ArtifactRarity GreaterEqual Uncommon", () => Stone, true },
        { "ArtifactRarity Greater Rare", () => Stone, false },
        { "ArtifactMainOption Equal Option_2001", () => Stone, false },
        { "ItemType Equal currency", () => Item("Item_Gold"), true },
        { "ItemType Greater Currency", () => Item("Item_Gold"), false },
        { "CurrencyType Equal Exp", () => Item("Item_ExpDrink_000"), true },
        { "CurrencyType Equal Exp", () => Item("Item_Gold"), false },
        { "CurrencyType Equal Exp", () => Item("no such item"), false },
        { "Balance GreaterEqual 0", () => Item("no such item"), false },
        { "FieldLevel GreaterEqual 3", () => TaskData.Create(TaskType.FieldClear).InsertFiledLv(4), true },
        { "FieldLevel GreaterEqual 3", () => TaskData.Create(TaskType.FieldClear).InsertFiledLv(3), false },
        { "OnDateTime GreaterEqual #2026-08-31 08:00#", () => TaskData.Create(TaskType.OnTime).InsertDateTime(Monday), true },
        { "OnDateTime GreaterEqual tomorrow", () => TaskData.Create(TaskType.OnTime).InsertDateTime(Monday), false },
        { "SessionTime Equal 5", () => Stone, true },
    };

    /// <summary>
    /// Delegates can't be serialized for test discovery, so the cases are listed when the test
    /// runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void ATaskIsWhatTheConditionWants(string condition, Func<TaskData> task, bool holds)
    {
        // At most three pieces, so a value with a space in it, like the date with its time, stays
        // whole.
        var words = condition.Split(' ', 3);
        // Enum.Parse respects case here, so type and operator must be spelled exactly; the value
        // goes to the validator as text.
        var info = new TaskConditionInfo(Enum.Parse<TaskConditionType>(words[0]), Enum.Parse<TaskConditionOperatorType>(words[1]), words[2]);
        Assert.Equal(holds, validator.ValidateCondition(info, task()));
    }

    /// <summary>Whoever is off by just the tolerance still has it.</summary>
    [Theory]
    [InlineData(-0.001f, TaskConditionOperatorType.GreaterEqual, true)]
    [InlineData(-0.001f, TaskConditionOperatorType.Less, false)]
    [InlineData(0.001f, TaskConditionOperatorType.LessEqual, true)]
    [InlineData(0.001f, TaskConditionOperatorType.Greater, false)]
    public void NumbersMayBeALittleOff(float actual, TaskConditionOperatorType order, bool holds) =>
        Assert.Equal(holds, new FloatConditionProcessor(_ => actual).Validate("0", order, default));
}
