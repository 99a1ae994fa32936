using System.Globalization;

namespace qo;

public static partial class ReflectionSystem
{
    /// <summary>Cuts at the separator where it stands outside brackets and quotes.</summary>
    static string[] Split(string text, char separator)
    {
        var parts = new List<string>();
        var (start, depth, quote) = (0, 0, '\0');
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (quote != '\0')
            {
                if (c == quote) quote = '\0';
            }
            else if (c is '"' or '\'') quote = c;
            else if (c is '(' or '[' or '{') depth++;
            else if (c is ')' or ']' or '}') depth--;
            else if (c == separator && depth == 0)
            {
                parts.Add(text[start..i]);
                start = i + 1;
            }
        }
        if (start < text.Length) parts.Add(text[start..]);
        return [.. parts];
    }

    static bool TryReadLiteral(string text, out object value)
    {
        value = null;
        if (text.Length >= 2 && text[0] is '"' or '\'' && text[^1] == text[0]) value = text[1..^1];
        else if (int.TryParse(text, CultureInfo.InvariantCulture, out var whole)) value = whole;
        else if (long.TryParse(text, CultureInfo.InvariantCulture, out var large)) value = large;
        else if (bool.TryParse(text, out var flag)) value = flag;
        else if (double.TryParse(text, CultureInfo.InvariantCulture, out var real)) value = real;
        return value is not null;
    }
}
