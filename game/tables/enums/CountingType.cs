public enum CountingType
{
    /// <summary>Progress is read from what the player owns.</summary>
    Static = 0,
    /// <summary>Progress grows with each task.</summary>
    Incremental = 1,
}
