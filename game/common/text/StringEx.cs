/*
 * Extension methods and small helpers for text: null checks with fallbacks, the short labels that
 * screens put round numbers, trailing slashes, format places and lookups of localized text. Each
 * call works from its arguments alone and keeps no state here. The null checks may be called on a
 * null string, since an extension call passes it as an ordinary argument.
 */
using System.Text.RegularExpressions;
using Vantor;

/// <summary>Texts that may be missing, and the short forms in which screens write numbers.</summary>
public static partial class StringEx
{
    /// <summary>
    /// The lazy group stops at the first closing brace, so "{0} of {1}" gives two matches instead
    /// of one long one. A repeated {0} counts each time.
    /// </summary>
    [GeneratedRegex("{(.*?)}")]
    private static partial Regex Parameter { get; }

    public static bool IsOk(this string str) => !string.IsNullOrEmpty(str);
    public static bool IsEmpty(this string str) => string.IsNullOrEmpty(str);

    public static string GetSafe(this string str) => str.GetSafe("");
    public static string GetSafe(this string str, string defaultStr) => string.IsNullOrEmpty(str) ? defaultStr : str;

    public static bool IsEqual(this string str1, string str2) => str1 == str2;
    public static bool NotEqual(this string str1, string str2) => str1 != str2;

    public static string ToSafeStr(this object obj) => obj is null ? "NULL" : obj.ToString();

    public static int Sign(int val) => Math.Sign(val);
    /// <summary>
    /// Math.Sign throws on NaN, so NaN is answered with 0 beforehand.
    /// </summary>
    public static int Sign(float val) => float.IsNaN(val) ? 0 : Math.Sign(val);

    public static string ToLv(this int val) => $"Lv.{val}";
    public static string ToPlus(this int val) => $"+{val}";
    public static string ToCost(this int val) => $"{val}";
    public static string ToMinus(this int val) => $"-{val}";
    public static string ToX(this int val) => $"x{val}";
    public static string ToX(this float val) => $"x{val}";
    public static string ToBigX(this int val) => $"X {val}";

    public static string AddSlash(this string path) => path.EndsWith('/') ? path : path + "/";
    /// <summary>
    /// Takes off one slash only: "a//" becomes "a/". A null path throws.
    /// </summary>
    public static string RemoveSlash(this string path) => path.EndsWith('/') ? path[..^1] : path;

    /// <summary>A fraction in whole percent, rounded up; never more than 100.</summary>
    public static string ToPercent(this float val) => val < 1 ? $"{(int)MathF.Ceiling(val * 100)}%" : "100%";

    /// <summary>How many places such as {0} a format has.</summary>
    public static int GetParamCount(this string val) => Parameter.Count(val);

    public static string ToLocalize(this string id) => Localize.Get(id);
    public static string ToLang(this string id) => VantorContext.Localize(VantorUser.User, id);
}
