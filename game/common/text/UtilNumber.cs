/// <summary>Amounts, with a unit such as K from a thousand on.</summary>
public static class UtilNumber
{
    /// <summary>Off, amounts are written in full. The start of the game switches it on.</summary>
    public static bool useShortNumber;

    static readonly SortedList<float, string> s_shorts = new()
    {
        [1e3f] = "K",
        [1e6f] = "M",
        [1e9f] = "B",
        [1e12f] = "T",
        [1e15f] = "QA",
        [1e18f] = "QT",
    };

    /// <summary>The largest unit that the number reaches.</summary>
    public static bool TryGetShort(float number, out KeyValuePair<float, string> shorts)
    {
        for (var i = s_shorts.Count - 1; i >= 0; i--)
        {
            if (s_shorts.Keys[i] > Math.Abs(number)) continue;
            shorts = new KeyValuePair<float, string>(s_shorts.Keys[i], s_shorts.Values[i]);
            return true;
        }
        shorts = default;
        return false;
    }

    public static string ToString(int number, int decimals) => ToString((float)number, decimals);

    /// <summary>With at most so many decimals.</summary>
    public static string ToString(float number, int decimals) => useShortNumber && TryGetShort(number, out var unit)
        ? StringUtility.ToString(number / unit.Key, decimals) + unit.Value
        : StringUtility.ToString(number, decimals);

    /// <summary>With exactly so many decimals.</summary>
    public static string ToTruncate(float number, int decimals) => useShortNumber && TryGetShort(number, out var unit)
        ? StringUtility.Floor(number / unit.Key, decimals) + unit.Value
        : StringUtility.Floor(number, decimals);
}
