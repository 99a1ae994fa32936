using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantor;

public partial class Util
{
    [GeneratedRegex(@"^[+-]?(?:\d+\.?\d*|\.\d+)[eE][+-]?\d+$")]
    private static partial Regex Scientific { get; }

    /// <summary>Whether the text reads like 1.5e3.</summary>
    public static bool IsScientificNotation(string str) => !string.IsNullOrEmpty(str) && Scientific.IsMatch(str);

    public static bool TryParseScientific(string str, out double significand, out int exponent)
    {
        significand = 0;
        exponent = 0;
        if (!IsScientificNotation(str))
            return false;
        string[] parts = str.Split('e', 'E');
        return double.TryParse(parts[0], CultureInfo.InvariantCulture, out significand)
            && int.TryParse(parts[1], CultureInfo.InvariantCulture, out exponent);
    }
}
