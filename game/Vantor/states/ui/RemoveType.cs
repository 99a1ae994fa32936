namespace Vantor;

/// <summary>What came of asking a popup to close.</summary>
[Flags]
public enum RemoveType
{
    Nothing = 0,
    /// <summary>A popup was closed.</summary>
    Popup = 1,
    /// <summary>It happened among the popup's own popups.</summary>
    Child = 2,
    /// <summary>A popup refused.</summary>
    Block = 4,
}
