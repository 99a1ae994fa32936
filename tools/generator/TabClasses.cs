/*
 * Turns the text of a sheet into a Tab and a Tab into C# source. Describe parses and checks the
 * sheet, gathering problems in the Tab instead of throwing, so that one run reports several of
 * them. Write sees nothing but the Tab: whatever the written classes depend on has to be put
 * there, or a change to it won't reach them. Both halves rely on the order of Keys and Columns.
 */
using System.Text;
using KOL.Vantor.Table;
using Microsoft.CodeAnalysis.CSharp;

namespace Generator;

/// <summary>The classes of one tab: key constants, columns, rows, table and packed asset.</summary>
static class TabClasses
{
    public static Tab Describe(string name, string text)
    {
        var sheet = SheetTab.Parse(name, text);
        var tab = new Tab(name);
        if (!SyntaxFacts.IsValidIdentifier(name)) tab.Problems.Add($"{name}.csv: the file's name becomes the name of a class, so it has to consist of letters and digits.");
        if (sheet.Columns.Count < 2) tab.Problems.Add($"{name}.csv has no columns: its first row starts with DB_FIELD_NAMES, its second with DB_FIELD_TYPES.");
        foreach (var column in sheet.Columns) tab.Columns.Add(Describe(tab, column.Info));
        // Names are compared before escaping and with their case, so "Level" and "level" are two
        // columns.
        foreach (var twice in tab.Columns.GroupBy(column => column.Name).Where(same => same.Count() > 1)) tab.Problems.Add($"{name}.csv: two columns are named {twice.Key}.");

        var known = new HashSet<string>();
        // A bad or repeated key is reported and left out of Keys. The others keep the order of the
        // rows, because WriteKeys numbers them by their position. Only the table of constants also
        // notes a type, taken from its second column.
        foreach (var row in sheet.Rows)
            if (!SyntaxFacts.IsValidIdentifier(row.Key)) tab.Problems.Add($"{name}.csv, row {row.Number}: the key \"{row.Key}\" becomes the name of a constant, so it has to consist of letters, digits and underscores.");
            else if (!known.Add(row.Key)) tab.Problems.Add($"{name}.csv, row {row.Number}: the key {row.Key} is there already.");
            else tab.Keys.Add((row.Key, name == TableReference.DefineTabReservedToken ? row[sheet.Columns[1].Index] : null));
        return tab;
    }

    public static string Write(Tab tab)
    {
        var code = CodeFile.Start("using System.Numerics;\nusing BigNum = KOL.Base.BigNum;\n");
        WriteKeys(code, tab);
        if (tab.Name == TableReference.DefineTabReservedToken) ConstantClasses.Write(code, tab);
        else
        {
            WriteTable(code, tab);
            WriteRow(code, tab);
        }
        // Stands outside the branches, so the table of constants gets its asset class too. With
        // two dollar signs, double braces are filled in and single ones are written as they are.
        code.Append($$"""
            public sealed class {{tab.Name}}TableAsset : DataTableAsset<Table{{tab.Name}}Data>
            {
                private protected override Table{{tab.Name}}Data ReadRow(PackedReader reader) => new(reader);
            }

            """);
        return code.ToString();
    }

    public static string Escaped(string name) => SyntaxFacts.GetKeywordKind(name) == SyntaxKind.None ? name : "@" + name;

    /// <summary>
    /// Returns a column even when it has noted a problem, so the remaining columns are still
    /// checked in the same run.
    /// </summary>
    static Column Describe(Tab tab, KolFieldInfo info)
    {
        if (!SyntaxFacts.IsValidIdentifier(info.Name)) tab.Problems.Add($"{tab.Name}.csv: the column \"{info.Name}\" becomes the name of a property, so it has to consist of letters and digits.");
        if (info.IsCustom) tab.Problems.Add($"{tab.Name}.csv: the column {info.Name} has the unknown type \"{info.CustomTypeName}\".");
        if (info.Type is BasicFieldType.GameObject or BasicFieldType.Texture2D or BasicFieldType.Material or BasicFieldType.AudioClip or BasicFieldType.Sprite)
            tab.Problems.Add($"{tab.Name}.csv: the column {info.Name} has the type {info.Type}. Rows name their pictures, sounds and templates: make it a string.");
        return new Column(info.Name, DBHelperBase.GetVariableTypeFor(info), ReadOf(info));
    }

    /// <summary>
    /// The name of the type is also the name of the reader's method, with "List" added for a list.
    /// A single enum is read as an int and cast, a list of them goes through EnumList.
    /// </summary>
    static string ReadOf(KolFieldInfo info) =>
        // Lists of lists have no text form, so a sheet can't fill them.
        info.Is2DList ? "null"
        : info.Type != BasicFieldType.Enum ? $"reader.{info.Type}{(info.IsList ? "List" : "")}()"
        : info.IsList ? $"reader.EnumList<{info.EnumName}>()" : $"({info.EnumName})reader.Int()";

    // Properties, since a table of fields would be filled whole when the first of them is read.
    static void WriteKeys(StringBuilder code, Tab tab)
    {
        code.AppendFormat(CodeGenConstantsCore.KeyClassHeader, tab.Name + "Key").Append('\n');
        // The doubled backslash puts the two characters \n into the written literal. A real line
        // break there would end the line inside the string, and the code wouldn't compile.
        code.Append($"    static {tab.Name}Key() => SetKeyNames(\"{string.Join("\\n", tab.Keys.Select(key => key.Name))}\");\n\n");
        // The number is the position in Keys, the same as in the names above. A row put in at the
        // top therefore moves the numbers of all keys after it.
        for (var i = 0; i < tab.Keys.Count; i++) code.Append($"    public static TableItemKey<{tab.Name}Key> {Escaped(tab.Keys[i].Name)} => new({i});\n");
        code.Append("}\n\n");
    }

    static void WriteTable(StringBuilder code, Tab tab)
    {
        code.Append($"public partial class Table{tab.Name}(Table{tab.Name}Data[] rows) : DataTable<{tab.Name}Key, Table{tab.Name}Data>(rows)\n{{\n    ").AppendFormat(CodeGenConstantsCore.EnumHeader, tab.Name + "Col").Append('\n');
        // The enum keeps the order of the sheet, unlike the reads and DataField numbers in
        // WriteRow, which follow the sorted names.
        foreach (var column in tab.Columns) code.Append($"        {Escaped(column.Name)},\n");
        code.Append("    }\n}\n\n");
    }

    static void WriteRow(StringBuilder code, Tab tab)
    {
        // The position in this sorted list decides both when a column is read and its DataField
        // number. If the names sort as attack, key, name, a sheet with key first still reads
        // attack first and gives key the number 1.
        var order = tab.Columns.Select(column => column.Name).OrderBy(name => name, NameOrder.Comparer).ToList();
        code.Append($"public partial class Table{tab.Name}Data : KolTableItem\n{{\n    public Table{tab.Name}Data() {{ }}\n\n    internal Table{tab.Name}Data(PackedReader reader)\n    {{\n");
        // The reads carry no position of their own, so the order of these lines must be the order
        // in which the values were packed.
        foreach (var column in tab.Columns.OrderBy(column => order.IndexOf(column.Name))) code.Append($"        {PropertyOf(column)} = {column.Read};\n");
        code.Append("    }\n\n");
        foreach (var column in tab.Columns)
            code.Append($"    [DataField({order.IndexOf(column.Name)})] public {(column.Name == "key" ? "override string Key { get; set; }" : $"{column.Type} {PropertyOf(column)} {{ get; init; }}")}\n");
        code.Append("}\n\n");
    }

    /// <summary>
    /// The constructor and the declaration must agree on the name: the column "key" fills the
    /// overridden property Key.
    /// </summary>
    static string PropertyOf(Column column) => column.Name == "key" ? "Key" : Escaped(column.Name);
}
