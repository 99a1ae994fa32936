namespace Engine;

/// <summary>Arranges what layout groups hold.</summary>
static class CanvasLayout
{
    /// <summary>The object has something new to say about the room that it would like.</summary>
    internal static void MarkChanged(SceneObject o) { }

    internal static void Step() { }

    internal static void Reset() { }
}
