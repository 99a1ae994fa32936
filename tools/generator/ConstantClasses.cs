using System.Text;
using KOL.Vantor.Table;

namespace Generator;

/// <summary>The table of constants: its rows have no columns of their own, each becomes a property of the table.</summary>
static class ConstantClasses
{
    public static void Write(StringBuilder code, Tab tab)
    {
        code.Append($"public partial class Table{tab.Name}(Table{tab.Name}Data[] rows) : KolDefineDataTable<{tab.Name}Key, Table{tab.Name}Data>(rows)\n{{\n");
        foreach (var (name, type) in tab.Keys)
        {
            if (DBHelperBase.CreateKolFieldInfo(type) is not { } info) continue;
            var getter = $"Get{info.Type}{(info.IsList ? "List" : "")}";
            code.Append($"    public {DBHelperBase.GetVariableTypeFor(info)} {name} => {getter}({tab.Name}Key.{name});\n");
        }
        code.Append("}\n\n");
    }
}
