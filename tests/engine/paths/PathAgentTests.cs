/*
 * Runs path agents through whole walks and checks where they end up: alone, round walls, past one
 * another and round agents that are locked in place. Add builds an agent, with Avoidance if asked,
 * and the tests then set a Destination and run frames. Tests with walls create the map first and
 * call Paths.Scan before the agents walk, because the scan records the walls of that moment. Tests
 * without a map do not scan, and their agents walk all the same.
 */
namespace Tests;

public class PathAgentTests : WorldTests
{
    static PathAgent Add(float x, float y, bool avoids = false)
    {
        var agent = new PathAgent { MaxSpeed = 3, Radius = 0.4f };
        var o = new SceneObject("Agent") { agent };
        if (avoids) o.Add(new Avoidance());
        // The position is set before Place, so the agent's hooks already find it there.
        o.Transform.LocalPosition = At(x, y);
        o.Place();
        return agent;
    }

    static Vector3 At(float x, float y) => new(x, y, 0);

    [Fact]
    public void AgentsWalkAtTheirSpeedInScaledTimeAndArrive()
    {
        var agent = Add(0, 0);
        Loop.Run(0.5f);
        Assert.Equal(At(0, 0), agent.Position);
        agent.Destination = At(6, 0);
        Time.Scale = 0;
        Loop.Run(0.5f);
        Assert.Equal(At(0, 0), agent.Position);
        Time.Scale = 2;
        // Half a second at scale 2 is one second of game time, which at speed 3 makes 3 units.
        Loop.Run(0.5f);
        Assert.Equal(3, agent.Position.X, 3);
        Assert.Equal(3, agent.RemainingDistance, 3);
        Assert.False(agent.HasArrived);
        // Stopping keeps the destination: once released, the agent walks the remaining 3 units
        // without being told again.
        agent.IsStopped = true;
        Loop.Run(0.5f);
        Assert.Equal(3, agent.Position.X, 3);
        agent.IsStopped = false;
        Loop.Run(2);
        Assert.Equal(At(6, 0), agent.Position);
        Assert.True(agent.HasArrived);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AgentsFindTheWayOutOfADeadEnd(bool warped)
    {
        // Cells of 1 around the middle: the pocket opens to the left, and its back wall spans x
        // from 2 to 3. From (0, 0) the way to (4, 0) leads back round the left ends at x = -5.
        SceneObject.Create("Map", TileCollider.Of(
            "............",
            ".########...",
            "........#...",
            "........#...",
            "........#...",
            ".########...",
            "............"));
        Paths.Scan();
        var agent = Add(warped ? 5 : 0, 0);
        agent.Destination = At(4, 0);
        if (warped)
        {
            Loop.Run(0.1f);
            // The route so far led from 5 to 4. Followed from here it would cross the wall, so the
            // agent has to look for a new one.
            agent.Transform.Position = At(0, 0);
        }
        for (var i = 0; i < 60 * 8; i++)
        {
            Loop.RunFrame();
            // Checked in each frame, since the right end alone would not show a short cut through
            // a wall.
            Assert.True(Paths.IsWalkable(agent.Position));
        }
        Assert.Equal(At(4, 0), agent.Position);
    }

    /// <summary>Two rows change sides, each agent exactly against another.</summary>
    [Fact]
    public void AgentsPassEachOtherWithoutTouching()
    {
        var agents = new List<PathAgent>();
        for (var i = 0; i < 5; i++)
        {
            // Rows are 1.2 apart and an agent is 0.8 wide, so 0.4 is left between neighbours for
            // stepping aside.
            agents.Add(Add(-4, i * 1.2f, avoids: true));
            agents.Add(Add(4, i * 1.2f, avoids: true));
        }
        foreach (var agent in agents) agent.Destination = agent.Position with { X = -agent.Position.X };
        for (var frame = 0; frame < 60 * 8; frame++)
        {
            Loop.RunFrame();
            // Two radii of 0.4 add up to 0.8; the limit of 0.7 lets a pair press together by less
            // than 0.1.
            foreach (var a in agents)
                foreach (var b in agents)
                    if (!ReferenceEquals(a, b)) Assert.True(Vector3.Distance(a.Position, b.Position) > 0.7f, $"{a.Position} and {b.Position} in frame {frame}.");
        }
        Assert.All(agents, agent => Assert.True(agent.HasArrived, $"Stands at {agent.Position}."));
    }

    [Fact]
    public void LockedAgentsStandWhileOthersGoRound()
    {
        // The three stand 0.9 apart, which leaves gaps of 0.1. The walker is 0.8 wide and has to
        // go round the row.
        var locked = new[] { Add(0, 0, true), Add(0, 0.9f, true), Add(0, -0.9f, true) };
        foreach (var agent in locked) agent.Get<Avoidance>().IsLocked = true;
        // Only the PathAgent is switched off; its Avoidance stays on and locked.
        locked[0].Enabled = false;
        var walker = Add(-4, 0, avoids: true);
        walker.Destination = At(4, 0);
        // The straight way of 8 units takes 2.7 seconds at speed 3, so 5 seconds leave time for
        // the detour.
        Loop.Run(5);
        Assert.True(walker.HasArrived, $"Stands at {walker.Position}.");
        Assert.Equal([At(0, 0), At(0, 0.9f), At(0, -0.9f)], locked.Select(agent => agent.Position));
    }

    [Fact]
    public void WhoeverIsShutInByOthersSqueezesThrough()
    {
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau / 6 * i);
            // Six on a circle of radius 1 are 1 apart, which leaves gaps of 0.2 for a walker 0.8
            // wide. Going round is impossible here.
            Add(cos, sin, avoids: true).Get<Avoidance>().IsLocked = true;
        }
        var walker = Add(0, 0, avoids: true);
        walker.Destination = At(4, 0);
        Loop.Run(4);
        Assert.True(walker.HasArrived, $"Stands at {walker.Position}.");
    }

    [Fact]
    public void APocketThatNobodyGetsOutOfIsNoGround()
    {
        SceneObject.Create("Map", TileCollider.Of(
            "...###",
            "...#.#",
            "...###"));
        Paths.Scan();
        Assert.True(Paths.TryNearest(At(4.5f, 1.5f), out var nearest));
        Assert.True(nearest.X < 3, $"{nearest}");
    }

    /// <summary>All come from one side; those who have got near stand still and are in the way of the others.</summary>
    [Fact]
    public void AttackersSpreadAroundTheirTarget()
    {
        var target = Add(3, 0, avoids: true);
        target.Get<Avoidance>().IsLocked = true;
        var attackers = Enumerable.Range(0, 6).Select(i => Add(-3 - i, i % 2 * 0.1f, avoids: true)).ToList();
        for (var i = 0; i < 60 * 6; i++)
        {
            foreach (var attacker in attackers)
            {
                // Judged anew in each frame: whoever is within 1 stands and is locked, and so
                // becomes an obstacle for those behind. At distance 1 an attacker 0.8 wide takes
                // up about 47 degrees, so there is room for six.
                var isNear = Vector3.Distance(attacker.Position, target.Position) < 1;
                attacker.IsStopped = attacker.Get<Avoidance>().IsLocked = isNear;
                if (!isNear) attacker.Destination = target.Position;
            }
            Loop.RunFrame();
        }
        Assert.All(attackers, attacker => Assert.True(attacker.IsStopped, $"Still walks at {attacker.Position}."));
    }

    [Fact]
    public void TheSameStepsGiveTheSameResultToTheLastDigit()
    {
        Vector3[] Run()
        {
            // Both runs begin with Loop.Start and build map and agents anew, as equal results need
            // equal beginnings.
            Loop.Start();
            SceneObject.Create("Map", TileCollider.Of("...........", "....###....", "....#.#....", "......#....", "..........."));
            Paths.Scan();
            // Two columns at x = -4 and 4, with rows from -1.5 to 1.5. Rows are 0.6 apart, less
            // than an agent's width of 0.8, so avoidance has work to do from the first frame.
            var agents = Enumerable.Range(0, 12).Select(i => Add(i % 2 * 8 - 4, i / 2 * 0.6f - 1.5f, avoids: true)).ToArray();
            foreach (var agent in agents) agent.Destination = At(-agent.Position.X, -agent.Position.Y);
            Loop.Run(2);
            return [.. agents.Select(agent => agent.Position)];
        }
        // Compared without a tolerance: a different order of additions could already fail this.
        Assert.Equal(Run(), Run());
    }

    [Fact]
    public void AgentsWalkUpToWhoeverStandsOnTheirDestination()
    {
        var target = Add(4, 0, avoids: true);
        target.Get<Avoidance>().IsLocked = true;
        var walker = Add(0, 0, avoids: true);
        walker.Destination = target.Position;
        Loop.Run(1.3f);
        // The walker stops where the two radii meet, at 4 - 0.4 - 0.4 = 3.2. In 1.3 seconds it
        // could have gone 3.9.
        Assert.Equal(3.2f, walker.Position.X, 0.05f);
    }

    [Fact]
    public void APooledAgentForgetsItsDestination()
    {
        var agent = Add(0, 0);
        agent.Destination = At(5, 0);
        // Switching only the component off and on keeps the destination; switching the whole
        // object, as a pool does, drops it.
        agent.Enabled = false;
        agent.Enabled = true;
        Loop.RunFrame();
        Assert.True(agent.Position.X > 0);
        agent.SceneObject.Active = false;
        agent.SceneObject.Active = true;
        var at = agent.Position;
        Loop.RunFrame();
        Assert.Equal(at, agent.Position);
    }
}
