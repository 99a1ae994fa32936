/*
 * Lists an enum's values through Enum.GetValues, in unsigned order.
 */
namespace Bremik;

public static class EnumUtil
{
    public static IEnumerable<T> GetValues<T>() where T : struct, Enum => Enum.GetValues<T>();
}
