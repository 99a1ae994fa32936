namespace KOL.Vantor.Table;

/// <summary>The folder in which people edit the tables: one file for each tab, and the list of them.</summary>
public static class SheetFolder
{
    const string ListOfTables = "_tables";

    /// <summary>All tabs in the order of the list.</summary>
    public static List<SheetTab> Read(string folder) =>
        [.. Csv.Read(File.ReadAllText(PathOf(folder, ListOfTables))).Skip(1).Select(line => line[0])
            .Where(tab => File.Exists(PathOf(folder, tab)))
            .Select(tab => SheetTab.Parse(tab, File.ReadAllText(PathOf(folder, tab))))];

    static string PathOf(string folder, string tab) => Path.Combine(folder, tab + ".csv");
}
