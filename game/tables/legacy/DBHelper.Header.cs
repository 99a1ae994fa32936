/*
 * Reads the header rows of the first sheet tables into column descriptions, and answers questions
 * about column types. CreateFieldInfos walks the rows and lets UpdateFieldInfo fill one shared set
 * of columns, which in turn has ParseFieldType take type texts apart. IsScriptColummEquls then
 * holds such columns against the fields of a row class.
 */
namespace Vantor.Table;

/// <summary>Reads the headers and cells of the first sheet tables.</summary>
public static partial class DBHelper
{
    static readonly BasicFieldType[] engineTypes = [BasicFieldType.GameObject, BasicFieldType.Texture2D, BasicFieldType.Material, BasicFieldType.AudioClip];

    public static Dictionary<int, FieldInfo> CreateFieldInfos(SerializeDictionaryInt<SerializeList<string>> rows)
    {
        var columns = new Dictionary<int, FieldInfo>();
        var (hasNames, hasTypes) = (false, false);
        // Ends as soon as both header rows have been seen, so the data below them isn't looked at.
        for (var i = 0; i < rows.Count && !(hasNames && hasTypes); i++)
        {
            // A row whose first cell is an ignore mark is a note as a whole and says nothing about
            // single columns.
            if (!rows.TryGetValue(i, out var row) || row.Count == 0 || IsIgnored(row[0])) continue;
            var isNames = row[0] == Reference.FieldNameToken;
            var isTypes = row[0] == Reference.FieldTypeToken;
            // Names and types may come in either order. A row above both can only mark columns to
            // be skipped, which is why it goes in under the ignore token.
            if (isNames || isTypes) UpdateFieldInfo(row, columns, row[0]);
            else if (!hasNames && !hasTypes) UpdateFieldInfo(row, columns, Reference.IgnoreToken);
            (hasNames, hasTypes) = (hasNames || isNames, hasTypes || isTypes);
        }
        return columns;
    }

    /// <summary>Takes over what one header row says about the columns. The first is always the key.</summary>
    public static void UpdateFieldInfo(List<string> cells, Dictionary<int, FieldInfo> columns, string token)
    {
        for (var i = 0; i < cells.Count; i++)
        {
            // Rows share the column object, so a later row adds to what an earlier one said.
            if (!columns.TryGetValue(i, out var column)) columns[i] = column = new FieldInfo();
            var cell = i > 0 ? cells[i] : token == Reference.FieldNameToken ? "key" : "string";
            // A skip mark lasts: a name or type found later is still filled in but doesn't lift
            // it.
            if (token is not (Reference.FieldNameToken or Reference.FieldTypeToken)) column.skip |= IsIgnored(cells[i]);
            else if (string.IsNullOrEmpty(cell)) column.skip = true;
            else if (token == Reference.FieldNameToken) column.name = cell;
            else ParseFieldType(cell, column);
            // Undoes an earlier mark on the first column, since a tab can't do without its key.
            if (i == 0 && !IsIgnored(token)) column.skip = false;
        }
    }

    /// <summary>False for a type that there isn't.</summary>
    public static bool ParseFieldType(string type, FieldInfo fieldInfo)
    {
        if (type.StartsWith(Reference.LIST_PREFIX, StringComparison.Ordinal)) (fieldInfo.isList, type) = (true, type.Replace(Reference.LIST_PREFIX, ""));
        else if (type.StartsWith(Reference.LIST2D_PREFIX, StringComparison.Ordinal)) (fieldInfo.is2DList, type) = (true, type.Replace(Reference.LIST2D_PREFIX, ""));
        // Runs after the list prefix is cut off, so a list of enums sets both isList and enumName.
        // The rest is replaced by "enum", which the next line parses to Enum.
        if (type.Contains(Reference.ENUM_PREFIX)) (fieldInfo.enumName, type) = (type.Replace(Reference.ENUM_PREFIX, ""), "enum");
        // Case doesn't matter, so "int" gives Int. An unknown name leaves the type at Undefined
        // and marks the column as custom.
        fieldInfo.isCustom = !Enum.TryParse(type, true, out fieldInfo.type);
        return !fieldInfo.isCustom;
    }

    public static bool IsEngineType(BasicFieldType type) => IsEngineType(type.ToString());

    public static bool IsEngineType(string type) => engineTypes.Any(known => known.ToString() == type);

    /// <summary>
    /// Goes by number: 1 to 10 are the types whose lower-case names are C# keywords, such as Float
    /// and "float". Vector2, at 16, keeps its name, and so does Undefined at 0. A new member
    /// numbered within the range would be put in lower case.
    /// </summary>
    public static string GetVariableTypeFor(BasicFieldType type) =>
        type is >= BasicFieldType.Bool and <= BasicFieldType.Enum ? type.ToString().ToLowerInvariant() : type.ToString();

    public static string GetVariableTypeFor(FieldInfo fieldInfo)
    {
        // An enum column needs the name of its own enum, as the keyword is no type for a variable.
        var type = fieldInfo.type == BasicFieldType.Enum ? fieldInfo.enumName : GetVariableTypeFor(fieldInfo.type);
        return fieldInfo.isList ? $"List<{type}>" : fieldInfo.is2DList ? $"List<List<{type}>>" : type;
    }

    public static string GetDefaultValueForType(BasicFieldType type) => type switch
    {
        BasicFieldType.Vector2 => "(0,0)",
        BasicFieldType.Vector3 => "(0,0,0)",
        BasicFieldType.Vector4 or BasicFieldType.Color => "(0,0,0,0)",
        _ => type == BasicFieldType.String || IsEngineType(type) ? "" : "0",
    };

    /// <summary>Whether the row class still has the columns of its sheet.</summary>
    public static bool IsScriptColummEquls<T>(Dictionary<int, FieldInfo> columns) where T : ITableData, new()
    {
        var fields = ITable<T>.FieldsOf(typeof(T));
        var used = columns.Values.Where(column => !column.skip).ToList();
        var cells = used.Where(column => column.name != "key").ToList();
        // The key has no field, hence the one more: key, name and price go with two fields. Zip
        // stops at the shorter side, so the second test catches a tab without a column named
        // "key". Pairs are made by position, so the order must agree too.
        return used.Count == fields.Length + 1 && cells.Count <= fields.Length && cells.Zip(fields).All(pair => Fits(pair.First, pair.Second));
    }

    static bool Fits(FieldInfo column, System.Reflection.FieldInfo field)
    {
        var type = field.FieldType.ToString();
        // Looks for parts because a list's type text holds that of its elements:
        // "System.Collections.Generic.List`1[System.Int32]" contains "Int32".
        return field.Name.Contains(column.name) && type.Contains(TypeNameOf(column)) && (!(column.isList || column.is2DList) || type.Contains("List"));
    }

    /// <summary>
    /// Reflection uses the runtime names, so a Float column must look for "Single". Double and
    /// String have the same name in both and take the last arm.
    /// </summary>
    static string TypeNameOf(FieldInfo column) => column.type switch
    {
        BasicFieldType.Bool => nameof(Boolean),
        BasicFieldType.Int => nameof(Int32),
        BasicFieldType.Float => nameof(Single),
        BasicFieldType.Long => nameof(Int64),
        BasicFieldType.ULong => nameof(UInt64),
        BasicFieldType.Enum => column.enumName,
        _ => column.type.ToString(),
    };

    static bool IsIgnored(string cell) => cell is Reference.IgnoreToken or Reference.IgnoreToken2;
}
