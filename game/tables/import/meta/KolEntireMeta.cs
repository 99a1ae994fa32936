/*
 * Holds the fingerprints of the sheets and joins them into one schema hash and one data hash. The
 * sheets stay sorted by name, so the order in which they were added does not change either hash.
 * One HashHelper is shared with the sheets and tabs below.
 */
using Newtonsoft.Json;

namespace KOL.Vantor.Table;

/// <summary>The fingerprint of all sheets. As a file it carries only its two hashes.</summary>
public class KolEntireMeta
{
    [JsonIgnore] public List<KolSheetMeta> Sheets = [];

    [JsonIgnore] readonly HashHelper _hashHelper = new();

    /// <summary>
    /// Computed anew on each read, so it follows later changes to Sheets.
    /// </summary>
    public string EntireSchemaHash => GetEntireSchemaHash();
    public string EntireDataHash => GetEntireDataHash();

    public void AddSheet(KolSpreadSheet sheet, string name, string id, string version) => Add(new KolSheetMeta(sheet, name, id, version, _hashHelper));

    public void AddSheet(KolSheetMeta sheet)
    {
        // A sheet read from JSON has no helper, and adding a tab to it would fail without one.
        sheet.SetHashHelper(_hashHelper);
        Add(sheet);
    }

    public void DeleteSheet(string sheetName) => Sheets.RemoveAll(sheet => sheet.Name == sheetName);

    public bool IsContain(string sheetName) => GetSheet(sheetName) is not null;

    public KolSheetMeta GetSheet(string sheetName) => Sheets.Find(sheet => sheet.Name == sheetName);

    public string GetEntireSchemaHash() => _hashHelper.GetHash(string.Concat(Sheets.Select(sheet => sheet.GetSchemaString())));

    public string GetEntireDataHash() => _hashHelper.GetHash(string.Concat(Sheets.Select(sheet => sheet.GetDataString())));

    void Add(KolSheetMeta sheet) => Sheets = [.. Sheets.Append(sheet).OrderBy(meta => meta.Name, NameOrder.Comparer)];
}
