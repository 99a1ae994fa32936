using Newtonsoft.Json;

namespace KOL.Vantor.Table;

/// <summary>An exported sheet.</summary>
public class KolSpreadSheet
{
    public string Name;
    public List<KolSpreadSheetTab> Tabs = [];

    [JsonIgnore] public List<KolSpreadSheetTab> TabsWithoutReserved = [];
}

public class KolSpreadSheetTab
{
    public string Name;
    public bool IsOverride;
    public string BaseTabName;
    public string UserSegment;

    /// <summary>One for each cell of a row.</summary>
    public List<KolFieldInfo> FieldInfos = [];
    public List<KolSpreadSheetItem> Items = [];
}

/// <summary>A row; its first cell is its key.</summary>
public class KolSpreadSheetItem
{
    public List<string> Datas = [];
}
