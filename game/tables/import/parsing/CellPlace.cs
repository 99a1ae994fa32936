namespace KOL.Vantor.Table;

/// <summary>Where a cell stands, for messages: the tab and the row's key.</summary>
public readonly record struct CellPlace(string Tab, string Key);
