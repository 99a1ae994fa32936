/*
 * Takes the greatest selected value, or the given default for an empty source; the source is
 * enumerated twice, by Any and then by Max.
 */
namespace System.Linq;

public static class LinqExtensions
{
    public static TResult MaxOrDefault<TSource, TResult>(this IEnumerable<TSource> source, Func<TSource, TResult> selector, TResult defaultValue) =>
        source.Any() ? source.Max(selector) : defaultValue;
}
