namespace KOL.Vantor.Table;

/// <summary>A column of a sheet's tab. The order of the fields is that of the exported files and of their hashes.</summary>
public class KolFieldInfo
{
    public string Name = "";
    public BasicFieldType Type;
    public string EnumName = "";
    public string SheetName = "";
    public string TabName = "";
    public bool Skip;
    public string CustomTypeName;
    public bool IsList;
    public bool Is2DList;
    public bool IsCustom;
    public bool IsTabReference;
    public bool IsFieldInfo;
    public bool IsNullable;
}
