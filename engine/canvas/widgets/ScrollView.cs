namespace Engine;

/// <summary>A window on its child "Content", which is moved by dragging, flicking and the wheel.</summary>
/// <remarks>Content that is larger than the window fills it; smaller content sits at the top left.</remarks>
public class ScrollView : Component, IDraggable, IWheelTarget
{
    /// <summary>How far a notch of the wheel moves the content.</summary>
    const float WheelStep = 110;

    Vector2 velocity, wheelLeft, held, last;
    bool isHeld;

    /// <summary>Somebody drags it.</summary>
    public bool IsHeld => isHeld;

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Goes on by itself after a flick.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Can be pulled a little beyond its edges and springs back.</summary>
    public bool Elastic { get; set; } = true;

    /// <summary>Hears each new <see cref="Position"/>.</summary>
    public Action<Vector2>? Scrolled { get; set; }

    public RectTransform Content { get; set; } = null!;

    /// <summary>Of the content, in canvas units a second.</summary>
    public Vector2 Velocity { get => velocity; set => velocity = value; }

    /// <summary>Which part is seen: from 0 at the left to 1 at the right, and from 0 at the bottom to 1 at the top.</summary>
    public Vector2 Position
    {
        get
        {
            var hidden = Hidden;
            var at = (Window.Min - Shown.Min) / Vector2.Max(hidden, Vector2.One);
            return new Vector2(hidden.X > 0 ? at.X : 0, hidden.Y > 0 ? at.Y : 1);
        }
        set
        {
            Stop();
            Move((Position - value) * Hidden);
            Move(Return);
        }
    }

    /// <summary>How much of the content there is room for, in each direction.</summary>
    public Vector2 SeenPart => Vector2.Min(Vector2.One, Window.Size / Vector2.Max(Shown.Size, Vector2.One));

    public void Stop() => velocity = wheelLeft = Vector2.Zero;

    /// <summary>Moves the content just as far as it takes to see this part of it.</summary>
    public void Show(RectTransform part)
    {
        var own = SceneObject.RectTransform!;
        var (min, max) = (Inside(part.Rect.Min), Inside(part.Rect.Max));
        var (window, by) = (Window, Vector2.Zero);
        by.X = min.X < window.Left ? window.Left - min.X : -Math.Clamp(max.X - window.Right, 0, min.X - window.Left);
        by.Y = max.Y > window.Top ? window.Top - max.Y : Math.Clamp(window.Bottom - min.Y, 0, window.Top - max.Y);
        if (by.LengthSquared() < 1) return;
        Stop();
        Move(by);
        Move(Return);

        Vector2 Inside(Vector2 point) => own.WorldToLocal(part.LocalToWorld(point.WithZ())).XY();
    }

    public void OnGrip(PointerEvent eventData)
    {
        // Who catches a list in full flight doesn't mean the button that happens to be there.
        if (velocity.Length() > 150) Grip.DropClick();
        Stop();
        WhenGripped();
    }

    private protected virtual void WhenGripped() { }

    /// <summary>Leaves a drag across its direction to the view around it.</summary>
    public bool TakesDrag(PointerEvent eventData)
    {
        var moved = Vector2.Abs(eventData.Position - eventData.PressedAt);
        return Horizontal && Vertical || (moved.X > moved.Y ? Horizontal : Vertical);
    }

    public void OnBeginDrag(PointerEvent eventData)
    {
        isHeld = true;
        held = Content.AnchoredPosition - eventData.In(Transform);
        last = Content.AnchoredPosition;
    }

    public void OnDrag(PointerEvent eventData)
    {
        if (!isHeld) return;
        Move(held + eventData.In(Transform) - Content.AnchoredPosition);
        var beyond = -Return;
        Move((Elastic ? Resist(beyond) : Vector2.Zero) - beyond);
    }

    public void OnEndDrag(PointerEvent eventData) => isHeld = false;

    /// <summary>A view that has nothing to scroll up or down leaves the wheel to one around it that does.</summary>
    public bool TakesWheel(PointerEvent eventData) =>
        Vertical && Hidden.Y > 0 || SceneObject.Parent?.InParents<ScrollView>() is not { Vertical: true };

    public void OnWheel(PointerEvent eventData) =>
        wheelLeft += (Vertical ? new Vector2(0, -1) : new Vector2(1, 0)) * eventData.Wheel * WheelStep;

    protected internal override void WhenCreated()
    {
        Content ??= Parts.Find(SceneObject, "Content") ?? MakeContent();
        SceneObject.GetOrAdd<Mask>();
        // Something has to be there to be touched between the widgets of the content.
        if (Get<Graphic>() is null) SceneObject.Add(new Image { Tint = Color.Clear });
    }

    protected internal override void WhenDisabled()
    {
        isHeld = false;
        Stop();
    }

    protected internal override void EachFrame()
    {
        var step = Time.UnscaledStep;
        if (step <= 0) return;
        if (isHeld) velocity = Vector2.Lerp(velocity, (Content.AnchoredPosition - last) / step, 1 - MathF.Exp(-step * 25));
        else Glide(step);
        if (Content.AnchoredPosition == last) return;
        last = Content.AnchoredPosition;
        Listeners.Call(Scrolled, Position, this);
    }

    /// <summary>Moves the content, in the directions that are allowed.</summary>
    private protected void Move(Vector2 by)
    {
        if (!Horizontal) by.X = 0;
        if (!Vertical) by.Y = 0;
        if (by != Vector2.Zero) Content.AnchoredPosition += by;
    }

    private protected Rect Window => SceneObject.RectTransform!.Rect;

    /// <summary>The content inside the own rectangle.</summary>
    private protected Rect Shown
    {
        get
        {
            var rect = Content.Rect;
            var scale = Content.LocalScale.XY();
            return new Rect(Content.LocalPosition.XY() + rect.Min * scale, rect.Size * scale);
        }
    }

    private protected Vector2 Hidden => Vector2.Max(Vector2.Zero, Shown.Size - Window.Size);

    /// <summary>The way back to where nothing but content is seen.</summary>
    Vector2 Return
    {
        get
        {
            var (window, shown) = (Window, Shown);
            var x = shown.Left > window.Left || shown.Width <= window.Width ? window.Left - shown.Left : MathF.Max(0, window.Right - shown.Right);
            var y = shown.Top < window.Top || shown.Height <= window.Height ? window.Top - shown.Top : MathF.Min(0, window.Bottom - shown.Bottom);
            return new Vector2(Horizontal ? x : 0, Vertical ? y : 0);
        }
    }

    void Glide(float step)
    {
        if (wheelLeft != Vector2.Zero) Turn(step);
        var home = Return;
        if (velocity != Vector2.Zero)
        {
            if (!Inertia) velocity = Vector2.Zero;
            velocity *= new Vector2(Slowing(home.X, step), Slowing(home.Y, step));
            if (velocity.LengthSquared() < 25) velocity = Vector2.Zero;
            Move(velocity * step);
            home = Return;
        }
        if (home == Vector2.Zero) return;
        var isClose = home.LengthSquared() < 0.05f;
        Move(Elastic && !isClose ? home * (1 - MathF.Exp(-step * 14)) : home);
        if (!Elastic || isClose) velocity = Vector2.Zero;
    }

    void Turn(float step)
    {
        var part = wheelLeft.LengthSquared() < 1 ? wheelLeft : wheelLeft * (1 - MathF.Exp(-step * 18));
        wheelLeft -= part;
        Move(part);
        var home = Return;
        if (home == Vector2.Zero) return;
        Move(home);
        wheelLeft = Vector2.Zero;
    }

    /// <summary>What remains of the velocity: little beyond the edge.</summary>
    static float Slowing(float home, float step) => MathF.Exp(-step * (home == 0 ? 2 : 30));

    /// <summary>Beyond the edge the content follows the finger less and less.</summary>
    Vector2 Resist(Vector2 beyond)
    {
        var size = Vector2.Max(Window.Size, Vector2.One);
        var pull = Vector2.Abs(beyond) * 0.55f / size;
        return beyond * new Vector2(0.55f / (pull.X + 1), 0.55f / (pull.Y + 1));
    }

    RectTransform MakeContent()
    {
        var content = new SceneObject("Content", Vertical ? Place.TopStrip(0) : Place.LeftStrip(0));
        SceneObject.Add(content);
        return content.RectTransform!;
    }
}
