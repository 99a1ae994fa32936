namespace KOL.Base;

/// <summary>The group of players that the current flow of work is about.</summary>
public static class TableSegmentContext
{
    public const string DefaultSegment = "default";

    static readonly AsyncLocal<string> _currentSegment = new();

    public static string CurrentSegment
    {
        get => _currentSegment.Value ?? DefaultSegment;
        set => _currentSegment.Value = value;
    }
}
