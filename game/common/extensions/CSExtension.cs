public static class CSExtension
{
    /// <summary>Whether an element matches; a null element counts as none.</summary>
    public static bool Contains<T>(this List<T> list, Predicate<T> predicate) where T : class => list.Find(predicate) != null;

    public static List<T> Swap<T>(this List<T> list, int lhs, int rhs)
    {
        (list[lhs], list[rhs]) = (list[rhs], list[lhs]);
        return list;
    }
}
