using qo.Service.LocalSave;

namespace qo.Service;

/// <summary>
/// Keeps on the device what the server hasn't confirmed yet. A game that wants it sets the switches and calls
/// <see cref="RestoreApis"/> after each login, before it fetches the player's data.
/// </summary>
public class KolOfflineSupportManager
{
    public static KolOfflineSupportManager Instance { get; private set; }

    readonly KolApiCallWorker worker = KolApiClient.Instance.worker;
    bool _temporaryErrorOccured;
    /// <summary>Until then, what an earlier run kept stays untouched.</summary>
    bool localApiInitialized;

    public bool EnableKeepApisWhenOffline { get; set; }
    public bool EnableKeepDataBlockWhenOffline { get; set; }

    /// <summary>While it is true, requests are kept whenever there are new ones.</summary>
    public bool TemporaryErrorOccured
    {
        get => _temporaryErrorOccured;
        set
        {
            if (_temporaryErrorOccured == value) return;
            _temporaryErrorOccured = value;
            if (value) KeepApis().Forget();
            else ClearApis();
        }
    }

    public static void OnInit()
    {
        // The requests of the queue before this one have failed.
        if (Instance is not null) Instance._temporaryErrorOccured = false;
        Instance = new KolOfflineSupportManager();
    }

    public async Task KeepApis()
    {
        if (!EnableKeepApisWhenOffline) return;
        var (requests, commands) = (0, 0);
        while (TemporaryErrorOccured)
        {
            await Tasks.EndOfFrame();
            if (!TemporaryErrorOccured) return;
            var (requestsNow, commandsNow) = worker.CountWaiting();
            if (requestsNow == requests && (commandsNow == 0 || commandsNow == commands)) continue;
            (requests, commands) = (requestsNow, commandsNow == 0 ? commands : commandsNow);
            var kept = KolLocalApi.Load();
            kept.RequestContexts = [.. worker.Unconfirmed().Where(context => context.CustomCommands is not null || ShortNames.IsKnown(context.GeneralApiRequest.GeneralRequest.GetType()))];
            kept.Save();
        }
    }

    public void ClearApis()
    {
        if (EnableKeepApisWhenOffline && localApiInitialized) KolLocalApi.Delete();
    }

    /// <summary>Sends once more what an earlier run kept.</summary>
    public void RestoreApis()
    {
        if (!EnableKeepApisWhenOffline) return;
        worker.Append(KolLocalApi.Load().RequestContexts);
        localApiInitialized = true;
        ClearApis();
    }

    public void KeepDataBlock()
    {
        if (!EnableKeepDataBlockWhenOffline || !localApiInitialized) return;
        var service = KolClient.Instance.GetGameRuleService();
        var kept = KolLocalDataBlock.Load();
        (kept.GameRuleData_org, kept.GameRuleData_cached) = (service.m_GetOrgDataBlock(), service.m_GetCacheDataBlock());
        kept.Save();
    }
}
