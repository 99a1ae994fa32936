namespace KOL.Base;

/// <summary>A call of a service that is kept for later.</summary>
public class SQSModel
{
    public string RecordName { get; set; }
    public ENVIRONMENT_NAME Env { get; set; }
    public KolServiceType ServiceType { get; set; }
    public string Token { get; set; }
    public string CredentialKey { get; set; }
    public string GameTitle { get; set; }
    public string ApiPath { get; set; }
    public string BodyData { get; set; }
    public DateTime ProcessTime { get; set; }
    public DateTime CreatedAt { get; set; }
}

public enum ENVIRONMENT_NAME
{
    N = 0,
    T = 10,
    L = 20,
    D = 30,
    Q = 40,
    R = 50,
    P = 60,
}

public enum GlobalNotifyType
{
    All = 0,
    Channel = 1,
    Group = 2,
}

public enum StoreType
{
    None = 0,
    Googleplay = 1,
    AppleAppStore = 2,
    OneStore = 3,
}
