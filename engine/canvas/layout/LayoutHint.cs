namespace Engine;

/// <summary>Overrules what an object says about its size, or keeps it out of the layout group around it.</summary>
public sealed class LayoutHint : Component
{
    float? width, height;
    bool standsFree;

    /// <summary>Preferred instead of what the object itself would like.</summary>
    public float? Width { get => width; set => Set(ref width, value); }
    public float? Height { get => height; set => Set(ref height, value); }

    /// <summary>Left where its own place puts it.</summary>
    public bool StandsFree { get => standsFree; set => Set(ref standsFree, value); }

    protected internal override void WhenEnabled() => CanvasLayout.MarkChanged(SceneObject);
    protected internal override void WhenDisabled() => CanvasLayout.MarkChanged(SceneObject);

    void Set<T>(ref T field, T value)
    {
        field = value;
        if (Running) CanvasLayout.MarkChanged(SceneObject);
    }
}
