/*
 * Walks through the game's state machine with two page states that follow each other in a circle,
 * title and lobby, plus a music sub-state that lives beside the lobby. PageState does the common
 * work: it builds a room for the stage and a board for the canvas on entering, moves on after its
 * time or on Space, and destroys both on leaving. MusicState sends "Hop" messages, which
 * LobbyState passes on to its creatures. The badges ask the manager in each frame which states are
 * active.
 */
using Vantor;

namespace Gallery;

public class StatesPage : GalleryPage
{
    static readonly Color ink = Color.Hex("#3a2f4b"), awake = Color.Hex("#ffc145"), asleep = Color.Hex("#c3d8a6");

    public override string Hint => "The game's states: title, then lobby with a sub-state that sends a message to each creature. Space goes on.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Stage and canvas travel as the state's parameters; each page state hands the same ones
        // on to its successor.
        GameStateManager.Instance.SetNextStateImmediately<TitleState>(EventParam.Create(stage, canvas));
        canvas.Add(new SceneObject("States", Place.Bottom(560, 44).Offset(0, 22))
        {
            Badge(0, "title", typeof(TitleState)),
            Badge(190, "lobby", typeof(LobbyState)),
            Badge(380, "+ music", typeof(MusicState)),
        });
    }

    /// <summary>
    /// The states run in the manager's own object, so that is what has to go when the page closes.
    /// </summary>
    public override void Close() => World.DestroyNow(GameStateManager.Instance.SceneObject);

    static SceneObject Badge(float x, string text, Type state) => new(text, Place.Left(180, 44).Offset(x, 0))
    {
        new Image { Sprite = Assets.Load<Sprite>("Panel") },
        new ShowsState { State = state },
        new SceneObject("Text", Place.Fill) { new Label { Text = text, Size = 22, Bold = true, Tint = ink } },
    };

    class ShowsState : Component
    {
        public Type State;

        protected override void EachFrame()
        {
            var image = Get<Image>();
            // Moves a fifth of the way to the wanted colour in each frame, which gives a soft fade
            // instead of a jump.
            image.Tint = Color.Lerp(image.Tint, GameStateManager.Instance.IsState(State) ? awake : asleep, 0.2f);
        }
    }

    /// <summary>Builds its own part of the page and takes it away again.</summary>
    abstract class PageState : BaseGameState
    {
        SceneObject room, board;
        float elapsed;

        protected abstract float Seconds { get; }
        protected abstract Type Next { get; }

        /// <summary>
        /// Called on every entry with two new, empty objects that are not yet part of the page;
        /// what it adds to them is removed in OnExit.
        /// </summary>
        protected abstract void Build(SceneObject room, SceneObject board);

        public override void OnEnter()
        {
            base.OnEnter();
            // Starts the clock again for this visit, so time from an earlier one can't count.
            elapsed = 0;
            StateParams.TryCast(out SceneObject stage, out SceneObject canvas);
            room = new SceneObject(GetType().Name);
            board = new SceneObject(GetType().Name, Place.Fill);
            Build(room, board);
            stage.Add(room);
            canvas.Add(board);
        }

        public override void OnUpdate()
        {
            base.OnUpdate();
            elapsed += Time.Step;
            // Passes its own parameters on, without which the next state would have no stage or
            // canvas to build on.
            if (elapsed > Seconds || Input.WentDown(Key.Space)) SetNextState(Next, StateParams);
        }

        public override void OnExit()
        {
            base.OnExit();
            World.Destroy(room);
            World.Destroy(board);
        }
    }

    class TitleState : PageState
    {
        protected override float Seconds => 3;
        protected override Type Next => typeof(LobbyState);

        protected override void Build(SceneObject room, SceneObject board)
        {
            var sun = new SceneObject("Sun") { new ShapeRenderer { Size = new(3.6f, 3.6f), Fill = awake, SortingOrder = -1 }, new Turns() };
            // Twelve rays, 30 degrees apart, close the circle.
            for (var i = 0; i < 12; i++) sun.Add(Ray(i * 30));
            room.Add(sun);
            board.Add(new SceneObject("Name", Place.Center(900, 130)) { new Label { Text = "Sunny Meadow", Size = 88, Bold = true, Tint = Color.White, Outline = ink, OutlineWidth = 6 }, new Pops() });
        }

        static SceneObject Ray(float angle)
        {
            var ray = new SceneObject("Ray") { new ShapeRenderer { Size = new(0.34f, 1), Fill = Color.Hex("#ffd97a"), SortingOrder = -2 } };
            ray.Transform.LocalRotation = angle;
            // Needs the rotation set before it, because Up follows from it. A ray is 1 long, so
            // with its centre at 2.5 it reaches from 2 to 3, clear of the sun's edge at 1.8.
            ray.Transform.LocalPosition = ray.Transform.Up * 2.5f;
            return ray;
        }
    }

    class LobbyState : PageState
    {
        static readonly string[] colors = ["#ff7a59", "#4fb0ff", "#b07aff", "#ff6fa8", "#3fc9a0"];
        readonly List<Hops> creatures = [];

        protected override float Seconds => 7;
        protected override Type Next => typeof(TitleState);

        public override void OnEnter()
        {
            base.OnEnter();
            // Follows the base call, which runs Build and so fills the list; before it the count
            // would be wrong. The music needs the count to choose a creature for each beat.
            Owner.AddSubState<MusicState>(EventParam.Create(creatures.Count));
        }

        public override void OnExit()
        {
            base.OnExit();
            // The music is removed here because its messages are meant for this state's creatures.
            Owner.RemoveSubState<MusicState>();
        }

        public override void OnEvent(EventMessage msg)
        {
            // Other messages, or a "Hop" without a number, are ignored. The number is used as an
            // index, so the sender must keep it below the count of creatures.
            if (msg.Msg == "Hop" && msg.InParams.TryCast(out int who)) creatures[who].Hop();
        }

        protected override void Build(SceneObject room, SceneObject board)
        {
            var hill = new SceneObject("Hill") { new ShapeRenderer { Size = new(17, 9), Fill = Color.Hex("#8ccf63"), Outline = Color.Hex("#5fa84f"), OutlineWidth = 0.12f, SortingOrder = -1 } };
            hill.Transform.LocalPosition = new Vector3(0, -5, 0);
            room.Add(hill);
            // Build runs on each visit, and the entries from the last one belong to creatures that
            // were destroyed.
            creatures.Clear();
            for (var i = 0; i < colors.Length; i++)
            {
                var creature = Creature(Color.Hex(colors[i]));
                // Five creatures, 2 apart and centred: x runs from -4 to 4.
                creature.Transform.LocalPosition = new Vector3(i * 2 - 4, 0.13f, 0);
                room.Add(creature);
                creatures.Add(creature.Get<Hops>());
            }
        }

        static SceneObject Creature(Color color) => new("Creature")
        {
            new SortingGroup(),
            new Hops(),
            Spot(0, 0, 1.4f, color, 0),
            Spot(-0.25f, 0.18f, 0.36f, Color.White, 1),
            Spot(0.25f, 0.18f, 0.36f, Color.White, 1),
            Spot(-0.22f, 0.16f, 0.16f, ink, 2),
            Spot(0.28f, 0.16f, 0.16f, ink, 2),
        };

        /// <summary>
        /// The order stacks the spots within one creature: body 0, whites of the eyes 1, pupils 2.
        /// </summary>
        static SceneObject Spot(float x, float y, float size, Color color, int order)
        {
            var spot = new SceneObject("Spot") { new ShapeRenderer { Size = new(size, size), Fill = color, Outline = ink, OutlineWidth = 0.05f, SortingOrder = order } };
            spot.Transform.LocalPosition = new Vector3(x, y, 0);
            return spot;
        }
    }

    /// <summary>Beats time beside the lobby: each beat is a message for one creature.</summary>
    class MusicState : BaseGameSubState
    {
        /// <summary>
        /// Seconds until the next beat; it begins at zero, so the first update already beats.
        /// </summary>
        float nextBeat;
        int beat;

        public override void OnUpdate()
        {
            base.OnUpdate();
            nextBeat -= Time.Step;
            if (nextBeat > 0) return;
            // Adds to the remainder instead of replacing it, so a late frame doesn't slow the
            // rhythm: -0.01 becomes 0.21.
            nextBeat += 0.22f;
            // Takes the creatures in turn: with five of them beat 7 goes to number 2.
            GameStateManager.Send("Hop", beat++ % StateParams.Cast<int>().item1);
        }
    }

    class Turns : Component
    {
        /// <summary>
        /// At 20 degrees a second a full turn takes 18 seconds.
        /// </summary>
        protected override void EachFrame() => Transform.LocalRotation += 20 * Time.Step;
    }

    class Pops : Component
    {
        protected override void WhenStarted()
        {
            // Set to nothing first, so that the tween has something to grow from.
            Transform.LocalScale = Vector3.Zero;
            Transform.ScaleTo(1, 0.6f).Ease(Ease.OutBack);
        }
    }

    class Hops : Component
    {
        Vector3 ground;
        /// <summary>
        /// How much of the hop is done: 0 is the take-off, 1 is back on the ground, where a
        /// creature begins.
        /// </summary>
        float air = 1;

        public void Hop() => air = 0;

        /// <summary>
        /// Read once at the start, after Build has placed the creature; every hop is measured from
        /// here, so no drift can add up.
        /// </summary>
        protected override void WhenStarted() => ground = Transform.LocalPosition;

        protected override void EachFrame()
        {
            // A hop lasts 1 / 2.2, about 0.45 seconds, and then stays at 1.
            air = Math.Min(air + Time.Step * 2.2f, 1);
            // A parabola that is 0 at both ends and 1 in the middle: 0.25 gives 0.75, 0.5 gives 1.
            var height = 4 * air * (1 - air);
            Transform.LocalPosition = ground + new Vector3(0, height * 1.1f, 0);
            // Slimmer and taller with height: 0.92 by 1.1 at the top, normal size on the ground.
            Transform.LocalScale = new Vector3(1 - height * 0.08f, 1 + height * 0.1f, 1);
        }
    }
}
