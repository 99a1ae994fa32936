namespace Tests;

/// <summary>Fights between any creatures of the tables, with all that their skills do and buffs out of nowhere.</summary>
public class RandomFightTests : WorldTests
{
    const float Longest = 600;
    /// <summary>By then all that the fight has thrown has landed, and all words have been said.</summary>
    const float Settles = 15;

    /// <summary>FIGHTS=1000 ./test RandomFight runs a thousand.</summary>
    static readonly int fights = int.TryParse(Environment.GetEnvironmentVariable("FIGHTS"), out var asked) ? asked : 40;

    readonly HeardLog log = new();

    /// <summary>Fights in which somebody walked on the spot for a second.</summary>
    readonly List<string> jams = [];

    public override void Dispose()
    {
        log.Dispose();
        base.Dispose();
    }

    [Fact]
    public void TheyAllEndAndLeaveNothingBehind()
    {
        UtilRandom.Initialize();
        BareMap.Open();
        for (var seed = 0; seed < fights; seed++)
        {
            UtilRandom.Seed = seed;
            RandomSource.Global.Seed((ulong)seed);
            Fight($"fight {seed}", speed: 1 + seed % 2);
            Assert.Empty(log.Errors);
        }
        // Among hundreds of fights there is one, and any new creature makes others of them.
        Assert.True(jams.Count <= 1, $"Somebody walked on the spot in {string.Join(", ", jams)}.");
    }

    void Fight(string name, int speed)
    {
        var bout = Bout.Begin(LineUp(), LineUp());
        App.TimeScale = speed;
        var treadmill = new Treadmill();
        while (!bout.IsOver)
        {
            Loop.RunFrame();
            treadmill.Look();
            if (Time.Frame % 60 == 0) GiveSomeBuff();
            foreach (var creature in UnitManager.Instance.UnitsOf(Team.Everything)) Assert.True(float.IsFinite(creature.healthPoint), $"{creature.Key} in {name}");
            if (bout.Seconds > Longest) Assert.Fail($"No end of {name} between " + string.Join(", ", UnitManager.Instance.Creatures.Select(creature => $"{creature.Key} {creature.healthPoint:0}")));
        }
        if (treadmill.Cases > 0) jams.Add(name);
        bout.GameMode.EndBattle();
        Loop.Run(Settles);
        UnitManager.Instance.RemoveAll();
        // All that fights take from the pools hangs there.
        Assert.True(RootManager.Root.SceneObject.Children.Count == 0, $"{name} left {string.Join(", ", RootManager.Root.SceneObject.Children)}");
        bout.End();
    }

    static void GiveSomeBuff()
    {
        var units = UnitManager.Instance.Creatures.ToList();
        var (source, target, buff) = (UtilRandom.Range(units), UtilRandom.Range(units), UtilRandom.Range(Table.Buff.Values));
        target.TakeBuff(source, buff.Key, UtilRandom.Range(1f, 8f), UtilRandom.Range(0f, 0.5f));
    }

    static List<UnitInfo> LineUp() => [.. Enumerable.Range(0, 5).Select(_ => UtilRandom.Range(Table.Creature.Values)).Select(row => new UnitInfo
    {
        guid = Guid.NewGuid().ToString(), key = row.Key, level = UtilRandom.Range(1, 11), rank = UtilRandom.Range(1, 7), ascend = UtilRandom.Range(0, 7), skillLevels = row.DefaultSkillLevels,
    })];
}
