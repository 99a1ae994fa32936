public enum SortingMatch
{
    /// <summary>As GREATER.</summary>
    NONE = 0,
    /// <summary>The smallest first.</summary>
    LESS = 1,
    /// <summary>The largest first.</summary>
    GREATER = 2,
}
