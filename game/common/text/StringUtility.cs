using System.Text;

/// <summary>Joins texts and writes numbers.</summary>
public static class StringUtility
{
    /// <summary>Shared by all that run on the main thread; each use clears it first.</summary>
    public static readonly StringBuilder Builder = new();

    public static string Append(string a, string b) => Join([a, b]);
    public static string Append(string a, string b, string c) => Join([a, b, c]);
    public static string Append(string a, string b, string c, string d) => Join([a, b, c, d]);
    public static string Append(string a, string b, string c, string d, string e) => Join([a, b, c, d, e]);
    public static string Append(string a, string b, string c, string d, string e, string f) => Join([a, b, c, d, e, f]);

    public static string Clone(char s, int count) => Builder.Clear().Append(s, count).ToString();

    /// <summary>Missing arguments are written as nothing, and so is a missing format.</summary>
    public static string SafeFormat(string format, object arg0) =>
        string.IsNullOrEmpty(format) ? "" : string.Format(format, arg0 ?? "");

    public static string SafeFormat(string format, object arg0, object arg1) =>
        string.IsNullOrEmpty(format) ? "" : string.Format(format, arg0 ?? "", arg1 ?? "");

    public static string SafeFormat(string format, object arg0, object arg1, object arg2) =>
        string.IsNullOrEmpty(format) ? "" : string.Format(format, arg0 ?? "", arg1 ?? "", arg2 ?? "");

    public static string SafeFormat(string format, params object[] args) =>
        string.IsNullOrEmpty(format) || args is null ? "" : string.Format(format, args);

    /// <summary>"1,234,567".</summary>
    public static string ToString(int value) => value.ToString("N0");

    /// <summary>Filled up with zeros to so many digits.</summary>
    public static string ToString(int value, int digits) => value.ToString("D" + digits);

    /// <summary>With at most so many decimals.</summary>
    public static string ToString(float value, int decimals) => value.ToString(decimals == 0 ? "0" : "0." + new string('#', decimals));

    /// <summary>With exactly so many decimals, rounded in spite of the name.</summary>
    public static string Floor(float value, int decimals) => value.ToString(decimals switch
    {
        0 => "0",
        <= 5 => "0." + new string('0', decimals),
        _ => "F" + decimals,
    });

    /// <summary>What is there of the part that is asked for.</summary>
    public static string SafeSubstring(string value, int startIndex, int length)
    {
        if (value is null) return null;
        return startIndex >= value.Length ? "" : value.Substring(startIndex, Math.Min(length, value.Length - startIndex));
    }

    static string Join(ReadOnlySpan<string> texts)
    {
        Builder.Clear();
        foreach (var text in texts) Builder.Append(text);
        return Builder.ToString();
    }
}
