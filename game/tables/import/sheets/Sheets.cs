namespace KOL.Vantor.Table;

/// <summary>The folder in which people edit the tables: one file for each tab, and the list of them.</summary>
public sealed class Sheets
{
    const string ListOfTables = "_tables";

    readonly Dictionary<string, Dictionary<string, SheetRow>> rows = [];

    public Sheets(string folder)
    {
        var list = Csv.Read(File.ReadAllText(PathOf(folder, ListOfTables))).Skip(1).ToList();
        Names = [.. list.Select(line => line[0])];
        foreach (var line in list)
        {
            if (!File.Exists(PathOf(folder, line[0]))) continue;
            var tab = SheetTab.Parse(line[0], File.ReadAllText(PathOf(folder, line[0])));
            Tabs.Add(tab);
            SheetOf[tab.Name] = line[1];
            rows[tab.Name] = tab.Rows.DistinctBy(row => row.Key).ToDictionary(row => row.Key);
        }
    }

    /// <summary>All tabs of the list, those without a file included.</summary>
    public HashSet<string> Names { get; }

    /// <summary>In the order of the list.</summary>
    public List<SheetTab> Tabs { get; } = [];

    /// <summary>The sheet that a tab belongs to.</summary>
    public Dictionary<string, string> SheetOf { get; } = [];

    public bool Has(string tab) => rows.ContainsKey(tab);

    /// <summary>Nothing for a key that the tab lacks.</summary>
    public SheetRow Find(string tab, string key) => rows.TryGetValue(tab, out var ofTab) ? ofTab.GetValueOrDefault(key) : null;

    static string PathOf(string folder, string tab) => Path.Combine(folder, tab + ".csv");
}
