namespace Engine;

/// <summary>Says how much room it would like. Layout groups ask for the widths first and then, for the width given, the heights.</summary>
/// <remarks>When an answer changes, it tells <see cref="CanvasLayout.MarkChanged"/>.</remarks>
public interface ILayoutElement
{
    float MinWidth { get; }
    float PreferredWidth { get; }
    float MinHeight(float width);
    float PreferredHeight(float width);
}
