using KOL.Vantor.Table;

namespace Tests;

/// <summary>How we know that nobody gets stuck in the first fields. ROBOT_SEEDS=20 ./test FirstFields plays them more often, ROBOT_FIELDS=4 stops after the fourth, ROBOT_FROM=30 ROBOT_FIELDS=34 begins with the thirtieth.</summary>
public class FirstFieldsTests : WorldTests
{
    /// <summary>Behind them one needs evenings in the dungeons, which the robot doesn't have.</summary>
    const int WithoutDungeons = 9;

    static int Fields => Setting("ROBOT_FIELDS", WithoutDungeons);

    static int From => Setting("ROBOT_FROM", 1);

    static int Seeds => Setting("ROBOT_SEEDS", 1);

    /// <summary>Each first creature with seeds of its own.</summary>
    public static IEnumerable<TheoryDataRow<string, int>> Starts => Table.StartingCreature.Values.SelectMany((start, i) => Enumerable.Range(0, Seeds).Select(seed => new TheoryDataRow<string, int>(start.player, seed * 3 + i)));

    [Theory, MemberData(nameof(Starts))]
    public void ARobotPlaysThem(string creature, int seed)
    {
        if (Fields > WithoutDungeons) SoftenTheOthers();
        if (From == 1) NewGame.Begin(seed);
        else BeginLater(creature, seed);
        using var robot = new Robot(seed) { FirstCreature = creature };
        robot.PlayUntil(static () => User.Stage.FieldLevel > Fields || User.Stage.IsLastField() && User.Field.IsFillComplete());
    }

    static void BeginLater(string creature, int seed)
    {
        NewGame.Start(creature, seed);
        User.Stage.SetCurrentFieldLevel(From);
        User.Field.ClearField();
        GameManager.Instance.Transition(new FieldState(From));
    }

    static void SoftenTheOthers()
    {
        foreach (var stage in Table.FieldStage.Values.Where(static stage => stage.campaignLevel > WithoutDungeons))
            foreach (var share in new[] { nameof(TableEnemyStatFieldData.hpMul), nameof(TableEnemyStatFieldData.atkMul) })
                typeof(TableEnemyStatFieldData).GetProperty(share)!.SetValue(stage.TableEnemyStatFieldData, From == 1 ? -0.9f : -0.9999f);
    }

    static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out var number) ? number : usual;
}
