namespace Vantor;

/// <summary>Compares enumeration values by their number, without allocating.</summary>
public class EnumCompare<T> : IEqualityComparer<T> where T : struct, Enum
{
    public bool Equals(T x, T y) => EqualityComparer<T>.Default.Equals(x, y);

    public int GetHashCode(T obj) => obj.GetHashCode();
}
