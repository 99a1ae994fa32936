namespace Vantor;

public static class ArrayExtensions
{
    /// <summary>Draws the shuffles; tests put a seeded one here.</summary>
    public static System.Random rand = new();

    static readonly List<int> indexList = [];

    public static bool Exist<T>(this T[] variable, Predicate<T> match) => variable != null && Array.Exists(variable, match);

    /// <summary>Calls the action with each index and element.</summary>
    public static void For<T>(this T[] variable, Action<int, T> action)
    {
        if (action == null) return;
        for (var i = 0; i < variable.Length; i++) action(i, variable[i]);
    }

    public static T GetFirst<T>(this T[] variable) => variable is { Length: > 0 } ? variable[0] : default;

    public static T GetLast<T>(this T[] variable) => variable is { Length: > 0 } ? variable[^1] : default;

    public static T GetLast<T>(this T[] variable, Predicate<T> match) => variable == null ? default : Array.FindLast(variable, match);

    public static T Random<T>(this T[] variable) => variable is { Length: > 0 } ? variable[RandomSource.Global.Range(0, variable.Length)] : default;

    /// <summary>A random matching element, or the default. The test must not draw from an array this way itself.</summary>
    public static T Random<T>(this T[] variable, Predicate<T> match)
    {
        foreach (var i in ListExtensions.ShuffledIndices(indexList, variable.Length))
            if (match(variable[i])) return variable[i];
        return default;
    }

    /// <summary>Shuffles in place.</summary>
    public static void Shuffle<T>(this T[] variable) => ListExtensions.Shuffle(variable, rand);
}
