/*
 * Gathers the marks by which sheet cells are told apart and the names under which exports are
 * saved. SheetTab uses the row marks to keep headers and notes out of the data, and SheetExport
 * builds its paths from the file names.
 */
namespace KOL.Vantor.Table;

/// <summary>The marks that sheets use, and the names of the exported files.</summary>
public static class TableReference
{
    public const string SheetIgnoreToken = "&";
    public const string TabIgnoreToken = "&";
    public const string TabOverrideToken = "@";
    public const string DefineTabReservedToken = "Define";
    public const string EnumTabReservedToken = "Enum";
    public static readonly IReadOnlyList<string> ReservedTabTokens = [EnumTabReservedToken];

    /// <summary>
    /// SheetTab compares the whole first cell with this and the next three in a constant pattern,
    /// so they must stay const; "// old" is no match.
    /// </summary>
    public const string IgnoreToken = "DB_IGNORE";
    public const string IgnoreToken2 = "//";
    public const string FieldNameToken = "DB_FIELD_NAMES";
    public const string FieldTypeToken = "DB_FIELD_TYPES";

    public const string ENUM_PREFIX = "enum_";
    /// <summary>
    /// This and the next two differ in their fifth character, so "list2d_int" doesn't start with
    /// "list_".
    /// </summary>
    public const string LIST_PREFIX = "list_";
    public const string NULLABLELIST_PREFIX = "list?_";
    public const string LIST2D_PREFIX = "list2d_";
    public static readonly HashSet<string> DATETIME_PREFIX = ["datetime", "DateTime", "Datetime", "dateTime"];
    public const string SERIALIZEDATETIME_PREFIX = "serilaizedatetime";
    public const string SHEET_REFERENCE_PREFIX = "ref_";
    public const string TAB_REFERENCE_PREFIX = "tab_";

    public const string TableJsonSavePath = "Assets";
    public const string JsonFileFormat = "{0}.json";
    public const string RootTableName = "Table";
    public const string RootTableJsonFileName = "Table.json";
    public const string TableNameFormat = "Table{0}";
    public const string RootTableMetaName = "TableMeta";
    public const string RootTableMetaJsonFileName = "TableMeta.json";
    public const string TableMetaNameFormat = "Table{0}Meta";
}
