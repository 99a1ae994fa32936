/*
 * Turns stat values into the text that screens show. The overloads that take a stat, a global stat
 * or an option key only look up the format in that table's row; one switch then writes the number.
 * The invariant culture is used throughout, so the decimal mark is a point whatever the device's
 * language. A key without a row fails here, because the row is read without a null check.
 */
using System.Globalization;

/// <summary>How screens write the values of stats.</summary>
public static class StatUtility
{
    public const string TEXT_SPACE = " ";
    public const string TEXT_PLUS = "+";
    public const string COLOR_BEGIN_YELLOW = "<color=yellow>";
    public const string COLOR_END = "</color>";

    const int FloatDigits = 3;

    /// <summary>
    /// Percent values are stored as shares: 0.25 is written "25%". Flat and Percent round to whole
    /// numbers, while Float keeps three digits and cuts the rest.
    /// </summary>
    public static string Format(float value, StatFormat format, int precision) => format switch
    {
        StatFormat.Flat => string.Format(CultureInfo.InvariantCulture, "{0:F0}", value),
        StatFormat.Percent => string.Format(CultureInfo.InvariantCulture, "{0:F0}%", value * 100),
        StatFormat.Float => ToFixedTruncate(value, FloatDigits),
        _ => throw new ArgumentException($"Stats aren't written as {format}.", nameof(format)),
    };

    /// <summary>"Attack +12", with the value in yellow on request.</summary>
    public static string Format(StatType statType, float value, bool hasColor)
    {
        var bonus = TEXT_PLUS + Format(statType, value);
        return Localize.Get(Table.Stat.GetData(statType).name) + TEXT_SPACE + (hasColor ? COLOR_BEGIN_YELLOW + bonus + COLOR_END : bonus);
    }

    public static string Format(StatType statType, Stat stat) => Format(statType, stat.Value);

    public static string Format(StatType statType, float value) => Format(value, Table.Stat.GetData(statType).format, 0);

    public static string Format(GlobalStat statType, float value) => Format(value, Table.GlobalStat.GetData(statType).format, 0);

    /// <summary>In the format of an artifact's option.</summary>
    public static string Format(string option, float value) => Format(value, Table.Option.GetData(option).format, 0);

    /// <summary>Digits that don't fit are cut, not rounded.</summary>
    public static string ToFixedTruncate(float value, int precision)
    {
        // With precision 3, 1.2345 becomes 1234.5, is floored to 1234 and comes out as "1.234".
        var scale = MathF.Pow(10, precision);
        return (MathF.Floor(scale * value) / scale).ToString("F" + precision, CultureInfo.InvariantCulture);
    }

    public static string ToAbbreviation(StatType type) => Table.Stat.GetData(type).abbreviation;
}
