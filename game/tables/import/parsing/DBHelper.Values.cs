/*
 * Reads numbers between brackets and builds colours and vectors from them. First takes one value
 * from a cell, All takes a list, and both split the text with ParserListBrackets and pass each
 * group to a small builder. The TwoDList methods read no text but convert lists of lists of the
 * serializable types.
 */
namespace KOL.Vantor.Table;

/// <summary>Colours and vectors: "(255,0,0,255)", and for a list one pair of brackets after the other.</summary>
public partial class DBHelper
{
    /// <summary>
    /// Numbers are read as bytes, so one outside 0 to 255 is left out and those after it move one
    /// place forward.
    /// </summary>
    public static Color GetColor(CellPlace meta, object data, Color defaultVal) => First<byte, Color>(data, ColorOf, defaultVal);

    public static Vector2 GetVector2(CellPlace meta, object data, Vector2 defaultVal) => First<float, Vector2>(data, Vector2Of, defaultVal);

    public static Vector3 GetVector3(CellPlace meta, object data, Vector3 defaultVal) => First<float, Vector3>(data, Vector3Of, defaultVal);

    public static Vector4 GetVector4(CellPlace meta, object data, Vector4 defaultVal) => First<float, Vector4>(data, Vector4Of, defaultVal);

    /// <summary>
    /// The list methods append to the list passed as defaultVal and return that same list, so a
    /// caller that shares it sees the additions.
    /// </summary>
    public static List<Color> GetColorList(CellPlace meta, object data, List<Color> defaultVal, bool nullable) => All<byte, Color>(data, ColorOf, defaultVal);

    public static List<Vector2> GetVector2List(CellPlace meta, object data, List<Vector2> defaultVal, bool nullable) => All<float, Vector2>(data, Vector2Of, defaultVal);

    public static List<Vector3> GetVector3List(CellPlace meta, object data, List<Vector3> defaultVal, bool nullable) => All<float, Vector3>(data, Vector3Of, defaultVal);

    public static List<Vector4> GetVector4List(CellPlace meta, object data, List<Vector4> defaultVal, bool nullable) => All<float, Vector4>(data, Vector4Of, defaultVal);

    /// <summary>
    /// Relies on the conversion from SerializeColor to Color; the vector methods below do the same
    /// with their types.
    /// </summary>
    public static List<List<Color>> GetColorTwoDList(CellPlace meta, object data, List<List<Color>> defaultVal) =>
        Converted<SerializeColor, Color>(data, value => value, defaultVal);

    public static List<List<Vector2>> GetVector2TwoDList(CellPlace meta, object data, List<List<Vector2>> defaultVal) =>
        Converted<SerializeVector2, Vector2>(data, value => value, defaultVal);

    public static List<List<Vector3>> GetVector3TwoDList(CellPlace meta, object data, List<List<Vector3>> defaultVal) =>
        Converted<SerializeVector3, Vector3>(data, value => value, defaultVal);

    public static List<List<Vector4>> GetVector4TwoDList(CellPlace meta, object data, List<List<Vector4>> defaultVal) =>
        Converted<SerializeVector4, Vector4>(data, value => value, defaultVal);

    /// <summary>
    /// Scales 0 to 255 down to 0 to 1, so "(255,0,0,255)" gives 1, 0, 0, 1. With three numbers the
    /// fourth value is 0.
    /// </summary>
    static Color ColorOf(List<byte> n) => new(At(n, 0) / 255f, At(n, 1) / 255f, At(n, 2) / 255f, At(n, 3) / 255f);

    static Vector2 Vector2Of(List<float> n) => new(At(n, 0), At(n, 1));

    static Vector3 Vector3Of(List<float> n) => new(At(n, 0), At(n, 1), At(n, 2));

    static Vector4 Vector4Of(List<float> n) => new(At(n, 0), At(n, 1), At(n, 2), At(n, 3));

    /// <summary>
    /// Numbers missing at the end count as zero, so "(5)" as a Vector2 is 5, 0.
    /// </summary>
    static N At<N>(List<N> numbers, int index) => index < numbers.Count ? numbers[index] : default;

    /// <summary>
    /// Later groups are ignored, and "5,6" without brackets is one group too. "()" has no group and
    /// gives defaultVal, but "(a,b)" is a group without numbers and gives zeros.
    /// </summary>
    static V First<N, V>(object data, Func<List<N>, V> make, V defaultVal) => ParserListBrackets<N>(data) is [var first, ..] ? make(first) : defaultVal;

    static List<V> All<N, V>(object data, Func<List<N>, V> make, List<V> defaultVal)
    {
        var list = defaultVal ?? [];
        // Groups must follow each other directly: a space or comma between two brackets is a group
        // of its own and adds a value of zeros.
        list.AddRange(ParserListBrackets<N>(data).Select(make));
        return list;
    }

    static List<List<V>> Converted<S, V>(object data, Converter<S, V> convert, List<List<V>> defaultVal) =>
        data is List<List<S>> lists ? lists.ConvertAll(list => list.ConvertAll(convert)) : defaultVal;
}
