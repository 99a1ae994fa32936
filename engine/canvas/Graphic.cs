namespace Engine;

/// <summary>A widget that draws inside the rectangle of its object.</summary>
public abstract class Graphic : Renderer, ILayoutElement
{
    /// <summary>Off, the pointer reaches what lies behind it.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>The rectangle of its object, in own coordinates.</summary>
    public Rect Area => SceneObject.RectTransform?.Rect ?? default;

    public override Rect Bounds => Area.Transformed(Transform.ToWorld);

    public virtual float MinWidth => 0;
    public virtual float PreferredWidth => 0;
    public virtual float MinHeight(float width) => 0;
    public virtual float PreferredHeight(float width) => 0;

    /// <summary>Whether a point of the world lies on it. What is without size, as widgets are that will grow, covers none.</summary>
    public virtual bool Covers(Vector2 point) => Transform.ToWorld.GetDeterminant() != 0 && Area.Contains(Vector2.Transform(point, Transform.ToLocal));

    protected internal override void WhenCreated()
    {
        if (SceneObject.RectTransform is null) EngineLog.Error($"{this} has no rectangle to draw in: give its object a Place.");
    }

    /// <summary>What it would like to measure is another size now.</summary>
    protected void MarkPreferenceChanged()
    {
        if (SceneObject is { Lives: true }) CanvasLayout.MarkChanged(SceneObject);
    }
}
