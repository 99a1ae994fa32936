using System.Globalization;
using System.Text;

/// <summary>Names that players have typed, for showing them.</summary>
public static class PlayerNames
{
    const int LongestName = 16;

    /// <summary>A name as it may be shown anywhere: on one line, without markup, and not too long for a label.</summary>
    public static string AsName(this string typed)
    {
        var shown = new StringBuilder();
        var letters = StringInfo.GetTextElementEnumerator(typed ?? "");
        for (var count = 0; letters.MoveNext(); count++)
        {
            if (count == LongestName) return shown.Append('…').ToString();
            foreach (var letter in letters.GetTextElement()) shown.Append(Harmless(letter));
        }
        return shown.ToString();
    }

    /// <summary>Tags begin with "&lt;"; marks of direction would turn round what follows.</summary>
    static string Harmless(char letter) => char.GetUnicodeCategory(letter) switch
    {
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => "",
        _ => letter == '<' ? "‹" : letter.ToString(),
    };
}
