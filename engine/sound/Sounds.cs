namespace Engine;

/// <summary>Keeps the sound sources going.</summary>
static class Sounds
{
    internal static void Step() { }

    internal static void Reset() { }
}
