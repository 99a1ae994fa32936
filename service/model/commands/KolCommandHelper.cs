using DynamicProxyImplementation;

namespace KOL.Base.Test;

/// <summary>What handlers of events make new things with.</summary>
public class KolGameEventHandlerHelper(string profileId)
{
    public string ProfileId { get; } = profileId;
    /// <summary>What it makes belongs to the player's data.</summary>
    public IDynamicProxyFactory Factory { get; set; }
    public KolItemIdGenerator IdGenerator { get; set; }
}

/// <summary>Commands take all chance, new ids, new objects and calls of other services from here, so that device and server come to the same.</summary>
public class KolCommandHelper(string profileId) : KolGameEventHandlerHelper(profileId)
{
    public KolRandom Randomizer { get; set; }
    public KolCommandServiceCaller Services { get; set; }
}
