namespace KOL.Vantor.Table;

/// <summary>Numbers the different values of a column from 0 on as they appear.</summary>
public sealed class ColumnValues
{
    readonly Dictionary<object, int> numbers = [];

    public IReadOnlyCollection<object> All => numbers.Keys;

    /// <summary>-1 for no value.</summary>
    public int Number(object value)
    {
        if (value is null) return -1;
        if (!numbers.TryGetValue(value, out var number)) numbers[value] = number = numbers.Count;
        return number;
    }

    /// <summary>Whether they are members of an enumeration that follow each other without a gap.</summary>
    internal bool AreInARow(Type type, out int first)
    {
        first = 0;
        if (All.Count == 0 || !type.IsEnum || Enum.GetUnderlyingType(type) != typeof(int)) return false;
        (first, var last) = (int.MaxValue, int.MinValue);
        foreach (var value in All) (first, last) = (Math.Min(first, (int)value), Math.Max(last, (int)value));
        return (long)last - first + 1 == All.Count;
    }
}
