/*
 * Lets eighteen round bodies wander among walls, a turning beam and five lamps. Walkers, walls and
 * beam are obstacles to each other, while the lamps only notice touches. Each walker steers itself
 * by comparing where its body got to with where it was a frame ago; it needs no word from the
 * collider. The lamps work the other way: touch callbacks keep a count, and the frame update turns
 * that count into a colour.
 */
namespace Gallery;

public class PhysicsPage : GalleryPage
{
    static readonly Color[] colors = [Color.Hex("#ff7a59"), Color.Hex("#ffc145"), Color.Hex("#4fb0ff"), Color.Hex("#b07aff"), Color.Hex("#ff6fa8"), Color.Hex("#3fc9a0")];

    public override string Hint => "Bodies slide along walls and a turning beam; lamps light up while something touches them.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        stage.Add(Walls.Build(0.8f,
            "################",
            "#..............#",
            "#..##......#...#",
            "#..#.......#...#",
            "#..............#",
            "#.....#....##..#",
            "#.....##.......#",
            "#..............#",
            "################"));
        // One source serves all the walkers, so a change in how many there are, or in how often
        // one draws, changes the paths of the others too.
        var random = new RandomSource(5);
        foreach (var (x, y) in new[] { (-4.8f, 0f), (-1.5f, 1.8f), (4.8f, 0.3f), (2.3f, -1.8f), (-3.2f, -2f) }) stage.Add(At(x, y, Lamp()));
        stage.Add(At(0.6f, 0.3f, Beam()));
        // Two rows of nine, 1.1 apart: walkers 0 to 8 start at the top, 9 to 17 at the bottom.
        for (var i = 0; i < 18; i++) stage.Add(At(-4.8f + i % 9 * 1.1f, i < 9 ? 2.3f : -2.4f, Walker(random, i)));
    }

    static SceneObject At(float x, float y, SceneObject o)
    {
        o.Transform.LocalPosition = new Vector3(x, y, 0);
        return o;
    }

    static SceneObject Walker(RandomSource random, int i)
    {
        // Radii of 0.18, 0.23 and 0.28 in turn, used for both disc and collider so that what is
        // seen is what collides.
        var radius = 0.18f + i % 3 * 0.05f;
        return new SceneObject("Walker")
        {
            Plain.Disc(radius, colors[i % colors.Length]),
            new CircleCollider { Radius = radius, IsSolid = true },
            new Body(),
            new Walks { Random = random },
        };
    }

    /// <summary>
    /// The collider is not marked solid, so walkers can pass over the lamp and still be noticed.
    /// Order -3 draws it beneath them.
    /// </summary>
    static SceneObject Lamp() => new("Lamp")
    {
        Plain.Disc(0.55f, Color.White, order: -3),
        new CircleCollider { Radius = 0.55f },
        new Lights(),
    };

    static SceneObject Beam() => new("Beam")
    {
        new SpriteRenderer { Sprite = Sprite.White, Size = new Vector2(2.6f, 0.22f), Tint = Color.Hex("#7a4b3a") },
        new BoxCollider { Size = new Vector2(2.6f, 0.22f), IsSolid = true },
        new Turns(),
    };

    class Walks : Component
    {
        public RandomSource Random;
        float heading;
        Vector2 last;

        protected override void WhenStarted() => heading = Random.Range(0, MathF.Tau);

        protected override void EachFrame()
        {
            var body = Get<Body>();
            // A free walker covers 1.8 times the step in a frame. Less than 0.8 times means that
            // something held it up, so it turns by 1 to 5 radians to try another way.
            if (Vector2.Distance(body.Position, last) < Time.Step * 0.8f) heading += Random.Range(1f, 5f);
            last = body.Position;
            heading += Random.Range(-0.06f, 0.06f);
            // Aims from where the body really is, not from the last target, so a blocked walker
            // does not build up a lead that it would later jump.
            body.MoveTo(last + new Vector2(MathF.Cos(heading), MathF.Sin(heading)) * 1.8f * Time.Step);
        }
    }

    class Lights : Component, ITouches
    {
        static readonly Color off = new(0.62f, 0.76f, 0.5f), on = new(1, 0.95f, 0.55f);
        /// <summary>
        /// Counts touches instead of keeping a flag: when two walkers are on the lamp and one
        /// leaves, it stays lit.
        /// </summary>
        int guests;

        public void TouchBegan(Collider other) => guests++;
        public void TouchEnded(Collider other) => guests--;

        protected override void EachFrame()
        {
            var disc = Get<ShapeRenderer>();
            // Goes a quarter of the remaining way each frame, so the lamp glows up and dies down
            // softly; after four frames about two thirds is done.
            disc.Tint = Color.Lerp(disc.Tint, guests > 0 ? on : off, 0.25f);
        }
    }

    class Turns : Component
    {
        protected override void EachFrame() => Transform.LocalRotation += 40 * Time.Step;
    }
}
