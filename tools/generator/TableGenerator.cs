/*
 * Runs two pipelines over the additional files that end in .csv. The first describes each sheet
 * and writes its classes; the second joins the list of tables with the names of the described
 * sheets and writes the class Table. Problems found on either way become build errors.
 */
using System.Text;
using KOL.Vantor.Table;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Generator;

/// <summary>Makes the classes of the tables from the sheets, while one types.</summary>
[Generator]
public sealed class TableGenerator : IIncrementalGenerator
{
    const string ListOfTables = "_tables";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var sheets = context.AdditionalTextsProvider.Where(static file => file.Path.EndsWith(".csv", StringComparison.Ordinal));

        // A tab whose names and types stay the same gives an equal description, and its classes aren't written again.
        var tabs = sheets.Where(static file => NameOf(file) != ListOfTables).Select(static (file, stop) => TabClasses.Describe(NameOf(file), file.GetText(stop)!.ToString()));
        context.RegisterSourceOutput(tabs, static (output, tab) =>
        {
            foreach (var problem in tab.Problems) output.ReportDiagnostic(Problem(problem));
            Add(output, tab.Name, TabClasses.Write(tab));
        });

        var list = sheets.Where(static file => NameOf(file) == ListOfTables).Select(static (file, stop) => file.GetText(stop)!.ToString()).Collect();
        // Passing on nothing but the names keeps a changed column or key from causing the class
        // Table to be written again.
        var names = tabs.Select(static (tab, _) => tab.Name).Collect();
        context.RegisterSourceOutput(list.Combine(names), static (output, found) =>
        {
            // Without the list there is no class Table, though the tabs still get their classes.
            // Of several lists the first counts.
            if (found.Left.IsEmpty) return;
            var registry = new Registry(Csv.Read(found.Left[0]), found.Right);
            foreach (var problem in registry.Problems) output.ReportDiagnostic(Problem(problem));
            Add(output, "Table", registry.Write());
        });
    }

    static string NameOf(AdditionalText file) => Path.GetFileNameWithoutExtension(file.Path);

    static void Add(SourceProductionContext output, string name, string code) => output.AddSource(name + ".g.cs", SourceText.From(code, Encoding.UTF8));

    /// <summary>
    /// The text goes in as an argument of "{0}", so braces in a sheet's cell aren't taken for
    /// placeholders. It has no location, which is why the messages name the file themselves.
    /// </summary>
    static Diagnostic Problem(string text) =>
        Diagnostic.Create(new DiagnosticDescriptor("SHEET", "Sheet", "{0}", "Sheets", DiagnosticSeverity.Error, true), Location.None, text);
}
