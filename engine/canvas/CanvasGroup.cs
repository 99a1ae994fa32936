namespace Engine;

/// <summary>Fades everything below it together and says whether it takes part in pointer input.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off, the widgets below refuse input, but still cover what lies behind them.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Off, the pointer passes through to what lies behind.</summary>
    public bool BlocksPointer { get; set; } = true;

    /// <summary>The next group above it; kept up to date by the drawing order.</summary>
    internal CanvasGroup? Outer;

    internal float TotalAlpha
    {
        get
        {
            var alpha = 1f;
            for (var group = this; group is not null; group = group.Outer) alpha *= group.Alpha;
            return alpha;
        }
    }
}
