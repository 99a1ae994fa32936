/*
 * Picks random elements from sequences, searches, sorts and folds them, and settles results for
 * edge cases such as an empty input. The random picks share one generator, and the pick with an
 * excluded value narrows the collection first and then hands over to the plain one. Methods that
 * return a list build it at once, so later changes to the source don't reach it.
 */
namespace Bremik;

public static partial class ExtentionMethod
{
    /// <summary>
    /// Seeded apart from UtilRandom and Rands, so setting their seeds does not repeat these draws.
    /// </summary>
    static readonly Random _rand = new();

    public static T GetRandomValue<T>(this IEnumerable<T> sequence)
    {
        var list = sequence.ToList();
        // Next(0) gives 0, which is no valid index in an empty list, hence the check before the
        // draw.
        return list.Count == 0 ? default : list[_rand.Next(list.Count)];
    }

    /// <summary>Any but the excluded value, as long as there is another.</summary>
    public static T GetRandomValue<T>(this ICollection<T> collection, T excluded)
    {
        // Drops all values equal to the excluded one: 3, 3, 5 without 3 leaves only 5. With 3, 3
        // nothing is left, so the draw falls back to the whole collection and returns 3.
        var others = collection.Where(value => !Equals(value, excluded)).ToList();
        return others.Count > 0 ? others.GetRandomValue() : collection.GetRandomValue();
    }

    /// <summary>Without an excluded text any of them, null included.</summary>
    public static string GetRandomValue(this ICollection<string> collection, string excluded) =>
        excluded is null ? collection.GetRandomValue() : collection.GetRandomValue<string>(excluded);

    /// <summary>
    /// Null counts as empty here, so callers need no null check of their own.
    /// </summary>
    public static bool IsEmpty<T>(this IEnumerable<T> sequence) => sequence is null || !sequence.Any();
    public static bool IsValid<T>(this IEnumerable<T> sequence) => !sequence.IsEmpty();

    /// <summary>The first that is not null.</summary>
    public static TSource GetFirst<TSource>(this IEnumerable<TSource> sequence) => sequence.FirstOrDefault(value => value is not null);

    /// <summary>
    /// Gives default when nothing matches; for an int that is 0, which looks the same as a 0 that
    /// was found.
    /// </summary>
    public static TSource Find<TSource>(this IEnumerable<TSource> sequence, Func<TSource, bool> predicate) => sequence.FirstOrDefault(predicate);

    /// <summary>A sorted copy.</summary>
    public static List<TSource> Sort<TSource>(this IEnumerable<TSource> sequence, Comparison<TSource> comparison)
    {
        var list = sequence.ToList();
        // This is the list's own Sort, not a call back into this method. It is unstable: elements
        // that compare as equal may change their order.
        list.Sort(comparison);
        return list;
    }

    /// <summary>
    /// With three elements 0 leads to 1 and 2 leads back to 0. An empty sequence gives 0 too, which
    /// is then no valid index.
    /// </summary>
    public static int NextInCycle<T>(this int current, IEnumerable<T> sequence) => current + 1 < sequence.Count() ? current + 1 : 0;

    public static void ForReverse<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        // Going down by index lets the action remove the current element from a list without
        // shifting those still to come. A sequence without an index is walked from its start again
        // for every element.
        for (var i = sequence.Count() - 1; i >= 0; i--) action(sequence.ElementAt(i));
    }

    /// <summary>Null for a null list.</summary>
    public static TSource Last<TSource>(IList<TSource> list) => list is null ? default : list[list.Count - 1];

    /// <summary>
    /// Without "this" on the parameter it is no extension method, so the call on the sequence
    /// reaches the standard operation instead of itself.
    /// </summary>
    public static bool All<TSource>(IEnumerable<TSource> sequence, Func<TSource, bool> predicate) => sequence.All(predicate);

    public static bool Contains<TSource>(IEnumerable<TSource> sequence, TSource value) => sequence.Contains(value);

    /// <summary>Unlike the standard operation, this keeps repetitions.</summary>
    public static List<TSource> Except<TSource>(IEnumerable<TSource> first, IEnumerable<TSource> second) =>
        [.. first.Where(value => !second.Contains(value))];

    /// <summary>
    /// The selector runs for all elements right here, not when the result is read.
    /// </summary>
    public static List<TResult> Select<TSource, TResult>(IEnumerable<TSource> sequence, Func<TSource, TResult> selector) =>
        [.. sequence.Select(selector)];

    /// <summary>Wraps around where the standard operation fails.</summary>
    public static int Sum<TSource>(IEnumerable<TSource> sequence, Func<TSource, int> selector) =>
        sequence.Aggregate(0, (sum, value) => unchecked(sum + selector(value)));

    /// <summary>The lowest integer for an empty sequence.</summary>
    public static int Max<TSource>(IEnumerable<TSource> sequence, Func<TSource, int> selector) =>
        sequence.Aggregate(int.MinValue, (max, value) => Math.Max(max, selector(value)));

    /// <summary>The highest integer for an empty sequence.</summary>
    public static int Min<TSource>(IEnumerable<TSource> sequence, Func<TSource, int> selector) =>
        sequence.Aggregate(int.MaxValue, (min, value) => Math.Min(min, selector(value)));
}
