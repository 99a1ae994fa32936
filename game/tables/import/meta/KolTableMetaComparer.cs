/*
 * Compares two fingerprints from the top down. Equal overall hashes end the work early; otherwise
 * the sheets are matched by name, then their tabs, and each pair of tabs is compared hash by hash.
 * The findings go into one MetaComparerResult, which drops tabs without a change.
 */
namespace KOL.Vantor.Table;

/// <summary>Finds the sheets and tabs in which two exports differ.</summary>
public class KolTableMetaComparer(KolEntireMeta orgMeta, KolEntireMeta updateMeta)
{
    readonly KolEntireMeta _orgMeta = orgMeta;
    readonly KolEntireMeta _updateMeta = updateMeta;

    public static MetaComparerResult Compare(KolEntireMeta localMeta, KolEntireMeta remoteMeta) => new KolTableMetaComparer(localMeta, remoteMeta).Compare();

    /// <summary>
    /// The schema is compared first because CompareSchema also reports changed data. CompareData
    /// relies on both sides having the same sheets and tabs.
    /// </summary>
    public MetaComparerResult Compare() =>
        _orgMeta.EntireSchemaHash != _updateMeta.EntireSchemaHash ? CompareSchema()
        : _orgMeta.EntireDataHash != _updateMeta.EntireDataHash ? CompareData()
        : MetaComparerResult.Equal;

    /// <summary>
    /// Reports new sheets first, then walks the old ones, which are either deleted or compared tab
    /// by tab.
    /// </summary>
    public MetaComparerResult CompareSchema()
    {
        var result = MetaComparerResult.Create(MetaComparerResult.ResultType.SchemaChange);
        foreach (var sheet in _updateMeta.Sheets)
            if (!_orgMeta.IsContain(sheet.Name)) result.AddChangeData(sheet.Name, sheet.Id, MetaChangeType.Create);
        foreach (var sheet in _orgMeta.Sheets)
            if (_updateMeta.GetSheet(sheet.Name) is { } updated) CompareTabs(result, sheet, updated);
            else result.AddChangeData(sheet.Name, sheet.Id, MetaChangeType.Delete);
        return result;
    }

    /// <summary>
    /// Looks up each old sheet and tab in the update and throws if one is missing, since a deletion
    /// should have shown in the schema hash.
    /// </summary>
    public MetaComparerResult CompareData()
    {
        var result = MetaComparerResult.Create(MetaComparerResult.ResultType.DataChange);
        foreach (var sheet in _orgMeta.Sheets)
        {
            var updated = _updateMeta.GetSheet(sheet.Name) ?? throw Unrecognised("시트");
            foreach (var tab in sheet.Tabs) AddUpdate(result, sheet.Name, tab, updated.GetTab(tab.Name) ?? throw Unrecognised("탭"));
        }
        return result;
    }

    /// <summary>
    /// A created or deleted tab gets all three flags, as it has no counterpart to compare with.
    /// </summary>
    static void CompareTabs(MetaComparerResult result, KolSheetMeta sheet, KolSheetMeta updated)
    {
        foreach (var tab in updated.Tabs)
            if (!sheet.IsContain(tab.Name)) result.AddTabChangeData(sheet.Name, tab.Name, MetaChangeType.Create, true, true, true);
        foreach (var tab in sheet.Tabs)
            if (updated.GetTab(tab.Name) is { } now) AddUpdate(result, sheet.Name, tab, now);
            else result.AddTabChangeData(sheet.Name, tab.Name, MetaChangeType.Delete, true, true, true);
    }

    /// <summary>
    /// For an enumeration with a changed cell that is not a key, this gives ChangeSchema true,
    /// ChangeKey false and ChangeData false, because its data string is empty on both sides.
    /// </summary>
    static void AddUpdate(MetaComparerResult result, string sheet, KolTabMeta tab, KolTabMeta updated) =>
        result.AddTabChangeData(sheet, tab.Name, MetaChangeType.Update,
            tab.GetSchemaString() != updated.GetSchemaString(), tab.KeyHash != updated.KeyHash, tab.GetDataString() != updated.GetDataString());

    // The schema hashes hold all names, so with equal ones nothing can be missing.
    static InvalidOperationException Unrecognised(string what) =>
        new($"[KOL] Hash 값 오류. Schema hash 값 추출 부분 수정 필요. (삭제된 {what} 변경점으로 인식 못함.)");
}
