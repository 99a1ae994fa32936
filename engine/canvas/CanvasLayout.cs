namespace Engine;

/// <summary>Arranges what layout groups hold.</summary>
static class CanvasLayout
{
    internal static void Step() { }

    internal static void Reset() { }
}
