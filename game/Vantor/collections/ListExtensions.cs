using System.Collections;
using System.Runtime.InteropServices;

namespace Vantor;

public static class ListExtensions
{
    /// <summary>Draws the shuffles; tests put a seeded one here.</summary>
    public static System.Random rand = new();

    static readonly List<int> indexList = [];

    /// <summary>Makes a typed list hold what an untyped one holds.</summary>
    public static List<T> Cast<T>(this IList variable, ref List<T> list)
    {
        list.Clear();
        foreach (T element in variable) list.Add(element);
        return list;
    }

    /// <summary>Calls the action with each index and element, those included that the action adds.</summary>
    public static void For<T>(this List<T> variable, Action<int, T> action)
    {
        if (action == null) return;
        for (var i = 0; i < variable.Count; i++) action(i, variable[i]);
    }

    public static void ReverseFor<T>(this List<T> variable, Action<int, T> action)
    {
        if (action == null) return;
        for (var i = variable.Count - 1; i >= 0; i--) action(i, variable[i]);
    }

    public static T GetFirst<T>(this List<T> variable) => variable is { Count: > 0 } ? variable[0] : default;

    public static T GetLast<T>(this List<T> variable) => variable is { Count: > 0 } ? variable[^1] : default;

    public static T GetLast<T>(this List<T> variable, Predicate<T> match) => variable == null ? default : variable.FindLast(match);

    public static T Random<T>(this List<T> variable) => variable is { Count: > 0 } ? variable[RandomSource.Global.Range(0, variable.Count)] : default;

    /// <summary>A random matching element, or the default. The test must not draw from a list this way itself.</summary>
    public static T Random<T>(this List<T> variable, Predicate<T> match)
    {
        foreach (var i in ShuffledIndices(indexList, variable.Count))
            if (match(variable[i])) return variable[i];
        return default;
    }

    /// <summary>At most max matching elements, drawn at random, in a new list.</summary>
    public static List<T> RandomRange<T>(this List<T> variable, int max, Predicate<T> match) => variable.FindAll(match).RandomRange(max, false);

    /// <summary>At most max elements, drawn at random. Without isCopy the list itself is cut down to them.</summary>
    public static List<T> RandomRange<T>(this List<T> variable, int max, bool isCopy)
    {
        var drawn = isCopy ? [.. variable] : variable;
        drawn.Shuffle();
        drawn.RemoveRange(0, Math.Max(0, drawn.Count - max));
        return drawn;
    }

    /// <summary>Shuffles in place.</summary>
    public static void Shuffle<T>(this List<T> variable) => Shuffle(CollectionsMarshal.AsSpan(variable), rand);

    internal static void Shuffle<T>(Span<T> elements, System.Random rand)
    {
        for (var n = elements.Length; n > 1;)
        {
            var k = rand.Next(n--);
            (elements[n], elements[k]) = (elements[k], elements[n]);
        }
    }

    /// <summary>Fills a list with 0 to count - 1 in random order.</summary>
    internal static List<int> ShuffledIndices(List<int> indices, int count)
    {
        indices.Clear();
        for (var i = 0; i < count; i++) indices.Add(i);
        indices.Shuffle();
        return indices;
    }

    /// <summary>The text of each element, up to the first that has none.</summary>
    public static List<string> ToStringList(this IList variable)
    {
        var texts = new List<string>();
        foreach (var element in variable)
        {
            if (element == null) break;
            texts.Add(element.ToString());
        }
        return texts;
    }
}
