using System.Globalization;
using System.Text;

namespace Vantor;

public partial class Util
{
    static readonly StringBuilder stringBuilder = new();

    /// <summary>One builder for all, emptied: use up its text before anybody asks again.</summary>
    public static StringBuilder GetStringBuilder() => stringBuilder.Clear();

    public static string GetString(params string[] texts) => string.Concat(texts);

    /// <summary>1st, 2nd, 3rd, 4th, but 11th, 12th and 13th.</summary>
    public static string OrdinalSuffixOf(int i) => (i % 10, i % 100) switch
    {
        (1, not 11) => "st",
        (2, not 12) => "nd",
        (3, not 13) => "rd",
        _ => "th",
    };

    /// <summary>1234567.891 becomes 1,234,567.89.</summary>
    public static string GetCommaThreeDigits<T>(T number)
    {
        var text = string.Format(CultureInfo.InvariantCulture, "{0:#,##0.##}", number);
        return text == "" ? "0" : text;
    }

    /// <summary>The value of that name in any case, or the one that stands for 0.</summary>
    public static T ParseEnum<T>(string text) where T : struct => Enum.TryParse<T>(text, ignoreCase: true, out var value) ? value : default;
}
