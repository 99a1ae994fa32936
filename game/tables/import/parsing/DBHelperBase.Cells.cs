/*
 * Parses single cells into the basic types. Each public method takes the cell's place, its raw
 * value and a default, and most go through TextOf or one of the number helpers. For numbers the
 * default applies when the value is no string at all; text that can't be read becomes zero. The
 * place is used in log messages.
 */
using System.Globalization;
using BigNum = KOL.Base.BigNum;

namespace KOL.Vantor.Table;

// The importer finds a parser by its name: "Get", the type, and "List" or "TwoDList". What can't be read becomes
// the type's plain value, so one wrong cell never stops an import; the content checker is the strict one.
public partial class DBHelperBase
{
    public static string GetString(CellPlace meta, object data, string defaultVal) => TextOf(data);

    /// <summary>Keeps the whole part of a number with decimals, and says so.</summary>
    public static int GetInt(CellPlace meta, object data, int defaultVal)
    {
        // This tests the raw value, so an empty cell goes on and becomes 0, while null gives
        // defaultVal.
        if (data is not string cell) return defaultVal;
        var text = cell.Replace(",", "");
        var parts = text.Split('.');
        // "3.5" is logged and gives 3, "3.0" gives 3 without a message, and "1.2.3" is logged and
        // gives 1.
        if (parts.Length > 2 || parts.Length == 2 && WholeOf<int>(parts[1]) > 0)
            DebugShared.LogError($"Int Parse Error.<color=cyan>{meta.Tab}</color>.<color=green>{meta.Key}</color> <color=magenta>{text}</color> is Not Int. This is Float.");
        return WholeOf<int>(parts[0]);
    }

    /// <summary>
    /// Cuts off decimals as GetInt does, but without a message.
    /// </summary>
    public static long GetLong(CellPlace meta, object data, long defaultVal) => data is string cell ? WholePartOf<long>(cell) : defaultVal;

    public static ulong GetULong(CellPlace meta, object data, ulong defaultVal) => data is string cell ? WholePartOf<ulong>(cell) : defaultVal;

    public static float GetFloat(CellPlace meta, object data, float defaultVal) => NumberOf(data, defaultVal);

    public static double GetDouble(CellPlace meta, object data, double defaultVal) => NumberOf(data, defaultVal);

    /// <summary>
    /// Tries a number first, so "2" is true and "0" is false, then the words in any case. Anything
    /// else, including an empty cell, is false.
    /// </summary>
    public static bool GetBool(CellPlace meta, object data, bool defaultVal) =>
        int.TryParse(TextOf(data), CultureInfo.InvariantCulture, out var number) ? number != 0 : bool.TryParse(TextOf(data), out var truth) && truth;

    public static T GetEnum<T>(CellPlace meta, object data, T defaultVal) where T : struct, Enum
    {
        var cell = TextOf(data);
        if (cell.Length == 0) return default;
        // Letter case is ignored. A number passes as well, even if no member has that value.
        if (Enum.TryParse<T>(cell, true, out var member)) return member;
        DebugShared.LogError($"Enum Parse Error.<color=cyan>{meta.Tab}</color>.<color=green>{meta.Key}</color> <color=magenta>{cell}</color> is Not Empty Or Enum Type {typeof(T).Name}");
        return default;
    }

    public static SerializeDateTime GetSerializeDateTime(CellPlace meta, object data, SerializeDateTime defaultVal)
    {
        // Null alone leads to the default; an empty or unreadable cell becomes the date made from
        // 0.
        if (data is not null) return new SerializeDateTime(WholeOf<long>(TextOf(data)));
        DebugShared.LogWarning($"{meta.Tab}.{meta.Key} has no date.");
        return defaultVal;
    }

    public static BigNum GetBigNum(CellPlace meta, object data, BigNum defaultVal) => BigNum.Parse(TextOf(data));

    /// <summary>
    /// The invariant culture keeps the decimal point the same on each machine. Null becomes empty
    /// text.
    /// </summary>
    protected static string TextOf(object data) => Convert.ToString(data, CultureInfo.InvariantCulture) ?? "";

    /// <summary>
    /// The commas go first, so "1,234.9" gives 1234.
    /// </summary>
    static N WholePartOf<N>(string cell) where N : System.Numerics.IBinaryInteger<N> => WholeOf<N>(cell.Replace(",", "").Split('.')[0]);

    /// <summary>
    /// A number too large for the type also becomes zero, such as "3000000000" as an int.
    /// </summary>
    static N WholeOf<N>(string text) where N : System.Numerics.IBinaryInteger<N> =>
        N.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : N.Zero;

    static N NumberOf<N>(object data, N defaultVal) where N : System.Numerics.IFloatingPoint<N>
    {
        // Commas are allowed as group separators, so "1,234.5" gives 1234.5.
        if (data is string cell)
            return N.TryParse(cell, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number) ? number : N.Zero;
        DebugShared.LogWarning($"{data ?? "nothing"} is no text that holds a number.");
        return defaultVal;
    }
}
