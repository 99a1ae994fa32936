/*
 * Lets a player walk through a small maze to wherever the pointer clicks. Open builds the walls,
 * scans them for ways and then adds a player whose PathAgent does the walking. TestPlayer only
 * sets that agent's destination, once at the start and again at each click.
 */
using Gallery;

namespace Devtools;

public class TestPlayerPage : GalleryPage
{
    public override string Hint => "Somebody who finds the way around walls.  Click to say where to.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        stage.Add(Walls.Build(0.8f,
            "################",
            "#......#.......#",
            "#..###.#..###..#",
            "#....#....#....#",
            "###..#######.###",
            "#....#....#....#",
            "#..###.#..###..#",
            "#......#.......#",
            "################"));
        // Settings come before the scan. The margin is slightly more than the agent's radius of
        // 0.25.
        Paths.Settings = new PathSettings { CellSize = 0.2f, Margin = 0.27f };
        Paths.Scan();
        var player = new SceneObject("Player") { Plain.Disc(0.25f, Plain.Orange), new PathAgent { Radius = 0.25f, NextCornerDistance = 0.3f }, new TestPlayer() };
        player.Transform.LocalPosition = new Vector3(-5, 2.2f, 0);
        stage.Add(player);
    }
}

public class TestPlayer : Component
{
    static readonly Vector3 first = new(5, -2.2f, 0);

    public PathAgent agent;

    public Vector3 position => Transform.Position;

    public void SetDestination(Vector3 to) => agent.Destination = to;

    protected override void WhenStarted()
    {
        // SetDestination needs the agent, so it is fetched first.
        agent = Get<PathAgent>();
        SetDestination(first);
    }

    protected override void EachFrame()
    {
        if (Input.PointerWentDown) SetDestination(Camera.Main.ScreenToWorld(Input.Pointer));
    }
}
