/*
 * Interprets the header rows and type texts of a tab. UpdateFieldInfo takes one row and hands each
 * cell to ReadName or ReadType, which fill the KolFieldInfo of that column. ParseFieldType peels a
 * type text in steps: list prefix, reference, enumeration, date, and then the basic types. The
 * remaining methods write a column's type and starting value for generated code.
 */
namespace KOL.Vantor.Table;

/// <summary>Reads the header of a tab, and cells as the types that it names.</summary>
public partial class DBHelperBase
{
    /// <summary>Takes over what one header row says about the columns.</summary>
    public static void UpdateFieldInfo(List<string> cells, Dictionary<int, KolFieldInfo> columns, string token)
    {
        for (var k = 0; k < cells.Count; k++)
        {
            // The column is made by whichever row reaches it first, and later rows add to the same
            // object, so rows may differ in length.
            if (!columns.TryGetValue(k, out var column)) columns[k] = column = new KolFieldInfo();
            if (token == TableReference.FieldNameToken) ReadName(k, cells[k], column);
            else if (token == TableReference.FieldTypeToken) ReadType(k, cells[k], column);
            else if (IsIgnored(cells[k])) column.Skip = true;
        }
    }

    /// <summary>Reads a type text such as "list_enum_RoleType"; false for a type that the tables don't know.</summary>
    public static bool ParseFieldType(string type, KolFieldInfo column)
    {
        // The list prefix must go first, since the rest has to be a bare type name for the checks
        // below. "list_enum_RoleType" sets IsList, leaves EnumName as RoleType and ends as the
        // basic type Enum.
        type = TakePrefix(type, column);
        // A reference comes back as "string", so its cells are read as text, or as a list of texts
        // after a list prefix.
        if (type.Contains(TableReference.SHEET_REFERENCE_PREFIX)) type = ReadReference(type.Replace(TableReference.SHEET_REFERENCE_PREFIX, ""), column);
        if (type.Contains(TableReference.ENUM_PREFIX))
        {
            column.EnumName = type.Replace(TableReference.ENUM_PREFIX, "");
            type = "enum";
        }
        // Date spellings are replaced by the member's own name, because the lookup below knows no
        // others.
        if (TableReference.DATETIME_PREFIX.Contains(type) || type == TableReference.SERIALIZEDATETIME_PREFIX) type = nameof(BasicFieldType.SerializeDateTime);
        // Letter case is ignored, so "INT" and "int" are the same type.
        if (Enum.TryParse<BasicFieldType>(type, true, out var known))
        {
            column.Type = known;
            return true;
        }
        // The unknown name is kept, so GetVariableTypeFor can still write it into generated code.
        column.CustomTypeName = type;
        column.Type = BasicFieldType.Undefined;
        column.IsCustom = true;
        return false;
    }

    /// <summary>Nothing for a type that the tables don't know.</summary>
    public static KolFieldInfo CreateKolFieldInfo(string type)
    {
        var column = new KolFieldInfo();
        // The details that ParseFieldType stored for an unknown type are lost here; call it
        // directly to keep them.
        return ParseFieldType(type, column) ? column : null;
    }

    /// <summary>The plain type inside lists.</summary>
    public static Type GetEnumType(Type type)
    {
        while (type.IsGenericType) type = type.GetGenericArguments()[0];
        // List<List<int>> becomes List<int> and then int, while a type that is not generic comes
        // back unchanged.
        return type;
    }

    /// <summary>The type as generated code writes it.</summary>
    public static string GetVariableTypeFor(BasicFieldType type) => type switch
    {
        BasicFieldType.Bool or BasicFieldType.Int or BasicFieldType.Float or BasicFieldType.Long or BasicFieldType.ULong
            or BasicFieldType.String or BasicFieldType.Enum => type.ToString().ToLowerInvariant(),
        _ => type.ToString(),
    };

    public static string GetVariableTypeFor(KolFieldInfo column)
    {
        // A custom name comes first, then the enumeration's own name, as the word "enum" would be
        // no usable type. A list of RoleType gives List<RoleType>.
        var type = column.IsCustom ? column.CustomTypeName : column.Type == BasicFieldType.Enum ? column.EnumName : GetVariableTypeFor(column.Type);
        return column.IsList ? $"List<{type}>" : column.Is2DList ? $"List<List<{type}>>" : type;
    }

    /// <summary>The value that generated code starts from.</summary>
    public static string GetDefaultValueForType(BasicFieldType type) => type switch
    {
        BasicFieldType.Vector2 => "(0,0)",
        BasicFieldType.Vector3 => "(0,0,0)",
        BasicFieldType.Vector4 or BasicFieldType.Color => "(0,0,0,0)",
        BasicFieldType.BigNum => "0",
        _ => "",
    };

    protected static bool IsIgnored(string cell) => cell is TableReference.IgnoreToken or TableReference.IgnoreToken2;

    // The first column is always the key.
    static void ReadName(int index, string cell, KolFieldInfo column)
    {
        // The cell at index 0 holds the row's token, so it is never taken as a name. For other
        // columns Skip is not cleared, so a mark from an earlier row stays.
        if (index == 0) (column.Name, column.Skip) = ("key", false);
        else if (string.IsNullOrEmpty(cell)) column.Skip = true;
        else column.Name = cell;
    }

    static void ReadType(int index, string cell, KolFieldInfo column)
    {
        // Keys are text whatever the sheet says, and an empty type cell skips the column even if
        // it has a name.
        if (index == 0) (column.Type, column.Skip) = (BasicFieldType.String, false);
        else if (string.IsNullOrEmpty(cell)) column.Skip = true;
        else ParseFieldType(cell, column);
    }

    static string TakePrefix(string type, KolFieldInfo column)
    {
        // The first prefix that matches ends the search, so one list prefix is taken per type.
        foreach (var prefix in new[] { TableReference.LIST_PREFIX, TableReference.NULLABLELIST_PREFIX, TableReference.LIST2D_PREFIX })
        {
            if (!type.StartsWith(prefix, StringComparison.Ordinal)) continue;
            column.Is2DList = prefix == TableReference.LIST2D_PREFIX;
            // A nullable list counts as a list too, with IsNullable set besides.
            column.IsList = !column.Is2DList;
            column.IsNullable = prefix == TableReference.NULLABLELIST_PREFIX;
            return type.Replace(prefix, "");
        }
        return type;
    }

    // "Item.Reward" is the tab Reward of the sheet Item.
    static string ReadReference(string target, KolFieldInfo column)
    {
        column.IsTabReference = true;
        // "Item.Reward" gives the sheet Item and the tab Reward. "Reward" alone sets TabName and
        // leaves SheetName as it was, and parts after the second are ignored.
        var parts = target.Split('.');
        if (parts.Length > 1) (column.SheetName, column.TabName) = (parts[0], parts[1]);
        else column.TabName = target;
        return "string";
    }
}
