/*
 * Moves a handful of balls and offers two debug windows to change them. Balls holds all the state:
 * its fields are the values of the controls, and its children are the balls. DrawDebug hands each
 * control the current value and stores what comes back, and EachFrame reads the same fields to
 * place the balls.
 */
namespace Gallery;

public class DebugPage : GalleryPage
{
    public override string Hint => "Windows for developers, above everything else: pull them about and change the balls with them.";

    public override void Open(SceneObject stage, SceneObject canvas) => stage.Add(new SceneObject("Balls") { new Balls() });

    class Balls : Component
    {
        static readonly string[] colors = ["#ff7b54", "#ffb52e", "#4ecdc4", "#ff6b9d", "#7b8cff", "#a06cd5"];
        /// <summary>
        /// Copies the common label style with two changes, so other labels keep their look.
        /// </summary>
        static readonly DebugStyle green = DebugStyle.Label with { Bold = true, TextColor = Color.Hex("#8fe08a") };

        /// <summary>
        /// Fields rather than locals, because the windows get them by reference and a moved window
        /// must keep its place between calls.
        /// </summary>
        Rect settings = new(40, 110, 380, 240), list = new(860, 110, 360, 420);
        Vector2 scrolled;
        string name = "Bouncy";
        float speed = 1;
        bool hops = true;
        /// <summary>
        /// Counts all balls ever made, not those still there, so numbers go on after the balls are
        /// removed.
        /// </summary>
        int made;

        protected override void WhenStarted()
        {
            for (var i = 0; i < 8; i++) Add();
        }

        protected override void EachFrame()
        {
            foreach (var ball in SceneObject.Children)
            {
                // Each ball runs 0.8 ahead of the one before it, which spreads them out along the
                // same path.
                var at = (float)Time.Now * speed + ball.SiblingIndex * 0.8f;
                // Sideways they swing between -5 and 5. Hopping, they move between -2 and 0;
                // otherwise they stay down at -2.
                ball.Transform.LocalPosition = new Vector3(MathF.Sin(at * 0.7f) * 5, hops ? MathF.Abs(MathF.Sin(at * 2)) * 2 - 2 : -2, 0);
            }
        }

        protected override void DrawDebug()
        {
            // Leaving a using block closes its window, row or scroll area, so the nesting of the
            // blocks is the layout.
            using (DebugGui.Window("Settings", ref settings))
            {
                DebugGui.Label("Name of the next ball");
                name = DebugGui.Field(name);
                using (DebugGui.Row())
                {
                    DebugGui.Label("Speed", width: 70);
                    speed = DebugGui.Slider(speed, 0, 3);
                    DebugGui.Label(speed.ToString("0.0"), width: 40);
                }
                hops = DebugGui.Toggle("Hops", hops);
                DebugGui.Space(8);
                using (DebugGui.Row())
                {
                    if (DebugGui.Button("Add", width: 100)) Add();
                    DebugGui.Stretch();
                    if (DebugGui.Button("Remove all", width: 140)) Clear();
                }
            }
            using (DebugGui.Window("Balls", ref list)) List();
        }

        void List()
        {
            // Counts the children themselves rather than made, so it falls when balls are removed.
            DebugGui.Label($"{SceneObject.Children.Count} in the air", green);
            using (DebugGui.Scroll(ref scrolled))
                foreach (var ball in SceneObject.Children)
                    using (DebugGui.Row(DebugStyle.Box))
                    {
                        DebugGui.Label(ball.Name);
                        DebugGui.Stretch();
                        DebugGui.Label($"{ball.Transform.Position.X:0.0}, {ball.Transform.Position.Y:0.0}");
                    }
        }

        /// <summary>
        /// The name is put together first and raises made, and the colour then uses the raised
        /// number. The first ball is therefore Bouncy 1 in the second colour, and the seventh
        /// starts again at that colour.
        /// </summary>
        void Add() => SceneObject.Add(new SceneObject($"{name} {++made}") { Plain.Disc(0.45f, Color.Hex(colors[made % colors.Length])) });

        void Clear()
        {
            foreach (var ball in SceneObject.Children) World.Destroy(ball);
        }
    }
}
