namespace KOL.Vantor.Table;

/// <summary>The sheet and the tab that a table's rows come from.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DataTabAttribute(string sheetName, string tabName, bool isDefine) : Attribute
{
    public DataTabAttribute(string sheetName, string tabName) : this(sheetName, tabName, false) { }

    public string SheetName { get; } = sheetName;
    public string TabName { get; } = tabName;

    /// <summary>The tab holds named constants, each with a type of its own.</summary>
    public bool IsDefine { get; } = isDefine;
}
