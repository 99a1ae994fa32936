/*
 * Names the folders and spreadsheet marks of the authoring tools and builds paths from them. The
 * two enums choose a root and a library, and the overloads of GetPath turn them into text. Each
 * folder constant ends in "/", so parts are joined without a separator; a new one has to do the
 * same.
 */
namespace Vantor;

public enum eRootType
{
    AssetVantor = 0,
    Vantor = 1,
}

public enum eLibraryType
{
    DB = 0,
    Art = 1,
    Template = 2,
}

/// <summary>Folders of the authoring tools, and the marks that spreadsheets use.</summary>
public static partial class Reference
{
    public const string PATH_ASSET = "Assets/";
    public const string PATH_ASSET_VANTOR = "Assets/Vantor/";
    public const string PATH_VANTOR = "Vantor/";
    public const string PATH_DB = "DB/";
    public const string PATH_ART = "Art/";
    public const string PATH_TEMPLATE = "Template/";
    public const string PATH_RESOURCES = "Resources/";
    public const string PATH_RESOURCE_DATA = "ResourceData/";
    public const string PATH_MANAGER = "Manager/";
    public const string PATH_OBJECT_TEMPLATE = "ObjectTemplate/";

    public const string IgnoreToken = "DB_IGNORE";
    public const string IgnoreToken2 = "//";
    public const string SheetIgnoreToken = "&";
    public const string FieldNameToken = "DB_FIELD_NAMES";
    public const string FieldTypeToken = "DB_FIELD_TYPES";
    public const string ENUM_PREFIX = "enum_";
    public const string LIST_PREFIX = "list_";
    /// <summary>
    /// Doesn't begin with LIST_PREFIX, so a test for either prefix can't match the other.
    /// </summary>
    public const string LIST2D_PREFIX = "list2d_";

    /// <summary>
    /// A value outside the enum gives an empty text and no exception, so a joined path just lacks
    /// that part.
    /// </summary>
    public static string GetPath(eRootType root) => root switch
    {
        eRootType.AssetVantor => PATH_ASSET_VANTOR,
        eRootType.Vantor => PATH_VANTOR,
        _ => "",
    };

    public static string GetPath(eLibraryType library) => library switch
    {
        eLibraryType.DB => PATH_DB,
        eLibraryType.Art => PATH_ART,
        eLibraryType.Template => PATH_TEMPLATE,
        _ => "",
    };

    /// <summary>
    /// AssetVantor, Art and "a.png" give "Assets/Vantor/Art/a.png". Without a path the result is
    /// the folder, with its slash at the end.
    /// </summary>
    public static string GetPath(eRootType root, eLibraryType library, string path = "") => GetPath(root) + GetPath(library) + path;
}
