namespace Engine;

/// <summary>Gives its object the size that the content prefers. A side that hangs on both edges of the parent stays as it is.</summary>
public sealed class FitContent : Component
{
    bool width = true, height = true;

    public bool Width { get => width; set => Set(ref width, value); }
    public bool Height { get => height; set => Set(ref height, value); }

    internal bool FitsWidth => width && !SceneObject.RectTransform!.SpansWidth;
    internal bool FitsHeight => height && !SceneObject.RectTransform!.SpansHeight;

    protected internal override void WhenEnabled() => CanvasLayout.Join(this);
    protected internal override void WhenDisabled() => CanvasLayout.Leave(this);

    internal void Fit()
    {
        var rect = SceneObject.RectTransform!;
        if (FitsWidth) rect.Width = Wishes.Width(SceneObject);
        if (FitsHeight) rect.Height = Wishes.Height(SceneObject, rect.Width);
    }

    void Set(ref bool field, bool value)
    {
        field = value;
        if (Running) CanvasLayout.MarkChanged(SceneObject);
    }
}
