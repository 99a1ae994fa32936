using System.Globalization;
using KOL.Vantor.Table;

/// <summary>How screens write the values of stats.</summary>
public static class StatUtility
{
    const int FloatDigits = 3;

    public static string Format(float value, StatFormat format, int precision) => format switch
    {
        StatFormat.Flat => string.Format(CultureInfo.InvariantCulture, "{0:F0}", value),
        StatFormat.Percent => string.Format(CultureInfo.InvariantCulture, "{0:F0}%", value * 100),
        StatFormat.Float => ToFixedTruncate(value, FloatDigits),
        _ => throw new ArgumentException($"Stats aren't written as {format}.", nameof(format)),
    };

    /// <summary>In the format of an artifact's option.</summary>
    public static string Format(string option, float value) => Format(value, Table.Option.GetData(option).format, 0);

    /// <summary>Digits that don't fit are cut, not rounded.</summary>
    public static string ToFixedTruncate(float value, int precision)
    {
        var scale = MathF.Pow(10, precision);
        return (MathF.Floor(scale * value) / scale).ToString("F" + precision, CultureInfo.InvariantCulture);
    }
}
