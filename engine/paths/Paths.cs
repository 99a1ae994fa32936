namespace Engine;

/// <summary>Answers path queries and moves agents.</summary>
public static class Paths
{
    internal static void Step() { }

    internal static void Reset() { }
}
