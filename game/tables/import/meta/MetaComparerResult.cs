/*
 * Gathers the outcome of a comparison: its kind and a list of changed sheets, each with its
 * changed tabs. Whole sheets are added directly, while tabs are grouped under one entry for their
 * sheet, which is made when the first of them arrives.
 */
namespace KOL.Vantor.Table;

/// <summary>What a new export changes.</summary>
public class MetaComparerResult
{
    public enum ResultType
    {
        Equal = 0,
        SchemaChange = 1,
        DataChange = 2,
    }

    public ResultType Result;
    /// <summary>
    /// Null in a result from Equal and an empty list in one from Create, so readers must check for
    /// null.
    /// </summary>
    public List<SheetChangeData> ChangeDatas;

    /// <summary>
    /// Gives a new object on each read, so adding to one does not affect another.
    /// </summary>
    public static MetaComparerResult Equal => new();

    public static MetaComparerResult Create(ResultType resultType) => new() { Result = resultType, ChangeDatas = [] };

    public void AddChangeData(string sheetName, string sheetId, MetaChangeType changeType) =>
        AddChangeData(new SheetChangeData { Name = sheetName, Id = sheetId, ChangeType = changeType });

    public void AddChangeData(SheetChangeData changeData) => (ChangeDatas ??= []).Add(changeData);

    /// <summary>Nothing changed is no change.</summary>
    public void AddTabChangeData(string sheetName, string tabName, MetaChangeType changeType, bool changeSchema, bool changeKey, bool changeData)
    {
        if (!changeSchema && !changeKey && !changeData) return;
        AddTabChangeData(sheetName, new TabChangeData { Name = tabName, ChangeType = changeType, ChangeSchema = changeSchema, ChangeKey = changeKey, ChangeData = changeData });
    }

    public void AddTabChangeData(string sheetName, TabChangeData tabChange)
    {
        // Two changed tabs of the sheet Item share one entry with two Tabs. An entry made here has
        // the type Update and no Id.
        if (ChangeDatas?.Find(change => change.Name == sheetName) is not { } sheet)
            AddChangeData(sheet = new SheetChangeData { Name = sheetName, ChangeType = MetaChangeType.Update });
        sheet.Tabs.Add(tabChange);
    }
}
