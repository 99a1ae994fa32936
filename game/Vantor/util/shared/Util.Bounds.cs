using System.Collections;

namespace Vantor;

public partial class Util
{
    /// <summary>A missing collection has no index that is in range.</summary>
    public static bool OutOfRange(int index, ICollection collection) => collection == null || OutOfRange(index, collection.Count);

    public static bool OutOfRange(int index, int count) => index < 0 || index >= count;

    public static bool OutOfRange(int x, int y, ICollection collection) => OutOfRange(y * x + y, collection);

    public static bool OutOfRangeReadOnly<T>(int index, IReadOnlyCollection<T> collection) =>
        collection == null || OutOfRange(index, collection.Count);

    /// <summary>The last index or one beyond it.</summary>
    public static bool IsLast(int index, ICollection collection) => index >= collection.Count - 1;

    public static bool IsNullOrEmpty(ICollection collection) => collection == null || collection.Count == 0;

    /// <summary>Both ends count as inside.</summary>
    public static bool IsInner(int value, int min, int max) => value >= min && value <= max;

    public static bool IsInner(float value, float min, float max) => value >= min && value <= max;

    /// <summary>0 of nothing is 0.</summary>
    public static float DivideByZero(float left, float right) => left == 0 ? 0 : left / right;
}
