namespace KOL.Base;

public enum KolDataAccessType
{
    Read = 0,
    Create = 1,
    Update = 2,
    Delete = 3,
}

/// <summary>Notes which parts of a player's data are read and written, to know which blocks a command touched.</summary>
public class KolDataAccessMonitor(Type userGameDataType)
{
    public KolInventoryAccessMonitor Inven { get; } = new();
    public KolPlayDataAccessMonitor PlayData { get; } = new(userGameDataType);
}
