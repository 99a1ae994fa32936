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
}
