/*
 * Sets up four particle emitters that differ only in their settings: a fountain, a burst of
 * sparks, falling petals and a wandering glow. The first three stand still where At puts them. The
 * fourth is moved each frame by its own component, and its particles are kept in the world so that
 * they trail behind.
 */
namespace Gallery;

public class ParticlesPage : GalleryPage
{
    public override string Hint => "A fountain, bursts, drifting petals, and a glow that stays behind what moves.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Thrown nearly straight up at 5 to 6.5 and pulled back by 8, drops turn after 0.6 to 0.8
        // seconds, within even the shortest life, so they are seen to fall again. The last colour
        // has zero alpha, so they fade out instead of vanishing.
        stage.Add(At(-4.2f, -2.8f, new ParticleRenderer
        {
            Sprite = Assets.Load<Sprite>("Puff"),
            Rate = 70,
            Life = (0.9f, 1.4f),
            Speed = (5, 6.5f),
            Direction = (80, 100),
            Gravity = new(0, -8),
            Size = (0.3f, 0.55f),
            ColorOverLife = [Color.White, Color.Hex("#4fb3ff"), Color.Hex("#2f7de000")],
        }));
        // The second burst comes at 0.25 and sparks live 0.9 at most, so the last is gone by 1.15,
        // just within the Duration of 1.2.
        stage.Add(At(0, 0.4f, new ParticleRenderer
        {
            Sprite = Assets.Load<Sprite>("Spark"),
            Bursts = { new(0, 26), new(0.25f, 14) },
            Duration = 1.2f,
            Life = (0.5f, 0.9f),
            Speed = (2, 5),
            Drag = 2,
            Size = (0.3f, 0.7f),
            Spin = (-180, 180),
            SizeOverLife = [0.4f, 1, 0],
            ColorOverLife = [Color.Hex("#fff6c2"), Color.Hex("#ffb52e"), Color.Hex("#ff6b3d")],
        }));
        // Nine petals a second, each living seven seconds, make about 63 at once; a higher Rate or
        // Life multiplies that number. The source is flat, 5 wide and 0 high, so they start along
        // a line.
        stage.Add(At(3.6f, 2.6f, new ParticleRenderer
        {
            Sprite = Assets.Load<Sprite>("Petal"),
            Rate = 9,
            Life = 7,
            Speed = (0.6f, 1.2f),
            Direction = (250, 290),
            SourceSize = new(5, 0),
            SourceIsRound = false,
            Size = (0.16f, 0.26f),
            Turn = (0, 360),
            Spin = (-120, 120),
            ColorOverLife = [Color.Hex("#ff9ec4"), Color.Hex("#ff7fb0")],
        }));
        stage.Add(new SceneObject("Wisp")
        {
            new ParticleRenderer
            {
                // InWorld matters here: without it the puffs would be carried along with the
                // moving object and leave no trail.
                Sprite = Assets.Load<Sprite>("Puff"),
                InWorld = true,
                Rate = 60,
                Life = (0.6f, 1),
                Speed = (0, 0.4f),
                SourceSize = new(0.2f, 0.2f),
                Size = (0.4f, 0.7f),
                SizeOverLife = [1, 0.2f],
                ColorOverLife = [Color.Hex("#b77bff"), Color.Hex("#7a4bff00")],
            },
            new Circles(),
        });
    }

    static SceneObject At(float x, float y, ParticleRenderer particles)
    {
        var source = new SceneObject("Particles") { particles };
        source.Transform.LocalPosition = new Vector3(x, y, 0);
        return source;
    }

    class Circles : Component
    {
        protected override void EachFrame()
        {
            // An ellipse about (3.4, -1.6), 1.6 to each side and 0.9 up and down, once round in
            // about 3.1 seconds.
            var t = (float)Time.Now * 2;
            Transform.LocalPosition = new Vector3(3.4f + MathF.Cos(t) * 1.6f, -1.6f + MathF.Sin(t) * 0.9f, 0);
        }
    }
}
