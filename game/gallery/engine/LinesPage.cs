/*
 * Shows line and trail renderers in five objects on the stage. The dashed path and the two zigzags
 * get their points once in Open and then stay as they are. The lightning starts without points and
 * has them rebuilt each frame by its own component, while the flyer only moves and its trail
 * renderer draws where it has been.
 */
namespace Gallery;

public class LinesPage : GalleryPage
{
    public override string Hint => "A dashed path, a lightning, joints of both kinds and the trail of something that flies.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var path = new LineRenderer { StartWidth = 0.3f, EndWidth = 0.3f, Sprite = Assets.Load<Sprite>("Dash"), RepeatsPerUnit = 2, StartColor = Color.Hex("#3fa34d"), EndColor = Color.Hex("#3fa34d") };
        // 61 points run from x = -5.5 to 5.3, close enough together for the sine to look smooth.
        for (var i = 0; i <= 60; i++) path.Points.Add(new Vector3(-5.5f + i * 0.18f, 1.9f + MathF.Sin(i * 0.25f) * 0.5f, 0));
        stage.Add(new SceneObject("Path") { path });
        stage.Add(new SceneObject("Lightning") { new LineRenderer { StartWidth = 0.16f, EndWidth = 0.06f, StartColor = Color.White, EndColor = Color.Hex("#6ec6ff") }, new Flickers() });
        stage.Add(Zigzag(-5.4f, round: false));
        stage.Add(Zigzag(0.6f, round: true));
        stage.Add(new SceneObject("Flyer")
        {
            new TrailRenderer { StartWidth = 0.5f, StartColor = Color.Hex("#ff7b54"), EndColor = Color.Hex("#ffd56b00"), Lasts = 0.8f },
            new SceneObject("Head") { new ShapeRenderer { Size = new(0.6f, 0.6f), Fill = Color.Hex("#ff7b54"), Outline = Color.Hex("#3a2f4b"), OutlineWidth = 0.06f } },
            new Flies(),
        });
    }

    static SceneObject Zigzag(float x, bool round)
    {
        var line = new LineRenderer { StartWidth = 0.35f, EndWidth = 0.35f, Round = round, StartColor = Color.Hex("#7b5ea7b0"), EndColor = Color.Hex("#ff6b9db0") };
        float[] heights = [0, 1.1f, 0, 0.7f, -0.2f];
        // The strides shrink: offsets 0, 1.35, 2.4, 3.15 and 3.6 for the five heights, so the
        // joints differ in angle along one line.
        for (var i = 0; i < heights.Length; i++) line.Points.Add(new Vector3(x + i * (1.5f - i * 0.15f), -2.8f + heights[i], 0));
        return new SceneObject("Zigzag") { line };
    }

    class Flickers : Component
    {
        protected override void EachFrame()
        {
            var points = Get<LineRenderer>().Points;
            // The list belongs to the renderer and is filled anew; without this it would grow by
            // 23 points a frame.
            points.Clear();
            for (var i = 0; i <= 22; i++)
            {
                // Both ends stay fixed at x = -5.5 and 5.5, and the points between stray up to
                // 0.35 from the line.
                var jitter = i is 0 or 22 ? Vector2.Zero : RandomSource.Looks.InsideUnitCircle * 0.35f;
                points.Add(new Vector3(-5.5f + i * 0.5f, 0.6f, 0) + jitter.WithZ());
            }
        }
    }

    class Flies : Component
    {
        protected override void EachFrame()
        {
            // Y swings twice while x swings once, which draws an eight lying on its side in about
            // 2.9 seconds.
            var t = (float)Time.Now * 2.2f;
            Transform.LocalPosition = new Vector3(MathF.Sin(t) * 4.5f, MathF.Sin(t * 2) * 1.2f - 0.6f, 0);
        }
    }
}
