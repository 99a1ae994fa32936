namespace Engine;

/// <summary>The kinds of ground by name. The game names its own at the start.</summary>
public static class PathAreas
{
    static string[] names = ["Walkable", "Not Walkable"];

    /// <summary>Gives the names of areas 0, 1, 2 and so on.</summary>
    public static void Set(params ReadOnlySpan<string> areas) => names = areas.ToArray();

    /// <summary>-1 for a name that no area has.</summary>
    public static int Find(string name) => Array.IndexOf(names, name);
}
