using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>Packs the sheets for the game, through the importer.</summary>
static class TableBaker
{
    public static void Bake(string sheets, string target, List<string> problems)
    {
        DebugShared.kolLogger = new ProblemLogger(problems);
        Directory.CreateDirectory(target);
        Parallel.ForEach(new Sheets(sheets).Tabs, tab =>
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
