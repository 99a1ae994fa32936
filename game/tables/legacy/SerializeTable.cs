/*
 * Holds an export as plain data. Place n in a row's datas belongs to place n in its sheet's
 * fieldInfos, so both lists must keep the same order.
 */
namespace Vantor.Table;

/// <summary>A whole export, sheet by sheet.</summary>
[Serializable]
public class SerializeTable
{
    public List<SerializeTableSchema> sheets = [];
    public List<SerializeTableSchema> sheetsWithoutReserved = [];
}

[Serializable]
public class SerializeTableSchema
{
    public string sheetName;
    public List<FieldInfo> fieldInfos = [];
    public List<SerializeTableSheetRow> rows = [];
}

[Serializable]
public class SerializeTableSheetRow
{
    public List<string> datas = [];
}

public enum TableGenerationMethod
{
    Default = 0,
    Fast = 1,
}
