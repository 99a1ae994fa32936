/*
 * Takes the client through its start: gateway, provisioning, content, local records, clock.
 * InitializeClientAsync awaits the steps one after another and hands back the first code that is
 * not Success. Their order matters, since the gateway step sets the server address and the content
 * settings that later ones need. Each step begins by setting InitProgress, which tells the
 * listener.
 */
namespace qo;

public abstract partial class KolClient<U, TCommandServiceConfig, TClientServiceConfig, TUp>
{
    /// <summary>
    /// Replaced by each InitAsync, also with null. InitializeClientAsync called directly keeps the
    /// one that is there.
    /// </summary>
    Action<KolInitProgress> _progressListener;
    KolInitProgress _initProgress;

    public KolInitProgress InitProgress
    {
        get => _initProgress;
        set
        {
            // The same value twice is told once. After a start that ended at
            // CheckNetworkConnection, the next one is first heard of at ReceiveDataForGateway.
            if (_initProgress == value) return;
            _initProgress = value;
            _progressListener?.Invoke(value);
        }
    }

    /// <summary>Finds the servers, learns how the title is configured, brings content and clock up to date. Ends at the first step that fails.</summary>
    public static Task<KolInitResult> InitAsync(Action<KolInitProgress> listener = null)
    {
        Instance._progressListener = listener;
        return Instance.InitializeClientAsync(null);
    }

    /// <param name="callback">Follows the download of the content.</param>
    public async Task<KolInitResult> InitializeClientAsync(AsyncAddressableOperationCallback callback)
    {
        // Functions and not tasks, because a called async method starts running at once. This way
        // no step begins before the one above it has succeeded.
        Func<Task<KolInitResultCode>>[] steps =
        [
            () => InitializeGateway(Settings),
            InitializeGameProvisioning,
            () => InitializeResources(Settings, callback),
            InitializeLocalSave,
            SynchronizeTime,
        ];
        // For a version in maintenance the first step returns ServerMaintanenceTime, nothing below
        // it runs, and InitProgress stays at CheckGateway. An exception is not turned into a code
        // but goes to the caller.
        foreach (var step in steps)
            if (await step() is var code and not KolInitResultCode.Success) return new KolInitResult { Code = code };
        InitProgress = KolInitProgress.EndInitialize;
        return new KolInitResult();
    }

    public async Task<KolInitResultCode> InitializeGateway(KGameServiceSetting settings)
    {
        InitProgress = KolInitProgress.CheckNetworkConnection;
        if (!CheckNetworkAvailable()) return KolInitResultCode.ServerTemporaryNotResponding;
        InitProgress = KolInitProgress.ReceiveDataForGateway;
        // Null stands both for a failed call and for an answer that is not readable JSON.
        if (await gatewayClient.GetGatewayAsync() is not { } gateway) return KolInitResultCode.GateWayNotAvailable;
        InitProgress = KolInitProgress.CheckGateway;
        return await CheckDataFromGateway(gateway);
    }

    /// <summary>On desktops the game sets the addresses itself.</summary>
    public async Task<KolInitResultCode> CheckDataFromGateway(GateWayInfo gateway)
    {
        var environment = gameProvisioningService.Environments;
        var (version, platform) = (environment.GameClientVer, environment.DeviceOs);
        if (platform is not ("ios" or "aos")) return KolInitResultCode.Success;
        // The texts must be equal: "1.2" does not find "1.2.0". Of several equal entries the first
        // counts. A missing list or a null entry is the same as no match.
        if ((platform == "ios" ? gateway.IOS : gateway.AOS)?.Find(entry => entry?.Version?.GameVersion == version) is not { } app)
        {
            await Tasks.NextFrame();
            Log.E($"No matching version found for client version: {version} on platform: {platform}");
            return KolInitResultCode.InvalidParameter;
        }
        // Both states are looked at before any address is set, so such a version leaves the former
        // settings as they were.
        if (app.Status == EServerStatus.Maintenance) return KolInitResultCode.ServerMaintanenceTime;
        if (app.Status == EServerStatus.NeedUpdate) return KolInitResultCode.AppUpdateNeeded;
        // One or the other as a whole, never mixed. An override that has only a CdnAddress does
        // not get the base's server, and ends in GateWayNotAvailable.
        var addresses = app.OverideAddress ?? gateway.BaseAdress;
        if (string.IsNullOrEmpty(addresses?.ServerAddress))
        {
            Log.E("The gateway names no server for this version.");
            return KolInitResultCode.GateWayNotAvailable;
        }
        environment.GameDataVer = app.Version.DataVersion;
        qo.Service.HttpServerClient.ServerAddr = addresses.ServerAddress;
        // An empty CDN address is let through: HasContentServer then skips the downloads. The
        // stage goes in by its name, such as "qa".
        SetAddressableSetting(addresses.CdnAddress, gateway.Stage.ToString(), platform, app.Version.DataVersion);
        return KolInitResultCode.Success;
    }

    public void SetAddressableSetting(string cdnAddress, string stage, string platform, string dataVersion)
    {
        KolAddressableAssetsSetting.CdnAddress = cdnAddress;
        KolAddressableAssetsSetting.Stage = stage;
        KolAddressableAssetsSetting.Platform = platform;
        KolAddressableAssetsSetting.DataVersion = dataVersion;
    }

    public async Task<KolInitResultCode> InitializeGameProvisioning()
    {
        InitProgress = KolInitProgress.ReceiveAllDataFromGameProvisioning;
        return await gameProvisioningService.GetAllData() ? KolInitResultCode.Success : KolInitResultCode.ServerTemporaryNotResponding;
    }

    public async Task<KolInitResultCode> InitializeLocalSave()
    {
        InitProgress = KolInitProgress.LocalDataLoad;
        // OnInit first writes what a former manager still had to save. It gives false when the
        // backup directory can't be made; records of a later game are not loaded, yet count as
        // success.
        if (await qo.Service.LocalSave.LocalSaveManager.OnInit()) return KolInitResultCode.Success;
        Log.E("LocalSaveManager Init Failed: {0}", false);
        return KolInitResultCode.InvalidParameter;
    }

    public async Task<KolInitResultCode> SynchronizeTime()
    {
        InitProgress = KolInitProgress.TimeInitialize;
        // While the game was put aside, the clock may have been set.
        SynchronizeManager.AskServerTime = () => gameRuleService.GetServerTime();
        var time = await gameRuleService.GetServerTime();
        // A default time is the sign of failure.
        if (time != default) return KolInitResultCode.Success;
        Log.E("SynchronizeTime Failed: {0}", time);
        return KolInitResultCode.InvalidParameter;
    }

    public virtual bool CheckNetworkAvailable() => Device.HasNetwork;

    /// <summary>To where the player gets the new version, if the game names a place.</summary>
    public void RedirectToAppStore()
    {
        // The page is a format string, in which {0} becomes the project id. Null opens nothing.
        if (clientServiceConfig.StorePage is { } page) Browser.Open(string.Format(page, gameProvisioningService.Environments.ProjectId));
    }
}
