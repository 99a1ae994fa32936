/*
 * Supplies the pieces from which C# source text is put together: a file name, a banner, using
 * lines, class and enum openings, and static members. The pieces with numbered placeholders need
 * formatting first, while the using lines and directives go in as they are. The headers open a
 * brace that they don't close, so whoever writes the text has to add the body and the closing
 * brace.
 */
namespace KOL.Vantor.Table;

/// <summary>The texts that generated classes are made of. They are format strings, so a brace stands there twice.</summary>
public static class CodeGenConstantsCore
{
    public const string ClassFileNameFormat = "{0}.cs";

    public const string CodeGenMark = "//===================================\n// Vantor Code Gen\n// OverWrite : {0}\n//===================================\n";

    public const string UsingEngine = "using Engine;\n";
    public const string UsingSystem = "using System;\n";
    public const string UsingGeneric = "using System.Collections.Generic;\n";
    public const string UsingLinq = "using System.Linq;\n";
    public const string UsingJson = "using Newtonsoft.Json;\n";
    public const string UsingTask = "";
    public const string UsingKolBase = "using KOL.Base;\n";
    /// <summary>
    /// The breaks round the using line are needed because IfEditor and EndIf bring none, and a
    /// directive must have its line to itself.
    /// </summary>
    public const string UsingEditor = IfEditor + "\nusing Engine.Editor;\n" + EndIf + "\n";

    public const int IndentLevel1 = 4;
    public const int IndentLevel2 = 8;
    public const int IndentLevel3 = 12;
    public const int IndentLevel4 = 16;

    public const string EnumHeader = "public enum {0}\n    {{";
    public const string ClassHeader = "public class {0}\n    {{";
    public const string KeyClassHeader = "public class {0} : TableKeyBase<{0}>\n    {{";
    public const string KeyClassBody = "static {0}()\n        {{\n            SetKeyMap(typeof({0}));\n        }}";
    public const string PublicStaticTypeName = "public static {0} {1};";
    public const string PublicStaticTypeNameValue = "public static {0} {1} = {2};";
    /// <summary>
    /// {2} doesn't occur, but formatting still needs five arguments, since {3} and {4} are counted
    /// by position.
    /// </summary>
    public const string PublicStaticPropertyTypeName =
        "private static {0} _{1};\n    public static {0} {1} {{ get => TableSpecialLoader.EditorLoad<{0}, {3}, {4}>(ref _{1}, \"{1}\"); private set => _{1} = value; }}";
    public const string IfEditor = "#if EDITOR";
    public const string EndIf = "#endif";
    public const string Enum = "public enum {0}\n    {{\n{1}\n    }}";
}
