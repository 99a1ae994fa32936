/*
 * Requires a text in en and kr for each row of Localize, and compares the places for values that
 * Places finds in both.
 */
using System.Text.RegularExpressions;

namespace KOL.Vantor.Table.Checks;

/// <summary>Every text is there in both languages, and both have the same places for values.</summary>
sealed partial class TextsAreWhole : ContentRule
{
    protected override void Check()
    {
        foreach (var text in Table.Localize.Values)
        {
            Require(!string.IsNullOrWhiteSpace(text.en), text, "en", "the text is missing");
            Require(!string.IsNullOrWhiteSpace(text.kr), text, "kr", "the text is missing");
            var (en, kr) = (Places(text.en), Places(text.kr));
            Require(en == kr, text, "kr", $"its places are \"{kr}\", but \"{en}\" in English");
        }
    }

    /// <summary>
    /// Order and repetition don't matter: "{1} {0} {1}" becomes "{0} {1}".
    /// </summary>
    static string Places(string text) => string.Join(' ', Place().Matches(text ?? "").Select(place => place.Value).Distinct().Order(StringComparer.Ordinal));

    /// <summary>
    /// The closing brace is optional, so an unclosed "{0" is found too and differs from "{0}".
    /// </summary>
    [GeneratedRegex(@"\{\w*\}?")]
    private static partial Regex Place();
}
