using KOL.Vantor.Table;

namespace Tests;

/// <summary>Fights between any creatures of the tables, with all that their skills do.</summary>
public class RandomFightTests : WorldTests
{
    const float Longest = 600;

    /// <summary>FIGHTS=1000 ./test RandomFight runs a thousand.</summary>
    static readonly int fights = int.TryParse(Environment.GetEnvironmentVariable("FIGHTS"), out var asked) ? asked : 40;

    [Fact]
    public async Task TheyAllEndAndLeaveNothingBehind()
    {
        await GameTables.Load();
        UtilRandom.Initialize();
        BareMap.Open();
        for (var seed = 0; seed < fights; seed++)
        {
            UtilRandom.Seed = seed;
            RandomSource.Global.Seed((ulong)seed);
            Fight(seed);
        }
    }

    static void Fight(int seed)
    {
        var (bout, units) = (new Bout(), UnitManager.Instance);
        bout.Begin(Team(), Team());
        while (!bout.IsOver)
        {
            Loop.RunFrame();
            foreach (var creature in units.UnitsOf(global::Team.Everything)) Assert.True(float.IsFinite(creature.healthPoint), $"{creature.Key} in fight {seed}");
            if (bout.Seconds > Longest) Assert.Fail($"No end of fight {seed} between " + string.Join(", ", units.Creatures.Select(creature => $"{creature.Key} {creature.healthPoint:0}")));
        }
        bout.End();
        Loop.RunFrame();
    }

    static List<UnitInfo> Team() => [.. Enumerable.Range(0, 5).Select(_ => UtilRandom.Range(Table.Creature.Values)).Select(row => new UnitInfo
    {
        guid = Guid.NewGuid().ToString(), key = row.Key, level = 1, rank = 1, ascend = UtilRandom.Range(0, 7), skillLevels = row.DefaultSkillLevels,
    })];
}
