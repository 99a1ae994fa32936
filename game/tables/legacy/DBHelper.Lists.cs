/*
 * Reads cells that hold lists for the first sheet tables. Simple lists are parsed from text,
 * mostly by the newer parser behind the alias; big numbers are split here. Lists of lists are
 * never parsed: they pass through as they are, or, for colours and vectors, are converted from
 * their serializable twins by Converted.
 */
using Parser = KOL.Vantor.Table.DBHelper;

namespace Vantor.Table;

public static partial class DBHelper
{
    /// <summary>
    /// This and the five number readers below hand on the data alone, so ParserList decides what an
    /// unreadable cell gives.
    /// </summary>
    public static List<string> GetStringList(object data, List<string> defaultVal) => ParserList<string>(data);

    public static List<int> GetIntList(object data, List<int> defaultVal) => ParserList<int>(data);

    public static List<long> GetLongList(object data, List<long> defaultVal) => ParserList<long>(data);

    public static List<ulong> GetULongList(object data, List<ulong> defaultVal) => ParserList<ulong>(data);

    public static List<float> GetFloatList(object data, List<float> defaultVal) => ParserList<float>(data);

    public static List<double> GetDoubleList(object data, List<double> defaultVal) => ParserList<double>(data);

    /// <summary>
    /// Unlike the number lists, this one hands defaultVal to the parser as well.
    /// </summary>
    public static List<bool> GetBoolList(object data, List<bool> defaultVal) => Parser.GetBoolList(default, data, defaultVal, false);

    public static List<T> GetEnumList<T>(object data, List<T> defaultVal) where T : struct, Enum => Parser.GetEnumList(default, data, defaultVal, false);

    /// <summary>
    /// Split gives at least one piece even for an empty text, so the list is never empty without an
    /// error. "1,20" becomes two numbers, and one piece that is no number fails the whole list.
    /// </summary>
    public static List<BigNum> GetBigNumList(object data, List<BigNum> defaultVal) => [.. GetString(data, "").Split(',').Select(piece => new BigNum(piece))];

    public static List<Color> GetColorList(object data, List<Color> defaultVal) => Parser.GetColorList(default, data, defaultVal, false);

    public static List<Vector2> GetVector2List(object data, List<Vector2> defaultVal) => Parser.GetVector2List(default, data, defaultVal, false);

    public static List<Vector3> GetVector3List(object data, List<Vector3> defaultVal) => Parser.GetVector3List(default, data, defaultVal, false);

    public static List<Vector4> GetVector4List(object data, List<Vector4> defaultVal) => Parser.GetVector4List(default, data, defaultVal, false);

    // A list of lists has no text form: only a value that is one already passes.
    public static List<List<string>> GetStringTwoDList(object data, List<List<string>> defaultVal) => data as List<List<string>>;

    /// <summary>
    /// Other data, text included, gives null and not defaultVal. A match is the very same list, not
    /// a copy, so changing the result changes the data.
    /// </summary>
    public static List<List<int>> GetIntTwoDList(object data, List<List<int>> defaultVal) => data as List<List<int>>;

    /// <summary>
    /// The element type must match exactly: a list of lists of int gives null here, although each
    /// int would fit into a long.
    /// </summary>
    public static List<List<long>> GetLongTwoDList(object data, List<List<long>> defaultVal) => data as List<List<long>>;

    public static List<List<ulong>> GetULongTwoDList(object data, List<List<ulong>> defaultVal) => data as List<List<ulong>>;

    public static List<List<float>> GetFloatTwoDList(object data, List<List<float>> defaultVal) => data as List<List<float>>;

    public static List<List<double>> GetDoubleTwoDList(object data, List<List<double>> defaultVal) => data as List<List<double>>;

    public static List<List<bool>> GetBoolTwoDList(object data, List<List<bool>> defaultVal) => data as List<List<bool>>;

    /// <summary>
    /// T has to be the enum that the lists were made with; lists of its names or numbers give null.
    /// </summary>
    public static List<List<T>> GetEnumTwoDList<T>(object data, List<List<T>> defaultVal) where T : struct, Enum => data as List<List<T>>;

    /// <summary>
    /// The lambda looks idle but applies the implicit conversion from SerializeColor to Color.
    /// Lists that hold Color already don't match the source type and give defaultVal.
    /// </summary>
    public static List<List<Color>> GetColorTwoDList(object data, List<List<Color>> defaultVal) => Converted<SerializeColor, Color>(data, value => value, defaultVal);

    public static List<List<Vector2>> GetVector2TwoDList(object data, List<List<Vector2>> defaultVal) => Converted<SerializeVector2, Vector2>(data, value => value, defaultVal);

    public static List<List<Vector3>> GetVector3TwoDList(object data, List<List<Vector3>> defaultVal) => Converted<SerializeVector3, Vector3>(data, value => value, defaultVal);

    public static List<List<Vector4>> GetVector4TwoDList(object data, List<List<Vector4>> defaultVal) => Converted<SerializeVector4, Vector4>(data, value => value, defaultVal);

    /// <summary>
    /// Builds new lists of the same shape and leaves the source as it was: inner lists of two and
    /// zero values give two and zero again. An inner list must not be null. Unlike the plain casts
    /// above, data of another type gives defaultVal.
    /// </summary>
    static List<List<V>> Converted<S, V>(object data, Converter<S, V> convert, List<List<V>> defaultVal) =>
        data is List<List<S>> lists ? lists.ConvertAll(list => list.ConvertAll(convert)) : defaultVal;
}
