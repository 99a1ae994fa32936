namespace Engine;

/// <summary>Where widgets are drawn. The usual one fills the view of the camera and hangs on it; a world canvas stands in the scene.</summary>
/// <remarks>Layouts are made for 1280 × 720 units; a view of another shape is larger in one direction, never smaller.</remarks>
public sealed class Canvas : Component, ISorted
{
    public static Vector2 ReferenceSize { get; } = new(1280, 720);

    bool inWorld, ownSorting = true;
    Camera? camera;
    Transform? followed;
    string? sortingLayer;
    int sortingOrder;

    /// <summary>Placed by its own transform instead of by the camera.</summary>
    public bool InWorld
    {
        get => inWorld;
        set
        {
            inWorld = value;
            if (SceneObject is not null) Hang();
        }
    }

    /// <summary>The camera that it hangs on and that turns touches into its space; the main one unless set.</summary>
    public Camera? Camera
    {
        get => camera == null ? Engine.Camera.Main : camera;
        set
        {
            camera = value;
            if (SceneObject is not null) Hang();
        }
    }

    /// <summary>On a canvas inside another one: sorted on its own instead of with its parent.</summary>
    public bool OwnSorting { get => ownSorting; set => Sorting.Set(ref ownSorting, value); }
    public string? SortingLayer { get => sortingLayer; set => Sorting.Set(ref sortingLayer, value); }
    public int SortingOrder { get => sortingOrder; set => Sorting.Set(ref sortingOrder, value); }

    /// <summary>In its own units.</summary>
    public Vector2 Size
    {
        get
        {
            if (inWorld) return SceneObject.RectTransform?.Size ?? Vector2.Zero;
            var shape = Screen.Aspect;
            return shape >= ReferenceSize.X / ReferenceSize.Y
                ? new Vector2(ReferenceSize.Y * shape, ReferenceSize.Y)
                : new Vector2(ReferenceSize.X, ReferenceSize.X / shape);
        }
    }

    /// <summary>The root canvas around an object, or null.</summary>
    public static Canvas? RootOf(SceneObject o)
    {
        Canvas? root = null;
        for (var at = o; at is not null; at = at.Parent)
            if (at.Get<Canvas>() is { } found) root = found;
        return root;
    }

    protected internal override void WhenCreated() => Hang();

    protected internal override void WhenDestroyed() => followed?.Followers?.Remove(Transform);

    internal void MarkChanged() => SceneObject.RectTransform?.MarkResized();

    internal Matrix3x2 ViewToWorld
    {
        get
        {
            var by = Camera;
            if (by == null) return Matrix3x2.Identity;
            if (!ReferenceEquals(followed, by!.Transform)) Follow(by.Transform);
            var at = by.Transform.Position;
            var scale = by.Size * 2 / Size.Y;
            return new Matrix3x2(scale, 0, 0, scale, at.X, at.Y);
        }
    }

    void Hang()
    {
        if (SceneObject.RectTransform is not { } rect) throw new InvalidOperationException($"{this} needs a rectangle: give its object a Place.");
        var hangs = !inWorld && SceneObject.Parent?.InParents<Canvas>(inactive: true) is null;
        rect.FillsView = hangs ? this : null;
        rect.MarkResized();
    }

    void Follow(Transform target)
    {
        followed?.Followers?.Remove(Transform);
        followed = target;
        (target.Followers ??= []).Add(Transform);
    }
}
