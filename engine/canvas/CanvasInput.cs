namespace Engine;

/// <summary>Turns pointer and keys into events of widgets.</summary>
static class CanvasInput
{
    internal static void Step() { }

    internal static void Reset() { }
}
