namespace KOL.Base;

/// <summary>
/// A group of a game's own progress. Games declare abstract classes with abstract properties; the classes named
/// "_Impl" that implement them report each access.
/// </summary>
public abstract class KolPlayData : KolAccessLoggingDynamicProxy, KolData
{
    /// <summary>Where the group stands, known as soon as it was reached from the root.</summary>
    public string _PathName { get; set; }

    /// <summary>The members by the names that they are stored under.</summary>
    public Dictionary<string, object> _ChildrenCache { get; set; }

    public virtual KolUserGameData _RootUserGameData { get; set; }

    public KolPlayDataAccessMonitor _PlayDataAccessMonitor => _RootUserGameData?.KolDataAccessMonitor?.PlayData;
}
