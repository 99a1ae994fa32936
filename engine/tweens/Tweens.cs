namespace Engine;

/// <summary>Moves all running tweens.</summary>
static class Tweens
{
    internal static void Step() { }

    internal static void Reset() { }
}
