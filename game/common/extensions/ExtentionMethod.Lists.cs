/*
 * Helps with lists and maps: index checks, splitting, adding without duplicates, and maps that
 * keep a list of elements for each key. Split copies elements into new lists, while the methods
 * that add, remove or move change the collection they are given. AddClassify and RemoveClassify
 * return that same map, so calls can be chained.
 */
namespace Bremik;

public static partial class ExtentionMethod
{
    /// <summary>
    /// Null counts as out of range here, while GetItemOrDefault needs a list.
    /// </summary>
    public static bool OutOfRange<T>(this ICollection<T> collection, int index) => collection is null || index < 0 || index >= collection.Count;

    public static T GetItemOrDefault<T>(this IList<T> list, int index) => index >= 0 && index < list.Count ? list[index] : default;

    /// <summary>Parts of equal length; the last one also takes what is left over.</summary>
    public static List<List<T>> Split<T>(this List<T> list, int parts)
    {
        var split = new List<List<T>>();
        for (var i = 0; i < parts; i++)
        {
            // 7 elements in 3 parts give 2, 2 and 3; 2 elements in 3 parts give 0, 0 and 2.
            var from = i * (list.Count / parts);
            split.Add(list.GetRange(from, i == parts - 1 ? list.Count - from : list.Count / parts));
        }
        return split;
    }

    public static bool AddOnce<T>(this IList<T> list, T element)
    {
        if (list.Contains(element)) return false;
        list.Add(element);
        return true;
    }

    /// <summary>
    /// A key that is already there keeps its old value, and the result is false.
    /// </summary>
    public static bool AddOnce<T, TVal>(this IDictionary<T, TVal> map, T key, TVal value) => map.TryAdd(key, value);

    public static bool SafeRemove<T>(this IList<T> list, T element) => list.Remove(element);

    public static void SafeRemove<T, TVal>(this IDictionary<T, TVal> map, T key) => map.Remove(key);

    /// <summary>Moves an element to the end; one that isn't in the list stays out.</summary>
    public static void PushLast<T>(this IList<T> list, T element)
    {
        if (list.Remove(element)) list.Add(element);
    }

    public static Dictionary<T, List<U>> AddClassify<T, U>(this Dictionary<T, List<U>> map, T key, U element)
    {
        if (!map.TryGetValue(key, out var list)) map[key] = list = [];
        list.Add(element);
        return map;
    }

    public static Dictionary<T, List<U>> RemoveClassify<T, U>(this Dictionary<T, List<U>> map, T key, U element)
    {
        // The list stays in the map even when its last element goes.
        if (map.TryGetValue(key, out var list)) list.Remove(element);
        return map;
    }

    /// <summary>Appends so many zeros.</summary>
    public static void SetZero(this List<int> list, int count) => list.AddRange(new int[count]);
}
