/*
 * Reads single cells of the first sheet tables. Texts, colours and vectors are passed to the newer
 * parser, which the alias keeps apart from this class of the same name; plain numbers go through
 * Number, and enums are read here.
 */
using Parser = KOL.Vantor.Table.DBHelper;

namespace Vantor.Table;

// No reader fails over a cell that it can't read, and none says so; only big numbers do.
public static partial class DBHelper
{
    public static List<T> ParserList<T>(object data) => Parser.ParserList<T>(data);

    public static List<List<T>> ParserListBrackets<T>(object data) => Parser.ParserListBrackets<T>(data);

    public static string GetString(object data, string defaultVal) => Parser.GetString(default, data, defaultVal);

    public static int GetInt(object data, int defaultVal) => Number(data, defaultVal);

    public static long GetLong(object data, long defaultVal) => Number(data, defaultVal);

    public static ulong GetULong(object data, ulong defaultVal) => Number(data, defaultVal);

    public static float GetFloat(object data, float defaultVal) => Number(data, defaultVal);

    public static double GetDouble(object data, double defaultVal) => Number(data, defaultVal);

    /// <summary>
    /// Null, or a value that is a bool already, gives defaultVal; only text reaches the parser.
    /// </summary>
    public static bool GetBool(object data, bool defaultVal) => data is string ? Parser.GetBool(default, data, defaultVal) : defaultVal;

    /// <summary>
    /// Case doesn't matter. Text that names no member gives the zero value, while defaultVal is for
    /// data that is no text, null included.
    /// </summary>
    public static T GetEnum<T>(object data, T defaultVal) where T : struct, Enum =>
        data is not string cell ? defaultVal : Enum.TryParse<T>(cell, true, out var member) ? member : default;

    /// <summary>A text that is no number is an error.</summary>
    public static BigNum GetBigNum(object data, BigNum defaultVal) => new(GetString(data, ""));

    public static Color GetColor(object data, Color defaultVal) => Parser.GetColor(default, data, defaultVal);

    public static Vector2 GetVector2(object data, Vector2 defaultVal) => Parser.GetVector2(default, data, defaultVal);

    public static Vector3 GetVector3(object data, Vector3 defaultVal) => Parser.GetVector3(default, data, defaultVal);

    public static Vector4 GetVector4(object data, Vector4 defaultVal) => Parser.GetVector4(default, data, defaultVal);

    /// <summary>
    /// Null counts as text that can't be read. With a defaultVal of 5, GetInt gives 12 for the text
    /// "12", 0 for "x" or null, and 5 for a boxed 7.
    /// </summary>
    static N Number<N>(object data, N defaultVal) where N : struct, IParsable<N> =>
        data is not (null or string) ? defaultVal : N.TryParse((string)data, null, out var number) ? number : default;
}
