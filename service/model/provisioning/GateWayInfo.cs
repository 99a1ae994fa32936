namespace KOL.GameProvisioning;

public enum EServerStatus
{
    Running = 0,
    Maintenance = 1,
    NeedUpdate = 2,
}

public enum EStage
{
    none = 0,
    local = 1,
    test = 2,
    dev = 3,
    alpha = 4,
    qa = 5,
    review = 6,
    prod = 7,
}

/// <summary>Tells each version of the game where its servers are and whether it may play.</summary>
public class GateWayInfo
{
    public EStage Stage { get; set; }
    public AddressInfo BaseAdress { get; set; }
    public List<AppInfo> IOS { get; set; }
    public List<AppInfo> AOS { get; set; }
}

public class AppInfo
{
    /// <summary>Closed until somebody opens it.</summary>
    public EServerStatus Status { get; set; } = EServerStatus.Maintenance;
    public AddressInfo OverideAddress { get; set; } = new();
    public VersionInfo Version { get; set; } = new();
    public MaintanenceInfo Maintanence { get; set; } = new();
}

public class AddressInfo
{
    public string CdnAddress { get; set; }
    public string ServerAddress { get; set; }
}

public class VersionInfo
{
    public string GameVersion { get; set; }
    public string DataVersion { get; set; }
}

public class MaintanenceInfo
{
    public DateTime? BeginsAt { get; set; }
    public DateTime? EndsAt { get; set; }
}

public class MessageInfo
{
    public string Eng { get; set; }
    public string Kor { get; set; }
}
