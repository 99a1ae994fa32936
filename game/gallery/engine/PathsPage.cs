/*
 * Sends two teams of twelve path agents through a maze. Open builds the walls, scans them for
 * paths, then sets the walkers out and gathers their agents in one list. The Leads component holds
 * that list and does nothing but hand out destinations, on a timer or after a click; the agents
 * and their avoidance do the walking.
 */
namespace Gallery;

public class PathsPage : GalleryPage
{
    const float Radius = 0.16f;
    const int TeamSize = 12;
    static readonly Color[] teams = [Color.Hex("#ff7a59"), Color.Hex("#4fb0ff")];

    public override string Hint => "Two teams change rooms through a maze and past each other. Click to send all of them somewhere.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        stage.Add(Walls.Build(0.8f,
            "################",
            "#....#....#....#",
            "#....#.##.#....#",
            "#.......#......#",
            "###.###.####.###",
            "#.......#......#",
            "#....#.##.#....#",
            "#....#....#....#",
            "################"));
        // The order counts: the walls are on the stage and the settings are in place before Scan,
        // and no destination is given until after it. The margin is a little more than a walker's
        // radius, to keep bodies off the walls.
        Paths.Settings = new PathSettings { CellSize = 0.2f, Margin = Radius + 0.02f };
        Paths.Scan();

        var leader = new Leads();
        for (var team = 0; team < teams.Length; team++)
            for (var i = 0; i < TeamSize; i++)
            {
                var walker = Walker(teams[team]);
                walker.Transform.LocalPosition = Leads.Spot(Leads.Rooms[team], i);
                stage.Add(walker);
                // Walkers join team by team, so indices 0 to 11 are the first team and 12 to 23
                // the second. EachFrame relies on this when it divides by TeamSize.
                leader.Crowd.Add(walker.Get<PathAgent>());
            }
        stage.Add(new SceneObject("Leader") { leader });
    }

    static SceneObject Walker(Color color) => new("Walker")
    {
        Plain.Disc(Radius, color, rim: 0.035f),
        new PathAgent { Radius = Radius, MaxSpeed = 2.2f, NextCornerDistance = Radius * 2 },
        new Avoidance { Horizon = 0.6f },
    };

    class Leads : Component
    {
        public static readonly Vector3[] Rooms = [new(-4, 1.6f, 0), new(4, -1.6f, 0)];

        public readonly List<PathAgent> Crowd = [];
        int turn;
        double nextAt;

        /// <summary>Places in a spiral about the middle, so that each has one of its own.</summary>
        public static Vector3 Spot(Vector3 middle, int i)
        {
            // Each place turns 2.4 radians (about 137.5 degrees) on from the last, and the square
            // root keeps the crowding even from the middle outwards. Place 0 is the middle, and
            // place 4 lies 0.45 away.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            return middle + new Vector3(cos, sin, 0) * (MathF.Sqrt(i) * Radius * 1.4f);
        }

        protected override void EachFrame()
        {
            if (Input.PointerWentDown && Camera.Main is { } camera && Paths.TryNearest(camera.ScreenToWorld(Input.Pointer), out var clicked))
            {
                // Puts off the next change of rooms by 20 seconds, which also ends this frame at
                // the check below, so the clicked goals stand.
                nextAt = Time.Now + 20;
                for (var i = 0; i < Crowd.Count; i++) Crowd[i].Destination = Spot(clicked, i);
            }
            if (Time.Now < nextAt) return;
            nextAt = Time.Now + 12;
            turn++;
            // nextAt starts at zero, so the first change comes at once with turn 1: team 0 goes to
            // room 1 and team 1 to room 0. The next turn swaps them back.
            for (var i = 0; i < Crowd.Count; i++) Crowd[i].Destination = Spot(Rooms[(turn + i / TeamSize) % 2], i % TeamSize);
        }
    }
}
