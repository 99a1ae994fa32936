namespace Vantor;

public static partial class Util
{
    /// <summary>Makes the first list hold what the second holds.</summary>
    public static void Copy<T>(List<T> lhs, List<T> rhs)
    {
        lhs.Clear();
        lhs.AddRange(rhs);
    }

    public static bool IsDistinct<T>(List<T> list) => new HashSet<T>(list).Count == list.Count;

    public static bool TryGetFirst<T>(List<T> list, out T element)
    {
        element = list.GetFirst();
        return list.Count > 0;
    }
}
