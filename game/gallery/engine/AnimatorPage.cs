/*
 * Builds a creature out of plain shapes and moves it with four clips, between which an animator
 * switches. Mind sets the values Walking and Sleepy and fires Hop, by itself at first and from the
 * keys once somebody presses one. The state changes listen to those names, and the clips find the
 * parts of the body by their paths. Hop calls back into Mind when the feet land, while Follows
 * reads the animator to fill the pills below. Names joined this way are plain strings, so they
 * must be changed on both sides.
 */
namespace Gallery;

public class AnimatorPage : GalleryPage
{
    static readonly Color ink = Color.Hex("#2f4a3a"), skin = Color.Hex("#5ed0a5");

    public override string Hint => "Clips and an animator bring a creature to life. Space: hop. Hold right: walk. Down: sleep, up: wake.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var creature = Creature();
        creature.Transform.LocalScale = new Vector3(0.9f);
        stage.Add(creature);
        var animator = creature.Get<Animator>();
        var row = new SceneObject("States", Place.Bottom(800, 64).Offset(0, 36));
        // The pills follow the animator's own list of states. Four of them, 205 apart and 180
        // wide, take 795 of the 800 units, so a fifth needs a wider row.
        for (var i = 0; i < animator.Layers[0].Count(); i++) row.Add(Sign(animator, i));
        canvas.Add(row);
    }

    /// <summary>
    /// Body has its origin at the feet: the skin is 2.6 high and centred at 1.3, so it begins at 0.
    /// That is why squashing the body leaves it standing on the ground. The names of the children
    /// are the paths used in the clips.
    /// </summary>
    static SceneObject Creature() => new("Creature")
    {
        new Animator
        {
            // Walk and Sleep last as long as their value is true, whereas Hop runs to its end and
            // returns to Idle. The change to Hop stands outside the states because it isn't tied
            // to one of them.
            new AnimatorState("Idle", Idle()) { StateChange.To("Walk").When("Walking").Blend(0.1f), StateChange.To("Sleep").When("Sleepy").Blend(0.6f) },
            new AnimatorState("Walk", Walk()) { StateChange.To("Idle").Unless("Walking").Blend(0.2f) },
            new AnimatorState("Hop", Hop()) { StateChange.To("Idle").AtEnd().Blend(0.2f) },
            new AnimatorState("Sleep", Sleep()) { StateChange.To("Idle").Unless("Sleepy").Blend(0.3f) },
            StateChange.To("Hop").On("Hop").Blend(0.05f),
        },
        new Mind(),
        new SortingGroup(),
        new SceneObject("Shadow") { new ShapeRenderer { Size = new(3.2f, 3.2f), Fill = ink.WithAlpha(0.35f), Softness = 0.8f }, At(0, -1.5f) },
        new SceneObject("Body")
        {
            At(0, -1.5f),
            new SceneObject("Skin") { new ShapeRenderer { Size = new(3, 2.6f), Corner = 1.2f, Fill = skin, Outline = ink, OutlineWidth = 0.12f }, At(0, 1.3f) },
            new SceneObject("Belly") { new ShapeRenderer { Size = new(1.7f, 1.1f), Fill = Color.Hex("#c9f5df") }, At(0, 0.85f) },
            new SceneObject("Eyes") { At(0, 1.75f), Eye(-0.55f), Eye(0.55f) },
            new SceneObject("Mouth") { new ShapeRenderer { Size = new(0.36f, 0.2f), Fill = Color.Hex("#d1495b"), Outline = ink, OutlineWidth = 0.06f }, At(0, 1.3f) },
        },
    };

    /// <summary>
    /// In each key the time comes first. The tracks with a single key spell out the resting pose
    /// for what other clips change: height, tilt and tint. The eyes blink around 1.38, and the last
    /// keys repeat the first so that the loop has no jump.
    /// </summary>
    static Clip Idle() => new Clip("Idle") { Wrap = Wrap.Loop }
        .Child("Shadow").Scale((0, 1, 0.2f), (0.9f, 1.03f, 0.2f), (1.8f, 1, 0.2f))
        .Child("Body").Position((0, 0, -1.5f)).Rotation((0, 0)).Scale((0, 1, 1), (0.9f, 1.03f, 0.95f), (1.8f, 1, 1))
        .Child("Body/Eyes").Scale((0, 1, 1), (1.3f, 1, 1), (1.38f, 1, 0.1f), (1.46f, 1, 1), (1.8f, 1, 1))
        .Child("Body/Skin").Tint((0, Color.White));

    /// <summary>
    /// One round of half a second holds two steps: the body tilts over and back once but rises
    /// twice. It is widest and flattest whenever it touches the ground.
    /// </summary>
    static Clip Walk() => new Clip("Walk") { Wrap = Wrap.Loop }
        .Child("Body").Rotation((0, -6), (0.25f, 6), (0.5f, -6))
        .Position((0, 0, -1.5f), (0.125f, 0, -1.2f), (0.25f, 0, -1.5f), (0.375f, 0, -1.2f), (0.5f, 0, -1.5f))
        .Scale((0, 1.05f, 0.92f), (0.125f, 0.97f, 1.05f), (0.25f, 1.05f, 0.92f), (0.375f, 0.97f, 1.05f), (0.5f, 1.05f, 0.92f));

    /// <summary>
    /// The body crouches until 0.14, is highest at 0.46 and lands at 0.76. The shadow's keys and
    /// the Land event use the same times, so move them together. It doesn't loop, which lets the
    /// state leave at its end.
    /// </summary>
    static Clip Hop() => new Clip("Hop")
        .Child("Body").Rotation((0, 0))
        .Scale((0, 1, 1), (0.12f, 1.2f, 0.7f), (0.25f, 0.85f, 1.2f), (0.5f, 1, 1), (0.72f, 0.9f, 1.12f), (0.8f, 1.25f, 0.65f), (1, 1, 1))
        .Position((0, 0, -1.5f), (0.14f, 0, -1.5f), (0.46f, 0, 0.2f), (0.76f, 0, -1.5f))
        .Child("Body/Eyes").Scale((0, 1, 1)).Child("Body/Skin").Tint((0, Color.White))
        .Child("Shadow").Scale((0.14f, 1, 0.2f), (0.46f, 0.5f, 0.1f), (0.76f, 1, 0.2f))
        .Event(0.76f, "Land");

    /// <summary>
    /// A slow breath of three seconds, with the eyes pressed almost flat and a bluish tint.
    /// </summary>
    static Clip Sleep() => new Clip("Sleep") { Wrap = Wrap.Loop }
        .Child("Body").Position((0, 0, -1.5f)).Rotation((0, 0)).Scale((0, 1.15f, 0.72f), (1.5f, 1.2f, 0.64f), (3, 1.15f, 0.72f))
        .Child("Body/Eyes").Scale((0, 1, 0.08f))
        .Child("Body/Skin").Tint((0, Color.Hex("#b9c4ff")));

    /// <summary>
    /// The eye sits at height 0 of its parent, so scaling Eyes closes both lids towards their own
    /// middle.
    /// </summary>
    static SceneObject Eye(float x) => new("Eye")
    {
        new ShapeRenderer { Size = new(0.4f, 0.52f), Fill = ink },
        At(x, 0),
        new SceneObject("Shine") { new ShapeRenderer { Size = new(0.14f, 0.16f), Fill = Color.White }, At(0.06f, 0.1f) },
    };

    static Stands At(float x, float y) => new() { Place = new Vector3(x, y, 0) };

    /// <summary>A pill that lights up, and fills, while its state plays.</summary>
    static SceneObject Sign(Animator animator, int index)
    {
        var state = animator.Layers[0].ElementAt(index);
        return new SceneObject(state.Name, Place.Left(180, 56).Offset(index * 205, 0))
        {
            new ShapeRenderer { Fill = Color.Hex("#a9c88c"), Outline = ink, OutlineWidth = 4 },
            new SceneObject("Done", Place.Left(0, 40).Offset(8, 0)) { new ShapeRenderer { Fill = Color.Hex("#ffd166") }, new Follows { Animator = animator, State = state } },
            new SceneObject("Name", Place.Fill) { new Label { Text = state.Name, Size = 24, Bold = true, Tint = ink } },
        };
    }

    /// <summary>
    /// Lets a position be written among the components and children of an initializer. It takes
    /// effect on creation; for the body it has to agree with the -1.5 at which the clips rest.
    /// </summary>
    class Stands : Component
    {
        public Vector3 Place;

        protected override void WhenCreated() => Transform.LocalPosition = Place;
    }

    class Mind : Component
    {
        bool isLed;
        /// <summary>
        /// Seconds within a round of nine, counted only while nobody leads.
        /// </summary>
        float alone;

        protected override void EachFrame()
        {
            // Once true it stays true, so the creature doesn't wander off again after the first
            // key.
            isLed |= Input.IsDown(Key.Right) || Input.WasPressed(Key.Space) || Input.WasPressed(Key.Down) || Input.WasPressed(Key.Up);
            if (isLed) Obey(Get<Animator>());
            else Wander(Get<Animator>());
        }

        static void Obey(Animator animator)
        {
            // Walking is written in each frame and ends when the key is released. Sleepy changes
            // only on a press and therefore lasts.
            animator.Set("Walking", Input.IsDown(Key.Right));
            if (Input.WasPressed(Key.Space)) animator.Fire("Hop");
            if (Input.WasPressed(Key.Down)) animator.Set("Sleepy", true);
            if (Input.WasPressed(Key.Up)) animator.Set("Sleepy", false);
        }

        /// <summary>Until somebody leads it, it does everything by itself.</summary>
        void Wander(Animator animator)
        {
            var before = alone;
            // A round goes: hop at 1, walk from 3 to 5, sleep after 6, and wake when the count
            // wraps at 9.
            alone = (alone + Time.Step) % 9;
            // Comparing the times before and after the step fires once as the mark is crossed, say
            // from 0.98 to 1.01, instead of in each frame after it.
            if (before < 1 && alone >= 1) animator.Fire("Hop");
            animator.Set("Walking", alone is > 3 and < 5);
            animator.Set("Sleepy", alone > 6);
        }

        /// <summary>Called by the clip when the feet touch the ground.</summary>
        public void Land()
        {
            var ring = new SceneObject("Ring") { new ShapeRenderer { Size = new(3, 3), Fill = Color.Clear, Outline = Color.White, OutlineWidth = 0.25f }, At(0, -1.5f) };
            SceneObject.Add(ring);
            ring.MoveToBack();
            ring.Get<ShapeRenderer>().FadeTo(0, 0.6f);
            // Fading and growing both take 0.6 seconds, so the ring is invisible by the time it is
            // removed. Without the removal each landing would leave one behind.
            ring.Transform.ScaleTo(new Vector3(2, 0.45f, 1), 0.6f).From(new Vector3(1, 0.2f, 1)).OnComplete(() => World.Destroy(ring));
        }
    }

    class Follows : Component
    {
        public Animator Animator;
        public AnimatorState State;

        protected override void EachFrame()
        {
            // Grows from 40 to 164, the pill's 180 less a margin of 8 on each side. The remainder
            // starts the bar afresh with each round of a looping clip, and width 0 hides it for
            // the other states.
            SceneObject.RectTransform.Width = Animator.State == State ? 40 + 124 * (Animator.Progress % 1) : 0;
        }
    }
}
