namespace qo;

public enum EventLayer
{
    Root = 0,
    Category = 1,
    Item = 2,
    PlayData = 3,
    Field = 4,
}

/// <summary>What subscribers of a category want to hear of.</summary>
public enum KolDataNotificationMethod
{
    /// <summary>Items came or went.</summary>
    WhenListChanged = 0,
    /// <summary>Anything.</summary>
    WhenDataChanged = 1,
}
