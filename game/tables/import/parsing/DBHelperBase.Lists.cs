/*
 * Splits cells at commas into typed lists, and bracketed text into lists of lists. PiecesOf cuts
 * the text and ParserList converts the pieces, dropping those that fail. Types that
 * Convert.ChangeType can't produce, such as enumerations and dates, are read as strings first and
 * converted afterwards, so their bad pieces become a default and keep their place.
 */
using System.Globalization;
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

public partial class DBHelperBase
{
    /// <summary>The pieces between commas. Empty ones stay only on request; those that are no T are left out.</summary>
    public static List<T> ParserList<T>(object data, bool nullable = false)
    {
        var list = new List<T>();
        // With nullable, "1,,3" gives three strings but two ints, because an empty piece is no
        // int.
        foreach (var piece in PiecesOf(data, nullable))
            if (TryConvert<T>(piece, out var value)) list.Add(value);
        return list;
    }

    /// <summary>"(1,2)(3,4)" is a list of two lists, and so is each piece of text between two brackets.</summary>
    public static List<List<T>> ParserListBrackets<T>(object data) =>
        [.. TextOf(data).Split(['(', ')'], StringSplitOptions.RemoveEmptyEntries).Select(group => ParserList<T>(group))];

    /// <summary>
    /// Pieces are not trimmed, so "a, b" gives "a" and " b".
    /// </summary>
    public static List<string> GetStringList(CellPlace meta, object data, List<string> defaultVal, bool nullable) => ParserList<string>(data, nullable);

    public static List<int> GetIntList(CellPlace meta, object data, List<int> defaultVal, bool nullable) => ParserList<int>(data, nullable);

    public static List<long> GetLongList(CellPlace meta, object data, List<long> defaultVal, bool nullable) => ParserList<long>(data, nullable);

    public static List<ulong> GetULongList(CellPlace meta, object data, List<ulong> defaultVal, bool nullable) => ParserList<ulong>(data, nullable);

    public static List<float> GetFloatList(CellPlace meta, object data, List<float> defaultVal, bool nullable) => ParserList<float>(data, nullable);

    public static List<double> GetDoubleList(CellPlace meta, object data, List<double> defaultVal, bool nullable) => ParserList<double>(data, nullable);

    /// <summary>Numbers, or else the words true and false.</summary>
    public static List<bool> GetBoolList(CellPlace meta, object data, List<bool> defaultVal, bool nullable)
    {
        // One readable number decides for the whole cell: "1,0,true" gives true and false, and the
        // word is dropped. "true,false" has no number and is read as words.
        var numbers = ParserList<int>(data, nullable);
        if (numbers.Count == 0) return ParserList<bool>(data, nullable);
        var list = defaultVal ?? [];
        // Numbers are appended to the caller's defaultVal if there is one, whereas the words above
        // come in a new list.
        list.AddRange(numbers.Select(number => number != 0));
        return list;
    }

    /// <summary>
    /// An unknown name becomes the enumeration's default value without a message, so the list is as
    /// long as the pieces.
    /// </summary>
    public static List<T> GetEnumList<T>(CellPlace meta, object data, List<T> defaultVal, bool nullable) where T : struct, Enum =>
        ParserList<string>(data, nullable).ConvertAll(piece => Enum.TryParse<T>(piece, true, out var member) ? member : default);

    /// <summary>
    /// A piece that is no whole number becomes the date made from 0.
    /// </summary>
    public static List<SerializeDateTime> GetSerializeDateTimeList(CellPlace meta, object data, List<SerializeDateTime> defaultVal, bool nullable) =>
        ParserList<string>(data, nullable).ConvertAll(piece => new SerializeDateTime(WholeOf<long>(piece)));

    /// <summary>
    /// Pieces go straight to BigNum.Parse, so no piece is dropped here after the split.
    /// </summary>
    public static List<BigNum> GetBigNumList(CellPlace meta, object data, List<BigNum> defaultVal, bool nullable) =>
        [.. PiecesOf(data, nullable).Select(BigNum.Parse)];

    // A list of lists has no text form: only a value that is one already passes.
    public static List<List<string>> GetStringTwoDList(CellPlace meta, object data, List<List<string>> defaultVal) => data as List<List<string>>;

    /// <summary>
    /// Text gives null, not defaultVal. The same goes for the other TwoDList methods here.
    /// </summary>
    public static List<List<int>> GetIntTwoDList(CellPlace meta, object data, List<List<int>> defaultVal) => data as List<List<int>>;

    public static List<List<long>> GetLongTwoDList(CellPlace meta, object data, List<List<long>> defaultVal) => data as List<List<long>>;

    public static List<List<ulong>> GetULongTwoDList(CellPlace meta, object data, List<List<ulong>> defaultVal) => data as List<List<ulong>>;

    public static List<List<float>> GetFloatTwoDList(CellPlace meta, object data, List<List<float>> defaultVal) => data as List<List<float>>;

    public static List<List<double>> GetDoubleTwoDList(CellPlace meta, object data, List<List<double>> defaultVal) => data as List<List<double>>;

    public static List<List<bool>> GetBoolTwoDList(CellPlace meta, object data, List<List<bool>> defaultVal) => data as List<List<bool>>;

    public static List<List<T>> GetEnumTwoDList<T>(CellPlace meta, object data, List<List<T>> defaultVal) where T : struct, Enum => data as List<List<T>>;

    public static List<List<SerializeDateTime>> GetSerializeDateTimeTwoDList(CellPlace meta, object data, List<List<SerializeDateTime>> defaultVal) => data as List<List<SerializeDateTime>>;

    /// <summary>
    /// Without nullable an empty cell gives no pieces. With it the cell gives one empty piece, so a
    /// string list then holds one empty string.
    /// </summary>
    static string[] PiecesOf(object data, bool nullable) => TextOf(data).Split(',', nullable ? StringSplitOptions.None : StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Reports failure as false, so that ParserList can go on with the next piece.
    /// </summary>
    static bool TryConvert<T>(string text, out T value)
    {
        try
        {
            // The invariant culture reads "1.5" the same on each machine. For a T that can't be
            // made from text this throws InvalidCastException, which is not caught below, so T
            // must be a basic type.
            value = (T)Convert.ChangeType(text, typeof(T), CultureInfo.InvariantCulture);
            return true;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            value = default;
            return false;
        }
    }
}
