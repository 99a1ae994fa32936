/*
 * Repeats fights and compares their stories, which hold one hash per frame. Both tests record a
 * fight after a fresh start and then fight it again, once after another fight and a restart, once
 * with a drawn stage. Fight takes its line-ups and its random numbers from the seed, so nothing
 * else may sway the result.
 */
using Gallery;

namespace Tests;

/// <summary>Who watches, and what has been fought before, changes nothing.</summary>
public class SameFightTests : WorldTests
{
    static readonly string[] creatures = [.. Table.Creature.Values.Select(row => row.Key)];

    public SameFightTests() => UtilRandom.Initialize();

    [Fact]
    public void TheSameSeedGivesTheSameFightAfterARestart()
    {
        Restart();
        var first = Fight(1);
        Fight(2);
        Restart();
        Assert.Equal(first, Fight(1));
        Restart();
        // Without this the test would pass even if all stories were alike.
        Assert.NotEqual(first, Fight(2));
    }

    /// <summary>With all effects, numbers and gauges, and a picture of each frame.</summary>
    [Fact]
    public void ItIsTheSameWithAndWithoutSpectators()
    {
        Restart();
        var unseen = Fight(3);
        // Does what Restart does, but with the drawn battleground in place of the bare map.
        Loop.Start();
        SceneObject.Create("Camera", new Camera());
        BattleGround.Open(SceneObject.Create("Stage"), new SceneObject("Canvas", Place.Fill) { new Canvas() }.Place());
        var picture = new DrawList();
        Assert.Equal(unseen, Fight(3, () => Loop.Draw(picture)));
        BattleGround.Close();
    }

    static void Restart()
    {
        Loop.Start();
        BareMap.Open();
    }

    /// <summary>Where everybody was in each frame, and how healthy, to the last digit.</summary>
    static List<int> Fight(int seed, Action watch = null)
    {
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        var bout = Bout.Begin(LineUp(seed), LineUp(seed + 5));
        var story = new List<int>();
        while (!bout.IsOver)
        {
            Loop.RunFrame();
            watch?.Invoke();
            // HashCode starts from a random value in each process, so stories can be compared
            // within one run but not stored as expected results.
            var now = new HashCode();
            foreach (var creature in UnitManager.Instance.UnitsOf(Team.Everything))
            {
                now.Add(creature.Position);
                now.Add(creature.healthPoint);
                now.Add(creature.SkillSystem.Energy);
            }
            story.Add(now.ToHashCode());
        }
        bout.End();
        return story;
    }

    /// <summary>
    /// Wraps round at the end of the table: with 8 creatures, first = 6 takes rows 6, 7, 0, 1 and
    /// 2. The guid is made of key and first, so it is the same in each repetition.
    /// </summary>
    static List<UnitInfo> LineUp(int first) => [.. Enumerable.Range(first, 5).Select(i => creatures[i % creatures.Length]).Select(key => new UnitInfo
    {
        guid = key + first, key = key, level = 1, rank = 1, skillLevels = [1, 1, 1, 1, 1],
    })];
}
