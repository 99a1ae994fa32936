using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tools.Tables;

/// <summary>Packs the sheets for the game, through the importer.</summary>
static class TableBaker
{
    public static void Bake(string folder, string target, List<string> problems)
    {
        var sheets = new Sheets(folder);
        // The importer names only the row of what it can't read.
        problems.AddRange(ContentRule.All[nameof(CellsFitTheirTypes)].Run(sheets));
        if (problems.Count > 0) return;
        DebugShared.kolLogger = new ProblemLogger(problems);
        Directory.CreateDirectory(target);
        Parallel.ForEach(sheets.Tabs, tab =>
        {
            try
            {
                var asset = DataTableAsset.Create($"Table{tab.Name}Data");
                if (asset.Import(SheetExport.Export(tab))) File.WriteAllBytes(Path.Combine(target, asset.Name + ".table"), asset.Pack());
            }
            catch (Exception error)
            {
                DebugShared.LogError($"{tab.Name}.csv can't be imported: {error.Message}");
            }
        });
    }
}
