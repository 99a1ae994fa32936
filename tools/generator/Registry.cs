/*
 * Joins the list of tables with the sheets that exist and writes the class Table from the result.
 * The constructor settles which tabs are in and in what order. Write then derives the names,
 * column types, factory, properties and tab classes from that one order, so a number stands for
 * the same tab in the arrays and in Create.
 */
using System.Text;
using KOL.Vantor.Table;

namespace Generator;

/// <summary>The class Table: a property for each tab, in the order of the list of tables.</summary>
sealed class Registry
{
    readonly List<(string Tab, string Sheet)> tables = [];

    public Registry(List<List<string>> list, IEnumerable<string> sheets)
    {
        var missing = new HashSet<string>(sheets);
        // Remove succeeds once for a name, so a line without a sheet is dropped and a repeated
        // line counts once. What stays in the set are sheets the list doesn't mention.
        foreach (var line in list.Skip(1))
            if (missing.Remove(line[0])) tables.Add((line[0], line.Count > 1 ? line[1] : ""));
        foreach (var tab in missing) Problems.Add($"{tab}.csv isn't in _tables.csv, the list of all tables.");
    }

    public List<string> Problems { get; } = [];

    public string Write()
    {
        var code = CodeFile.Start().Append("public partial class Table\n{\n");
        code.Append($"    static readonly string[] tabs = [{Join(tab => $"\"{tab}\"")}];\n\n");
        // Define gets null because ConstantClasses writes its table without a Col enum.
        code.Append($"    static Type[] ColumnTypes() => [{Join(tab => tab == "Define" ? "null" : $"typeof(Table{tab}.{tab}Col)")}];\n\n");
        code.Append("    static IDataTable Create(int tab) => tab switch\n    {\n");
        for (var i = 0; i < tables.Count; i++) code.Append($"        {i} => _{tables[i].Tab} = new(Rows<{Types(tables[i].Tab)}>()),\n");
        code.Append("        _ => null,\n    };\n\n");
        foreach (var (tab, _) in tables)
            code.Append("    ").AppendFormat(CodeGenConstantsCore.PublicStaticPropertyTypeName, $"Table{tab}", tab, "", $"{tab}Key", $"Table{tab}Data").Append('\n');
        code.Append("}\n\n");
        foreach (var (tab, sheet) in tables) code.Append($"[DataTab(\"{sheet}\", \"{tab}\"{(tab == "Define" ? ", true" : "")})] public partial class Table{tab};\n");
        return code.ToString();
    }

    static string Types(string tab) => $"Table{tab}, {tab}Key, Table{tab}Data";

    string Join(Func<string, string> write) => string.Join(", ", tables.Select(table => write(table.Tab)));
}
