using Newtonsoft.Json;

namespace qo;

public enum CompressType
{
    None = 0,
    Gzip = 1,
    Deflate = 2,
}

public enum EncryptionType
{
    None = 0,
    AES = 1,
}

/// <summary>Settings of the game-service platform, and the level of the logger.</summary>
[ResourcePath("Settings/GameServiceSetting")]
public class KGameServiceSetting : KScriptableSingleton<KGameServiceSetting>
{
    public string gameTitle = "";
    public string credentialId = "";
    public string gatewayServerAddress = "";
    public bool offlineTestMode;
    public bool localServer;
    public string localGatewayAddress = "http://localhost:5162";
    public string _userDataFileName = "USER_DATA";
    public float _autoSaveInterval;
    public int maxRetryCount = 3;
    public int clientTimeoutSec = 30;
    public CompressType compressType = CompressType.Gzip;
    public EncryptionType encryptionType = EncryptionType.AES;
    public int autoFlushSec = 5;
    public bool enableMockDelay;
    public float mockResponseDelay = 0.5f;
    public Log.LogLevel logLevel = Log.LogLevel.Info;

    /// <summary>The title of the game at the platform.</summary>
    public string GameTitle => gameTitle;
    public string CredentialId => credentialId;
    /// <summary>The key of what is sent and stored. It comes from the environment alone and never ships with the game.</summary>
    [JsonIgnore] public string CredentialSecret { get; } = Environment.GetEnvironmentVariable("VANTOR_CREDENTIAL_SECRET") ?? "";
    public string GatewayServerAddress => gatewayServerAddress;
    public bool IsOfflineTestMode => offlineTestMode;
    public bool LocalServer => localServer;
    public string LocalGatewayAddress => localGatewayAddress;
    public string UserDataFileName => _userDataFileName;
    /// <summary>Seconds; 0 saves at once.</summary>
    public float AutoSaveInterval => _autoSaveInterval;
    public int MaxRetryCount => maxRetryCount;
    public int ClientTimeoutSec => clientTimeoutSec;
    public CompressType CompressType => compressType;
    public EncryptionType EncryptionType => encryptionType;
    public int AutoFlushSec => autoFlushSec;
    public bool EnableMockDelay => enableMockDelay;
    public float MockResponseDelay => mockResponseDelay;
    public Log.LogLevel LogLevel => logLevel;
}
