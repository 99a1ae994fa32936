namespace Engine;

/// <summary>Gives a direction: by a finger anywhere in its area, or by the arrow keys and WASD.</summary>
/// <remarks>Its child "Ring" comes up where it is touched, and the "Knob" inside follows the finger.</remarks>
public sealed class Joystick : Component, IPointerPress, IDraggable
{
    const float LooksEvery = 0.1f;

    RectTransform? ring, knob;
    Vector2 center, touch;
    bool isTouched, isOpen;
    int seenTree = -1;
    double looksAgainAt;

    /// <summary>So far from the middle the direction has its full length.</summary>
    public float Radius { get; set; } = 70;

    /// <summary>The middle of a drawn pad, in the world. Whoever touches one of its arrows pulls from there.</summary>
    public Vector2? Pad { get; set; }

    /// <summary>Turns touches into places; the main one unless set.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Of length 0 to 1.</summary>
    public Vector2 Direction { get; private set; }

    public void OnPointerDown(PointerEvent eventData)
    {
        isTouched = true;
        var place = PlaceOf(eventData);
        center = PadAround(place) ?? place;
        touch = (place - center) / Radius;
        Show();
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        isTouched = false;
        Show();
    }

    public void OnBeginDrag(PointerEvent eventData) { }

    public void OnDrag(PointerEvent eventData)
    {
        touch = (PlaceOf(eventData) - center) / Radius;
        Show();
    }

    protected internal override void WhenCreated()
    {
        if (Get<Graphic>() is null) SceneObject.Add(new Image { Tint = Color.Clear });
        ring = Parts.Find(SceneObject, "Ring");
        knob = Parts.Find(SceneObject, "Knob");
        Show();
    }

    protected internal override void EachFrame() => Direction = Short(isTouched ? touch : Keys);

    protected internal override void WhenDisabled()
    {
        isTouched = false;
        Direction = Vector2.Zero;
        Show();
    }

    /// <summary>Keys do what a finger could: nothing below a popup, and nothing while somebody writes.</summary>
    Vector2 Keys
    {
        get
        {
            var keys = Input.Axes;
            var free = keys != Vector2.Zero && CanvasInput.Enabled && !CanvasInput.IsWriting && IsOpen;
            return free ? keys : Vector2.Zero;
        }
    }

    /// <summary>Looked for again whenever something came or went, and now and then for what only faded.</summary>
    bool IsOpen
    {
        get
        {
            if (seenTree == World.TreeVersion && Time.UnscaledNow < looksAgainAt) return isOpen;
            (seenTree, looksAgainAt) = (World.TreeVersion, Time.UnscaledNow + LooksEvery);
            return isOpen = PointerTargets.IsOpen(Get<Graphic>()!);
        }
    }

    static Vector2 Short(Vector2 direction) => direction.LengthSquared() > 1 ? direction.Normalized() : direction;

    /// <summary>Its middle. Who touches that begins to pull from there like everywhere else.</summary>
    Vector2? PadAround(Vector2 place)
    {
        if (Pad is not { } pad) return null;
        var middle = Vector2.Transform(pad, Transform.ToLocal);
        return Vector2.Distance(middle, place) / Radius is > 0.5f and < 1.8f ? middle : null;
    }

    Vector2 PlaceOf(in PointerEvent pointer) => Camera == null
        ? pointer.In(Transform)
        : Vector2.Transform(Camera!.ScreenToWorld(pointer.Position).XY(), Transform.ToLocal);

    void Show()
    {
        if (ring is null) return;
        ring.SceneObject.Active = isTouched;
        ring.LocalPosition = center.WithZ();
        if (knob is not null) knob.AnchoredPosition = Short(touch) * Radius;
    }
}
