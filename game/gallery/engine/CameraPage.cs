/*
 * Lets the main camera follow a walking tamer across a meadow, with buttons to look at another
 * creature, to shake and to zoom. Open hangs the camera under a rig that carries the CameraManager
 * and initializes the effects. Close has to undo all this, because the camera is used beyond this
 * page.
 */
namespace Gallery;

public class CameraPage : GalleryPage
{
    /// <summary>
    /// A fixed seed gives the same meadow in each run. The generator is shared by all openings of
    /// the page, so opening it again continues the sequence and scatters the flowers differently.
    /// </summary>
    static readonly RandomSource random = new(7);

    /// <summary>
    /// Kept because the rig is created apart from stage and canvas, and Close must remove it
    /// itself.
    /// </summary>
    SceneObject rig;

    public override string Hint => "The camera follows the tamer, shows what draws attention and comes back. Widgets stay where they are.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        for (var i = 0; i < 500; i++) stage.Add(Flower());
        var tamer = Figure("Tamer", Vector2.Zero, "Walk");
        tamer.Add(new Wanders());
        var wild = Figure("Fernip", new Vector2(11, 5), "Idle");
        stage.Add(tamer);
        stage.Add(wild);

        var camera = new CameraManager { offset = new Vector3(0, 0.6f, 0) };
        rig = SceneObject.Create("Rig");
        Camera.Main.SceneObject.SetParent(rig);
        rig.Add(camera);
        VisualEffectManager.Instance.Initialize();
        // Jumps straight to the tamer, so the page doesn't open with the camera travelling there.
        camera.SetCamera(tamer, new CameraSetting { orthographSize = 3.6f, yStartOffset = 0.6f }, immediate: true);

        // The zoom button switches between two values: anything above 1 returns to 1, otherwise it
        // becomes 1.7.
        canvas.Add(new SceneObject("Buttons", Place.Bottom(760, 72).Offset(0, 24))
        {
            new RowLayout { Spacing = 20, Widths = Sizing.Fill },
            Look.MainButton(Place.Left(240, 72), "Look there!", () => Search(camera, tamer, wild)),
            Look.QuietButton(Place.Left(240, 72), "Shake", () => VisualEffectManager.Instance.PlayShake(0.3f, 0.4f)),
            Look.QuietButton(Place.Left(240, 72), "Near and far", () => camera.zoom = camera.zoom > 1 ? 1 : 1.7f),
        });
    }

    public override void Close()
    {
        VisualEffectManager.Instance.Release();
        var camera = Camera.Main;
        // The camera must leave the rig before the rig is destroyed, or it would go down with its
        // parent. Place and size are then set back by hand.
        camera.SceneObject.SetParent(null);
        camera.Transform.Position = Vector3.Zero;
        camera.Size = 3.6f;
        World.DestroyNow(rig);
    }

    static void Search(CameraManager camera, SceneObject tamer, SceneObject wild)
    {
        // Presses during a running search are dropped, so one search can't start in the middle of
        // another.
        if (!camera.IsSearchProcessing) camera.ProcessSearch(tamer, wild, 0.33f, 1);
    }

    static SceneObject Figure(string skeleton, Vector2 at, string clip)
    {
        var figure = new SceneObject(skeleton) { new Skeleton { Data = ResourceManager.Get<SkeletonData>("skeletons/" + skeleton), FirstClip = clip } };
        figure.Transform.LocalPosition = at.WithZ();
        return figure;
    }

    static SceneObject Flower()
    {
        string[] colors = ["#ffffff", "#ffd86b", "#ff9db0", "#a9d77f", "#9cc96f"];
        // The order of -1 keeps the flowers beneath the figures.
        var flower = new SceneObject("Flower") { new ShapeRenderer { Size = new Vector2(random.Range(0.1f, 0.3f)), Fill = Color.Hex(colors[random.Range(0, colors.Length)]), SortingOrder = -1 } };
        flower.Transform.LocalPosition = new Vector3(random.Range(-16f, 20f), random.Range(-9f, 12f), 0);
        return flower;
    }

    /// <summary>Once around in twelve seconds.</summary>
    class Wanders : Component
    {
        protected override void EachFrame()
        {
            var (sin, cos) = MathF.SinCos((float)Time.Now * MathF.Tau / 12);
            // The sideways place follows the sine, so the sign of the cosine tells the direction:
            // below zero the tamer walks left and is mirrored. Height and depth of the scale stay
            // as they are.
            Transform.LocalScale = Transform.LocalScale with { X = cos < 0 ? -1 : 1 };
            // An ellipse 5 wide and 2.5 high to each side, begun at the bottom: after three
            // seconds the tamer is at (5, 0).
            Transform.LocalPosition = new Vector3(sin * 5, -cos * 2.5f, 0);
        }
    }
}
