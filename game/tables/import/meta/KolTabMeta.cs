/*
 * Reduces a tab to three hashes, so that two exports can be compared without their cells. SetTab
 * sorts the columns, hashes their descriptions and then passes the same column order to HashCells.
 * The two string methods decide which hash counts as schema and which as data. An enumeration's
 * cells count as schema.
 */
using System.Text;
using Newtonsoft.Json;

namespace KOL.Vantor.Table;

/// <summary>A tab's fingerprints: of its columns, of its keys and of all other cells. The order of rows and columns is in none of them.</summary>
public class KolTabMeta
{
    public string Name;
    public KolTabType TabType;
    public string SchemaHash;
    public string KeyHash;
    public string DataHash;

    [JsonIgnore] HashHelper _hashHelper;

    public KolTabMeta() { }

    public KolTabMeta(KolSpreadSheetTab tab, HashHelper hashHelper)
    {
        _hashHelper = hashHelper;
        SetTab(tab);
    }

    /// <summary>
    /// Needed after deserialization and before SetTab; the stored hashes are not computed again.
    /// </summary>
    public void SetHashHelper(HashHelper hashHelper) => _hashHelper = hashHelper;

    public void SetTab(KolSpreadSheetTab tab)
    {
        Name = tab.Name;
        TabType = tab.Name switch
        {
            TableReference.EnumTabReservedToken => KolTabType.Enum,
            TableReference.DefineTabReservedToken => KolTabType.Define,
            _ => KolTabType.Normal,
        };
        // Holds column indices sorted by field name, so cells can still be looked up by position
        // after the sort.
        var columns = Enumerable.Range(0, tab.FieldInfos.Count).OrderBy(i => tab.FieldInfos[i].Name, NameOrder.Comparer).ToList();
        SchemaHash = _hashHelper.GetHash(string.Concat(columns.Select(i => JsonConvertHelper.SerializeObject(tab.FieldInfos[i]))));
        HashCells(tab, columns);
    }

    /// <summary>
    /// Changing one cell of an enumeration therefore changes the schema string, while in other tabs
    /// it can change the data string at most.
    /// </summary>
    public virtual string GetSchemaString() => Name + SchemaHash + (TabType == KolTabType.Enum ? DataHash : "");

    public virtual string GetDataString() => TabType == KolTabType.Enum ? "" : DataHash;

    void HashCells(KolSpreadSheetTab tab, List<int> columns)
    {
        // The order of an enumeration's members counts.
        IEnumerable<KolSpreadSheetItem> rows = TabType == KolTabType.Enum ? tab.Items : tab.Items.OrderBy(row => row.Datas[0], NameOrder.Comparer);
        // Outside enumerations the rows are sorted by their first cell, the key. Rows with equal
        // keys keep their order in the sheet, because the sort is stable.
        var (keys, data) = (new StringBuilder(), new StringBuilder());
        foreach (var row in rows)
            foreach (var i in columns)
                if (tab.FieldInfos[i].Name == "key") keys.Append(JsonConvertHelper.SerializeObject(row.Datas[i]));
                else data.Append(row.Datas[i]);
        KeyHash = _hashHelper.GetHash(keys.ToString());
        DataHash = _hashHelper.GetHash(data.ToString());
    }
}
