/*
 * Picks one element of an array by an index from the global random source.
 */
namespace Bremik;

public static class Extensions
{
    public static T GetRandom<T>(this T[] array) => array[RandomSource.Global.Range(0, array.Length)];
}
