namespace Engine;

/// <summary>Arranges the children of its object. Those that are inactive take no room.</summary>
public abstract class LayoutGroup : Component, ILayoutElement
{
    Edges padding;
    Align align = Align.TopLeft;

    /// <summary>The distance that the children keep from the edges.</summary>
    public Edges Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children are when there is more room than they need.</summary>
    public Align Align { get => align; set => Set(ref align, value); }

    public abstract float MinWidth { get; }
    public abstract float PreferredWidth { get; }
    public abstract float MinHeight(float width);
    public abstract float PreferredHeight(float width);

    internal abstract void Arrange();

    protected internal override void WhenEnabled() => CanvasLayout.Join(this);
    protected internal override void WhenDisabled() => CanvasLayout.Leave(this);

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Running) CanvasLayout.MarkChanged(SceneObject);
    }

    /// <summary>The room inside the padding. Its lower corner is counted from the upper left of the group, downwards.</summary>
    private protected Rect Inner
    {
        get
        {
            var size = SceneObject.RectTransform!.Size;
            return new Rect(padding.Left, padding.Top, MathF.Max(0, size.X - padding.Width), MathF.Max(0, size.Y - padding.Height));
        }
    }

    private protected static bool Counts(SceneObject child) =>
        child.Active && child.RectTransform is not null && Wishes.Hint(child) is not { StandsFree: true };

    /// <summary>Places a child by its distance from the left and upper edge. Whether it hangs on one edge or on both stays as it is.</summary>
    private protected void Put(SceneObject child, float left, float top, float width, float height)
    {
        var rect = child.RectTransform!;
        var outer = SceneObject.RectTransform!.Size;
        var pivot = rect.Pivot;
        var x = left + width * pivot.X;
        var y = top + height * (1 - pivot.Y);
        var (spansWidth, spansHeight) = (rect.SpansWidth, rect.SpansHeight);
        rect.Place = new Place(
            new Vector2(0, spansHeight ? 0 : 1),
            new Vector2(spansWidth ? 1 : 0, 1),
            pivot,
            new Vector2(spansWidth ? x - outer.X * pivot.X : x, spansHeight ? outer.Y * (1 - pivot.Y) - y : -y),
            new Vector2(spansWidth ? width - outer.X : width, spansHeight ? height - outer.Y : height));
        CanvasLayout.ArrangeInside(child);
    }
}
