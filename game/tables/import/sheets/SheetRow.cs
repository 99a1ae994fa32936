namespace KOL.Vantor.Table;

/// <summary>A row of a tab. One with nothing but a key keeps the name and its place for a row that is still to come.</summary>
public sealed class SheetRow(int number, List<string> cells)
{
    public int Number { get; } = number;
    public string Key => cells[0];
    public int Count => cells.Count;
    public bool IsReserved { get; } = cells.Skip(1).All(string.IsNullOrEmpty);

    /// <summary>Cells at the end may be left out.</summary>
    public string this[int column] => column < cells.Count ? cells[column] : "";
}
