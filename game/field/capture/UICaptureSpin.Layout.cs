public partial class UICaptureSpin : IWidget
{
    /// <summary>
    /// Indexed by the number behind NetRarity, so the order must follow that enum, and a value
    /// above 3 would throw in ColorOf.
    /// </summary>
    static readonly Color[] colors = [Color.Hex("#f3d9a8"), Color.Hex("#a9e08e"), Color.Hex("#9fd8f7"), Color.Hex("#d4b0ff")];

    /// <summary>The better the net, the more it stands out.</summary>
    public static Color ColorOf(NetRarity net) => colors[(int)net];

    /// <summary>
    /// The pointer hangs inside Result because two rotations add up: SetSpinResult turns the outer
    /// object to the chosen net, while the spin turns the pointer itself down to 0, where it lies
    /// on that net. It turns about a point 0.2857 of its length from one end, 80 of 280.
    /// </summary>
    public SceneObject Layout()
    {
        // One element for each row of the table, in the same order, so that an index means the
        // same net in both. With 8 rows, index 3 stands at 360 / 8 * 3 = 135 degrees.
        var wheel = new SceneObject("Wheel", Place.Fill) { Look.Elements(Table.FieldCaptureSpin.Values.Count, out uiElements) };
        return new SceneObject(nameof(UICaptureSpin), Place.Center(440, 440))
        {
            this,
            wheel,
            new SceneObject("Rim", Place.Fill) { new Image { Sprite = Look.Art("CaptureRim"), TakesPointer = false } },
            new SceneObject("Result", Place.Center(0, 0))
            {
                new SceneObject("Pointer", Place.Center(80, 280).Around(0.5f, 0.2857f)) { new Image { Sprite = Look.Art("CapturePointer"), TakesPointer = false } }.As(out pointer),
            }.As(out offset),
        };
    }
}

public partial class UICaptureSpinElement : IWidget
{
    /// <summary>
    /// Turns about the middle of one edge, which lies at the wheel's centre, so the rotation set in
    /// UICaptureSpin.Initialize fans the wedges out.
    /// </summary>
    public SceneObject Layout() => new("Net", Place.Center(124, 200).Around(0.5f, 0))
    {
        this,
        new Image { Sprite = Look.Art("CaptureWedge"), Dark = Look.Ink, TakesPointer = false }.As(out imageGround),
        Look.Icon(Place.Top(58, 58).Offset(0, -32)).As(out imageIcon),
    };
}
