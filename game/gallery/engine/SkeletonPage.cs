/*
 * Puts two animated skeletons on a meadow and the hero's likeness in a frame on the canvas. The
 * Plays component on the hero turns keys into clips, walks, and swaps the creature in both hero
 * and portrait. After an attack or skill it queues the idle clip, and only from the idle or
 * walking clip can the hero walk. The rival has no will of its own: it reacts when the hero's clip
 * raises a "Hit" event. With no keys pressed, a timer plays the moves in turn.
 */
namespace Gallery;

public class SkeletonPage : GalleryPage
{
    static readonly string[] creatures = ["Fernip", "Cindle", "Mizzle", "Beast"];

    public override string Hint => "Left and right: walk.  Space: attack.  1, 2: skills.  Enter: next creature.  T: tint.  G: grey.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var rival = Standing("Rival", 2.2f, "Cindle", facing: -1);
        var hero = Standing("Hero", -2.2f, creatures[0], facing: 1);
        var meadow = Oval("Meadow", 11.6f, 3.4f, Color.Hex("#bfdc9a"), order: -2);
        meadow.Transform.LocalPosition = new Vector3(0, -1.7f, 0);
        stage.Add(meadow);
        stage.Add(rival);
        stage.Add(hero);
        var portrait = new Skeleton { Data = DataOf(creatures[0]), FirstClip = "Win" };
        canvas.Add(Frame(portrait));
        portrait.Transform.LocalScale = new Vector3(0.8f, 0.8f, 1);
        // Comes last because Plays needs the finished rival and portrait. It sits on the hero's
        // root, so that walking moves the shadow along with the figure.
        hero.Add(new Plays { Rival = rival.InChildren<Skeleton>(), Portrait = portrait });
    }

    static SkeletonData DataOf(string creature) => Assets.Load<SkeletonData>("skeletons/" + creature);

    static SceneObject Standing(string name, float x, string creature, int facing)
    {
        var figure = new SceneObject(name)
        {
            Oval("Shadow", 0.9f, 0.2f, Color.Hex("#3b2a3a").WithAlpha(0.25f), order: -1),
            new SceneObject("Figure") { new Skeleton { Data = DataOf(creature), FirstClip = "Idle" } },
        };
        figure.Transform.LocalPosition = new Vector3(x, -1.6f, 0);
        // A negative facing mirrors the figure through its x scale; the rival looks left this way.
        figure.Transform.LocalScale = new Vector3(1.7f * facing, 1.7f, 1);
        return figure;
    }

    static SceneObject Oval(string name, float width, float height, Color color, int order)
    {
        // The shape is one by one, and the transform stretches it, so width and height are its
        // size in the parent's units.
        var oval = new SceneObject(name) { new ShapeRenderer { Size = new(1, 1), Fill = color, SortingOrder = order } };
        oval.Transform.LocalScale = new Vector3(width, height, 1);
        return oval;
    }

    /// <summary>The same figure among widgets.</summary>
    static SceneObject Frame(Skeleton portrait) => new("Portrait", Place.TopRight(170, 170).Offset(-24, -24))
    {
        new Image { Sprite = Assets.Load<Sprite>("Panel") },
        new SceneObject("Figure", Place.Bottom(0, 0).Offset(0, 24)) { portrait },
    };

    /// <summary>Obeys the keys; left alone it shows what it can.</summary>
    class Plays : Component
    {
        static readonly string[] shows = ["Attack", "Skill_1", "Skill_2"];

        public Skeleton Rival, Portrait;

        Skeleton own;
        /// <summary>
        /// creature starts at 0 and so matches the hero's and portrait's first data, creatures[0];
        /// the three must agree or the first Enter seems to skip or repeat one.
        /// </summary>
        int creature, hits, shown;
        /// <summary>
        /// Time from which idleness is counted. Act sets it ahead of the clock, so it can lie in
        /// the future.
        /// </summary>
        double idleSince;

        protected override void WhenStarted()
        {
            idleSince = Time.Now;
            own = InChildren<Skeleton>();
            // The blow lands when the clip says so, not when the key goes down. The handler
            // outlives a change of creature, as only the skeleton's Data is replaced.
            own.ClipEvent += (_, what) =>
            {
                if (what.Name == "Hit") HitRival();
            };
        }

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Space)) Act("Attack");
            if (Input.WasPressed(Key.D1)) Act("Skill_1");
            if (Input.WasPressed(Key.D2)) Act("Skill_2");
            if (Input.WasPressed(Key.Enter)) Change();
            if (Input.WasPressed(Key.T)) own.Tint = own.Tint == Color.White ? Color.Hex("#ff9ad5") : Color.White;
            if (Input.WasPressed(Key.G)) own.Material = own.Material is null ? new Material("Grey") { Gray = 1 } : null;
            Walk(Input.Axes.X);
            // After 1.5 idle seconds the next show plays: Attack, Skill_1, Skill_2, then Attack
            // again.
            if (Time.Now - idleSince > 1.5f) Act(shows[shown++ % shows.Length]);
        }

        void Act(string clip)
        {
            // The extra second leaves time for the clip: with no key pressed, the next show comes
            // 2.5 seconds after this one.
            idleSince = Time.Now + 1;
            own.Play(clip);
            own.Queue("Idle", loop: true);
        }

        void Walk(float direction)
        {
            var clip = own.Playing().Clip.Name;
            // Attacks and skills are not broken off by walking; the hero stands still until the
            // queued idle clip takes over.
            if (clip is not ("Idle" or "Walk")) return;
            if (direction != 0) idleSince = Time.Now;
            if (direction == 0)
            {
                // Play is called only when the clip has to change, otherwise a held key would
                // start the walk again each frame.
                if (clip == "Walk") own.Play("Idle", loop: true);
                return;
            }
            if (clip == "Idle") own.Play("Walk", loop: true);
            Transform.LocalScale = new Vector3(1.7f * direction, 1.7f, 1);
            Transform.LocalPosition += new Vector3(direction * 2.6f * Time.Step, 0, 0);
        }

        void Change()
        {
            creature = (creature + 1) % creatures.Length;
            own.Data = Portrait.Data = DataOf(creatures[creature]);
        }

        void HitRival()
        {
            // Fades the rival's Dark colour from white to clear in a third of a second, a short
            // flash with each blow.
            Tween.Value(Color.White, Color.Clear, 0.33f, color => Rival.Dark = color);
            hits++;
            // The count has already gone up, so the blows numbered 6, 12 and so on fell the rival.
            // It then reappears after a pause of 0.8 and goes back to idling like after other
            // hits.
            Rival.Play(hits % 6 == 0 ? "Die" : "Hit");
            if (hits % 6 == 0) Rival.Queue("Appearance", delay: 0.8f);
            Rival.Queue("Idle", loop: true);
        }
    }
}
