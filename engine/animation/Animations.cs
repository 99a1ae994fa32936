namespace Engine;

/// <summary>Advances animators and clips.</summary>
static class Animations
{
    internal static void Step() { }

    internal static void Reset() { }
}
