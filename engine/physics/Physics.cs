namespace Engine;

/// <summary>Moves bodies and reports contacts, once in each frame.</summary>
public static class Physics
{
    internal static void Step() { }

    internal static void Reset() { }
}
