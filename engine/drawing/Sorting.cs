namespace Engine;

/// <summary>The named layers of the picture from back to front. The game names its own at the start.</summary>
public static class SortingLayerNames
{
    static string[] names = ["Default"];

    public static IReadOnlyList<string> All => names;

    public static void Set(params string[] layers)
    {
        names = layers.Length > 0 ? layers : throw new ArgumentException("A picture needs a layer.", nameof(layers));
        World.TreeVersion++;
    }

    /// <summary>-1 for a name that no layer has.</summary>
    public static int Find(string? name) => name is null ? -1 : Array.IndexOf(names, name);
}

/// <summary>Has a place of its own in the order of the picture.</summary>
public interface ISorted
{
    /// <summary>Null: inside a canvas or a group as its neighbours, elsewhere "Default".</summary>
    string? SortingLayer { get; }
    int SortingOrder { get; }
}

/// <summary>Orders all that is drawn below it as one.</summary>
public sealed class SortingGroup : Component, ISorted
{
    string? layer;
    int order;

    public string? SortingLayer { get => layer; set => Sorting.Set(ref layer, value); }
    public int SortingOrder { get => order; set => Sorting.Set(ref order, value); }
}

static class Sorting
{
    public static void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        World.TreeVersion++;
    }
}
