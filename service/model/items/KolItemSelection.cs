namespace KOL.Base;

/// <summary>Items that are given or taken.</summary>
public class KolItemSelection
{
    public KolItemUpdate[] Items { get; set; }
    /// <summary>Null when they are applied at once.</summary>
    public SendViaMessageBoxInfo viaMessageBox { get; set; }
}
