namespace Engine;

/// <summary>Advances skeletons that move by themselves.</summary>
static class Skeletons
{
    internal static void Step() { }

    internal static void Reset() { }
}
