/// <summary>What a game decides about the client: override what should be different.</summary>
public class KolClientServiceConfig
{
    public virtual ISyncServerClientConfig SyncServerClientConfig { get; } = new DefaultHttpClientConfig();
    public virtual IKolServiceUserNotificationHandler KolServiceUserNotificationHandler { get; } = new DefaultNotificationHandler();
    public virtual IKolLocalSaveSetting LocalSaveSetting { get; } = new DefaultLocalSaveSetting();
    /// <summary>The web page of the game in the store of this system, with {0} for the project. Null where there is none.</summary>
    public virtual string StorePage => null;
}
