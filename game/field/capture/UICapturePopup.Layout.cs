public partial class UICapturePopup
{
    /// <summary>
    /// Offsets from the middle of the screen, shared by this layout and the clips, so that the net
    /// starts at the wheel and lands on the creature wherever these numbers put them. The middle of
    /// the mesh is at GroundY + MeshHeight = -150 + 150 = 0.
    /// </summary>
    const float CreatureX = -270, GroundY = -150, MeshHeight = 150, WheelX = 330;

    /// <summary>
    /// The names are the paths by which the clips find the parts: Throw, Mesh, Net, Winner, Rays,
    /// Stars, Caught and Missed are also listed in Begin, and a part renamed here is lost to its
    /// animation until the clips follow. Images that only decorate have TakesPointer off, so as not
    /// to catch clicks. Caught has a fixed text, while Missed is left empty and reached through
    /// textFailMessage.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        // Large enough for screens of every shape.
        new("Back", Place.Center(1680, 960)) { new Image { NeedsSprite = true }.As(out imageBg), new SceneObject("Shade", Place.Fill) { new Image { Tint = Look.Ink.WithAlpha(0.28f) } } },
        Rays(),
        Look.Element(Place.Center(360, 320).Offset(CreatureX, GroundY + 160), out uiCaptureRate).Named("Creature"),
        new("Mesh", Place.Center(540, 410).Offset(CreatureX, GroundY + MeshHeight)) { new Image { Sprite = Look.Art("CaptureMesh"), Dark = Look.Ink, TakesPointer = false }.As(out imageMesh) },
        Name(),
        Look.Element(Place.Center(440, 440).Offset(WheelX, 20), out uiCaptureSpin).Named("Wheel"),
        Winner(),
        new("Net", Place.Center(200, 200)) { new Image { NeedsSprite = true, TakesPointer = false }.As(out imageNet) },
        Stars(),
        Look.Outlined(Place.Center(760, 90).Offset(CreatureX, 186), LocalizeKey.Localize_Capture_Success, size: 64).Named("Caught"),
        Look.Outlined(Place.Center(620, 60).Offset(CreatureX, 196), size: 38).Named("Missed").As(out textFailMessage),
        Look.MainButton(Place.Center(280, 84).Offset(WheelX, -276), LocalizeKey.Localize_Common_Capture_2, OnStopClick).Named("Throw"),
        new SceneObject("Corner", Place.TopRight(0, 0).Offset(-34, -32)) { Look.Close(OnCloseClick).Named("Leave") },
        new SceneObject("Block", Place.Fill) { new Image { Tint = Color.Clear } }.SwitchedOff().As(out goScreenBlock),
    ];

    /// <summary>Below, where no lesson covers it.</summary>
    SceneObject Name() => new("Name", Place.Center(400, 108).Offset(CreatureX, -292))
    {
        Look.Slot(),
        Look.Number(Place.TopStrip(34).Offset(0, -7)).As(out textRarity),
        Look.Title(Place.BottomStrip(46).Inset(20, 0).Offset(0, 28), color: Look.LightText).As(out textName),
        Look.Element(Place.Bottom(160, 24).Offset(0, 8), out uiSetterAscendStar),
    };

    /// <summary>The net at which the pointer has stopped.</summary>
    SceneObject Winner() => new("Winner", Place.Center(250, 210).Offset(WheelX, 20))
    {
        new Image { Sprite = Look.Art("Cell"), TakesPointer = false },
        Look.Icon(Place.Top(120, 120).Offset(0, -18)).As(out imageWinNet),
        Look.Number(Place.BottomStrip(40).Inset(14, 0).Offset(0, 20)).As(out textNet),
    };

    /// <summary>
    /// Twelve rays, 30 degrees apart, fill the circle around the point where the stars and the
    /// middle of the mesh are too.
    /// </summary>
    static SceneObject Rays()
    {
        var rays = new SceneObject("Rays", Place.Center(0, 0).Offset(CreatureX, GroundY + 150));
        for (var i = 0; i < 12; i++)
        {
            // The pivot is the middle of the lower edge, so the rotation fans the rays out from
            // one point instead of turning each about its own middle.
            var ray = new SceneObject("Ray", Place.Center(76, 620).Around(0.5f, 0)) { new Image { Sprite = Look.Art("CaptureRay"), Tint = Color.Hex("#fff3b0").WithAlpha(0.75f), TakesPointer = false } };
            ray.Transform.LocalRotation = i * 30;
            rays.Add(ray);
        }
        return rays;
    }

    /// <summary>
    /// Runs once each time: 26, 14 and 14 stars at 0, 0.25 and 0.5 seconds. The last live for up to
    /// 1.3 seconds, so all are gone after 1.8. The Caught clip switches this on at 0.05 seconds and
    /// reports its end at 2.2, which leaves the stars time to finish.
    /// </summary>
    static SceneObject Stars() => new("Stars", Place.Center(0, 0).Offset(CreatureX, GroundY + 150))
    {
        new ParticleRenderer
        {
            Sprite = Look.Art("Star"),
            Loops = false,
            Bursts = { new(0, 26), new(0.25f, 14), new(0.5f, 14) },
            SourceSize = new Vector2(180, 120),
            Life = (0.7f, 1.3f),
            Speed = (220, 620),
            Drag = 1.4f,
            Gravity = new Vector2(0, -520),
            Size = (22, 54),
            Spin = (-260, 260),
            SizeOverLife = [0.4f, 1, 0.9f, 0],
            ColorOverLife = [Color.White],
            Unscaled = true,
        },
    };
}
