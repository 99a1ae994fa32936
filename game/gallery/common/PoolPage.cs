/*
 * Keeps up to 200 petals flying between five flowers, using a pool instead of building and
 * destroying them. Open initializes the pool, sets the flowers in a ring and adds Wind, which
 * spawns petals until all are in the air. A Petal moves itself along a curve, makes its goal swell
 * on arrival and gives itself back through TakeBack, which lowers the count so that Wind can send
 * one off again.
 */
using Vantor;
using Vantor.Experimentals;

namespace Gallery;

public class PoolPage : GalleryPage
{
    const int Petals = 200;

    static readonly Color[] colors = [Color.Hex("#ff7a59"), Color.Hex("#ffc145"), Color.Hex("#4fb0ff"), Color.Hex("#b07aff"), Color.Hex("#ff6fa8")];

    /// <summary>
    /// Registered under the same name that Wind later spawns by.
    /// </summary>
    static readonly Template petal = Templates.Register("Petal", () => new SceneObject
    {
        new SpriteRenderer { Sprite = Assets.Load<Sprite>("Petal"), SortingOrder = 1 },
        new Petal(),
    });

    public override string Hint => "200 pooled petals fly on curves from flower to flower; each comes back to be used again.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Preloads as many petals as Wind ever lets fly at once.
        var pool = new Pool { spawners = { new Spawner { component = petal.Prototype.Get<Petal>(), preload = Petals } } };
        stage.Add(new SceneObject("Pool") { pool });
        pool.Initialize();

        var flowers = colors.Select(Flower).ToArray();
        foreach (var flower in flowers) stage.Add(flower);
        stage.Add(new SceneObject("Wind") { new Wind { Pool = pool, Flowers = flowers } });
    }

    static SceneObject Flower(Color color, int i)
    {
        var flower = new SceneObject("Flower") { Plain.Disc(0.42f, color, order: 2), new Swells() };
        // Spread evenly over an ellipse, beginning at the top: flower 0 lies at (0, 2.3), the
        // others follow clockwise.
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / colors.Length);
        flower.Transform.LocalPosition = new Vector3(sin * 4.6f, cos * 2.5f - 0.2f, 0);
        return flower;
    }

    /// <summary>Sends off every petal that is back.</summary>
    class Wind : Component
    {
        public Pool Pool;
        public SceneObject[] Flowers;
        /// <summary>
        /// Petals now in the air; raised with each spawn and lowered only in TakeBack.
        /// </summary>
        int flying;

        protected override void EachFrame()
        {
            // A few in each frame, so that they never travel as one cloud.
            for (var i = 0; i < 2 && flying < Petals; i++, flying++)
            {
                var from = RandomSource.Looks.Range(0, Flowers.Length);
                // Adding 1 to 4 and wrapping can't lead back to the start: from flower 3 a step of
                // 4 gives 7 % 5 = 2.
                var to = (from + RandomSource.Looks.Range(1, Flowers.Length)) % Flowers.Length;
                Pool.Spawn<Petal>("Petal", Transform).Fly(this, Flowers[from], Flowers[to]);
            }
        }

        public void TakeBack(Petal petal)
        {
            Pool.Despawn(petal);
            flying--;
        }
    }

    class Petal : Component
    {
        Wind wind;
        SceneObject goal;
        Vector2 start, bend, end;
        float seconds, elapsed, spin;

        /// <summary>
        /// Sets every field anew, because a pooled petal still has the values of its last flight.
        /// The closing Move puts it at its start at once instead of where that flight ended.
        /// </summary>
        public void Fly(Wind by, SceneObject from, SceneObject to)
        {
            (wind, goal) = (by, to);
            (start, end) = (from.Transform.Position.XY(), to.Transform.Position.XY());
            // The curve's control point is the middle of the way, pushed up to 4 units in a random
            // direction.
            bend = (start + end) / 2 + RandomSource.Looks.InsideUnitCircle * 4;
            seconds = RandomSource.Looks.Range(1.4f, 3f);
            spin = RandomSource.Looks.Range(-300f, 300f);
            elapsed = 0;
            Get<SpriteRenderer>().Tint = to.Get<ShapeRenderer>().Tint;
            Move();
        }

        protected override void EachFrame()
        {
            elapsed += Time.Step;
            Move();
            if (elapsed < seconds) return;
            goal.Get<Swells>().Swell();
            // Stands last, since from here on the petal belongs to the pool and may be sent off
            // again.
            wind.TakeBack(this);
        }

        void Move()
        {
            var t = elapsed / seconds;
            Transform.Position = Util.Bezier(start, bend, end, Ease.InOutSine.At(t)).WithZ();
            Transform.LocalRotation = spin * elapsed;
        }
    }

    class Swells : Component
    {
        float size = 1;

        /// <summary>
        /// The cap keeps many arrivals in a row from blowing the flower up without limit.
        /// </summary>
        public void Swell() => size = Math.Min(size + 0.06f, 1.35f);

        protected override void EachFrame()
        {
            // Closes 12 percent of the gap to normal size in each frame: 1.35 becomes 1.308.
            size += (1 - size) * 0.12f;
            Transform.LocalScale = new Vector3(size, size, 1);
        }
    }
}
