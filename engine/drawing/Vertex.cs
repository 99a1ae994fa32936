using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a drawn triangle. Its colours are not multiplied by alpha; the window does that.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector2 Position;
    public Vector2 Uv;
    public Color32 Tint;
    /// <summary>Takes the place of the drawing's dark parts; its alpha says how much the lightest parts keep.</summary>
    public Color32 Dark;
    /// <summary>The fill colour, with its phase as alpha.</summary>
    public Color32 Fill;
    /// <summary>Gray in R, glow in G.</summary>
    public Color32 Effect;
}
