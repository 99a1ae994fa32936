namespace Engine;

/// <summary>The place of a canvas object: a rectangle that hangs on fractions of its parent's rectangle.</summary>
public class RectTransform : Transform
{
    Place place;

    public RectTransform() : this(Place.Center(100, 100)) { }

    public RectTransform(Place place) => this.place = place;

    /// <summary>All of it at once.</summary>
    public Place Place
    {
        get => place;
        set
        {
            if (place == value) return;
            var resized = place.AnchorMin != value.AnchorMin || place.AnchorMax != value.AnchorMax || place.ExtraSize != value.ExtraSize || place.Pivot != value.Pivot;
            place = value;
            if (resized) MarkResized();
            else MarkMoved();
        }
    }

    /// <summary>The fractions of the parent's rectangle that the own corners hang on.</summary>
    public Vector2 AnchorMin { get => place.AnchorMin; set => Place = place with { AnchorMin = value }; }
    public Vector2 AnchorMax { get => place.AnchorMax; set => Place = place with { AnchorMax = value }; }

    /// <summary>The point of the own rectangle, in fractions, that is placed, turned and scaled about.</summary>
    public Vector2 Pivot { get => place.Pivot; set => Place = place with { Pivot = value }; }

    /// <summary>Where the pivot is, seen from the anchors.</summary>
    public Vector2 AnchoredPosition { get => place.Position; set => Place = place with { Position = value }; }

    /// <summary>How much larger the rectangle is than the span of its anchors.</summary>
    public Vector2 ExtraSize { get => place.ExtraSize; set => Place = place with { ExtraSize = value }; }

    public Vector2 Size
    {
        get => (place.AnchorMax - place.AnchorMin) * ParentSize + place.ExtraSize;
        set => ExtraSize = value - (place.AnchorMax - place.AnchorMin) * ParentSize;
    }

    public float Width { get => Size.X; set => Size = new Vector2(value, Size.Y); }
    public float Height { get => Size.Y; set => Size = new Vector2(Size.X, value); }

    /// <summary>The own rectangle in own coordinates: the pivot is at 0, 0.</summary>
    public Rect Rect
    {
        get
        {
            var size = Size;
            return new Rect(-place.Pivot * size, size);
        }
    }

    /// <summary>The upright rectangle in the world that holds it.</summary>
    public Rect WorldRect => Rect.Transformed(ToWorld);

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + place.Position, base.LocalPosition.Z);
        set
        {
            base.LocalPosition = new Vector3(0, 0, value.Z);
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
        }
    }

    internal bool SpansWidth => place.AnchorMin.X != place.AnchorMax.X;
    internal bool SpansHeight => place.AnchorMin.Y != place.AnchorMax.Y;

    /// <summary>How many running components arrange what is below or fit this to it.</summary>
    internal int Arrangers;
    internal bool ArrangeIsDue;

    /// <summary>Grows when the size may have changed.</summary>
    public int SizeVersion { get; private set; }

    internal void MarkResized()
    {
        SizeVersion++;
        MarkMoved();
        if (SceneObject is null) return;
        if (Arrangers > 0) CanvasLayout.MarkChanged(SceneObject);
        else CanvasLayout.MarkChildrenChanged(SceneObject.Parent);
        foreach (var child in SceneObject.ChildList)
            if (child.Transform is RectTransform rect) rect.MarkResized();
    }

    /// <summary>Set on the rectangle of a canvas that fills the view of a camera.</summary>
    internal Canvas? FillsView;

    private protected override Matrix3x2 Outer => FillsView?.ViewToWorld ?? base.Outer;

    Rect ParentRect =>
        FillsView is not null ? new Rect(-FillsView.Size / 2, FillsView.Size)
        : SceneObject?.Parent?.Transform is RectTransform parent ? parent.Rect
        : default;

    Vector2 ParentSize => ParentRect.Size;

    Vector2 AnchorPoint
    {
        get
        {
            var outer = ParentRect;
            return outer.Min + outer.Size * Vector2.Lerp(place.AnchorMin, place.AnchorMax, place.Pivot);
        }
    }
}
