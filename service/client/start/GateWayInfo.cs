namespace qo;

/// <summary>Says, before anything else, where the servers of this version of the game are.</summary>
public class GateWayInfo
{
    public EStage Stage;
    /// <summary>For versions without addresses of their own.</summary>
    public AddressInfo BaseAdress;
    public List<AppInfo> IOS;
    public List<AppInfo> AOS;
}

public enum EStage
{
    dev = 0,
    alpha = 1,
    qa = 2,
    prod = 3,
}

public enum EServerStatus
{
    Running = 0,
    Maintenance = 1,
    NeedUpdate = 2,
}

/// <summary>What holds for a version of the game.</summary>
public class AppInfo
{
    public EServerStatus Status;
    public AddressInfo OverideAddress;
    public VersionInfo Version;
    public MaintanenceInfo Maintanence;
}

public class AddressInfo
{
    /// <summary>Of the content.</summary>
    public string CdnAddress;
    public string ServerAddress;
}

public class VersionInfo
{
    public string GameVersion;
    public string DataVersion;
}

public class MaintanenceInfo
{
    public DateTime? BeginsAt;
    public DateTime? EndsAt;
}

public class MessageInfo
{
    public string Eng;
    public string Kor;
}

public class DataChangedMessage;
