namespace Engine;

/// <summary>What a layout group does with the size of its children in one direction.</summary>
public enum Sizing
{
    /// <summary>Each keeps its own size; one that hangs on both edges of the group fills the room that is left.</summary>
    Own,
    /// <summary>Each gets the size that it prefers, and less where there is no room.</summary>
    Preferred,
    /// <summary>The same, and all share the room that is left.</summary>
    Fill,
    /// <summary>Each keeps its own size, and the room that is left goes between them.</summary>
    Spread,
}
