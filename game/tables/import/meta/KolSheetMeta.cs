/*
 * Collects one KolTabMeta for each tab of a sheet and joins their strings for KolEntireMeta to
 * hash. The strings are built from the tabs on each call, so added and deleted tabs count at once.
 */
using Newtonsoft.Json;

namespace KOL.Vantor.Table;

/// <summary>The fingerprints of a sheet's tabs, in the order of their names.</summary>
public class KolSheetMeta
{
    public string Name;
    public string Id;
    public string Version;
    public List<KolTabMeta> Tabs = [];

    /// <summary>
    /// Not written to JSON, so a deserialized sheet needs SetHashHelper before AddTab.
    /// </summary>
    [JsonIgnore] HashHelper _hashHelper;

    public KolSheetMeta() { }

    public KolSheetMeta(KolSpreadSheet sheet, string name, string id, string version, HashHelper hashHelper)
    {
        (Name, Id, Version, _hashHelper) = (name, id, version, hashHelper);
        // The helper must be set by now, because each KolTabMeta hashes its tab while it is
        // constructed.
        foreach (var tab in sheet.Tabs) AddTab(tab);
    }

    public void SetHashHelper(HashHelper hashHelper)
    {
        _hashHelper = hashHelper;
        foreach (var tab in Tabs) tab.SetHashHelper(hashHelper);
    }

    /// <summary>
    /// Sorting after each addition keeps the joined strings independent of the order of the calls.
    /// </summary>
    public void AddTab(KolSpreadSheetTab tab) => Tabs = [.. Tabs.Append(new KolTabMeta(tab, _hashHelper)).OrderBy(meta => meta.Name, NameOrder.Comparer)];

    public void DeleteTab(string tabName) => Tabs.RemoveAll(tab => tab.Name == tabName);

    public bool IsContain(string tabName) => GetTab(tabName) is not null;

    public KolTabMeta GetTab(string tabName) => Tabs.Find(tab => tab.Name == tabName);

    /// <summary>Changes with every name and column, but with no identifier or version.</summary>
    public virtual string GetSchemaString() => Name + string.Concat(Tabs.Select(tab => tab.GetSchemaString()));

    public virtual string GetDataString() => string.Concat(Tabs.Select(tab => tab.GetDataString()));
}
