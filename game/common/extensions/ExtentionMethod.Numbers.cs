using System.Globalization;

namespace Bremik;

public static partial class ExtentionMethod
{
    /// <summary>For texts of digits alone: nothing is checked.</summary>
    public static int ParseFast(this string text)
    {
        var value = 0;
        foreach (var c in text) value = unchecked(value * 10 + (int)char.GetNumericValue(c));
        return value;
    }

    /// <summary>A pattern that also finds the word with other signs between its letters.</summary>
    public static string GetRegexPatternIncludeNotWord(this string word) => string.Join(@"\W*", word.AsEnumerable());

    /// <summary>Carries a value from one range to another.</summary>
    public static float ValueReMapping(this float value, float min1, float max1, float min2, float max2) =>
        (value - min1) / (max1 - min1) * (max2 - min2) + min2;

    /// <summary>Decimal places, zeros at the end included.</summary>
    public static int GetDecimalFiledCount(this decimal value) => value.Scale;

    /// <summary>What follows the point when the value is written.</summary>
    public static int GetDecimalFieldCount(this double value) =>
        value.ToString("R", CultureInfo.InvariantCulture).Split('.') is [_, var decimals, ..] ? decimals.Length : 0;
}
