/*
 * Capitalizes a string's first character by the current culture; null becomes an empty string.
 */
namespace KOL.Vantor;

public static class StringExtensions
{
    public static string UppercaseFirst(this string s) => string.IsNullOrEmpty(s) ? "" : char.ToUpper(s[0]) + s[1..];
}
