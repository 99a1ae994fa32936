namespace KOL.Vantor.Table.Checks;

/// <summary>
/// Something that has to hold for the content. To add one, derive from this in a file of its own: it runs with the tests and
/// with "./sheets check". All tables are loaded; Sheets holds the texts that they were made from.
/// </summary>
public abstract class ContentRule
{
    readonly List<string> problems = [];

    protected Sheets Sheets { get; private set; }

    /// <summary>All rules by name.</summary>
    public static Dictionary<string, ContentRule> All { get; } = typeof(ContentRule).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(ContentRule)) && !type.IsAbstract)
        .ToDictionary(type => type.Name, type => (ContentRule)Activator.CreateInstance(type));

    /// <summary>What is wrong, each with file, row and column.</summary>
    public IReadOnlyList<string> Run(Sheets sheets)
    {
        Sheets = sheets;
        problems.Clear();
        Check();
        return problems;
    }

    protected abstract void Check();

    /// <summary>Complains about a row of a table, such as Table.Rarity.Values[0], unless the condition holds.</summary>
    protected void Require(bool holds, KolTableItem row, string column, string problem)
    {
        if (holds) return;
        var tab = row.GetType().Name["Table".Length..^"Data".Length];
        Complain(tab, Sheets.Find(tab, row.Key)?.Number, row.Key, column, problem);
    }

    protected void Complain(SheetTab tab, SheetRow row, string column, string problem) => Complain(tab.Name, row.Number, row.Key, column, problem);

    /// <summary>For content that is no table: say which file, and where in it.</summary>
    protected void Complain(string problem) => problems.Add(problem);

    /// <summary>For what is missing altogether.</summary>
    protected void Complain(string tab, string problem) => problems.Add($"{tab}.csv: {problem}");

    void Complain(string tab, int? row, string key, string column, string problem) => problems.Add($"{tab}.csv, row {row} ({key}), {column}: {problem}");
}
