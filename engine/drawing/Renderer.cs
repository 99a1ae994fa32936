namespace Engine;

/// <summary>Draws something. It knows where it is seen and writes its triangles; order, clip and groups are not its business.</summary>
public abstract class Renderer : Component, ISorted
{
    string? sortingLayer;
    int sortingOrder, renderQueue;

    public Color Tint { get; set; } = Color.White;

    /// <summary>The colour that black becomes; (0, 0, 0, 0) changes nothing and white makes the whole drawing white.</summary>
    public Color Dark { get; set; } = Color.Clear;

    public Material? Material { get; set; }

    public string? SortingLayer { get => sortingLayer; set => Sorting.Set(ref sortingLayer, value); }
    public int SortingOrder { get => sortingOrder; set => Sorting.Set(ref sortingOrder, value); }

    /// <summary>At equal layer and order, a higher one covers a lower one, wherever they stand.</summary>
    public int RenderQueue { get => renderQueue; set => Sorting.Set(ref renderQueue, value); }

    /// <summary>What it covers in the world at most. Outside the view it isn't asked to draw.</summary>
    public abstract Rect Bounds { get; }

    /// <summary>Made of parts that cover each other: see-through, it is still one figure.</summary>
    protected internal virtual bool FadesAsOne => false;

    protected internal abstract void Draw(DrawList to);

    /// <summary>What a control makes of the colour while it is pressed or switched off.</summary>
    internal Color Shade = Color.White;

    /// <summary>The groups and the mask around it; kept up to date by the drawing order.</summary>
    internal CanvasGroup? Group;
    internal Mask? Mask;
}
