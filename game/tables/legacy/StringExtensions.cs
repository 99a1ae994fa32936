namespace Vantor.Table;

public static class StringExtensions
{
    const string Unsearched = "Schema:";

    /// <summary>Colours the first place where the text holds the other, whatever the letter case.</summary>
    public static string HighlightSubstring(this string variable, string substring, string color)
    {
        if (string.IsNullOrEmpty(substring)) return variable;
        var start = variable.Replace(Unsearched, new string(' ', Unsearched.Length)).IndexOf(substring, StringComparison.CurrentCultureIgnoreCase);
        if (start < 0) return variable;
        var end = Math.Min(start + substring.Length, variable.Length);
        return $"{variable[..start]}<color={color}>{variable[start..end]}</color>{variable[end..]}";
    }

    public static string UppercaseFirst(this string s) => KOL.Vantor.StringExtensions.UppercaseFirst(s);

    /// <summary>Nothing is in everything, and everything is in nothing.</summary>
    public static bool Contains(this string source, string substring, StringComparison comparison) =>
        string.IsNullOrEmpty(substring) || string.IsNullOrEmpty(source) || source.IndexOf(substring, comparison) >= 0;

    /// <summary>The path below the folder Resources, without the file's ending.</summary>
    public static string StripAssetPath(this string source)
    {
        var parts = source.Split('/');
        var resources = Array.IndexOf(parts, "Resources");
        var folders = resources < 0 ? [] : parts[(resources + 1)..Math.Max(resources + 1, parts.Length - 1)];
        return string.Concat(folders.Select(folder => folder + "/")) + Path.GetFileNameWithoutExtension(source);
    }
}
