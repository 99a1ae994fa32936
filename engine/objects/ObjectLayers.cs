namespace Engine;

/// <summary>The 32 layers of objects by name. The game names its own at the start.</summary>
public static class ObjectLayers
{
    static readonly string[] names = new string[32];

    static ObjectLayers() => Set("Default");

    /// <summary>Gives the names of layers 0, 1, 2 and so on.</summary>
    public static void Set(params ReadOnlySpan<string> layers)
    {
        Array.Fill(names, "");
        layers.CopyTo(names);
    }

    /// <summary>-1 for a name that no layer has.</summary>
    public static int Find(string name) => string.IsNullOrEmpty(name) ? -1 : Array.IndexOf(names, name);

    public static string NameOf(int layer) => names[layer];
}
