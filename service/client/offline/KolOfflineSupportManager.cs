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
    /// <summary>What is kept is of this run.</summary>
    bool isOwn;
    int passes;

    public bool EnableKeepApisWhenOffline
    {
        get;
        set
        {
            field = value;
            KeepApis().Forget();
        }
    }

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
        // It takes over from the one before it.
        var pass = ++passes;
        var (requests, commands) = (0, 0);
        while (EnableKeepApisWhenOffline && TemporaryErrorOccured)
        {
            await Tasks.EndOfFrame();
            if (!TemporaryErrorOccured || pass != passes) return;
            var (requestsNow, commandsNow) = worker.CountWaiting();
            if (!MayWrite || requestsNow == requests && (commandsNow == 0 || commandsNow == commands)) continue;
            (requests, commands) = (requestsNow, commandsNow == 0 ? commands : commandsNow);
            Keep();
        }
    }

    bool MayWrite => LocalSaveManager.GetInstance() is not null && (localApiInitialized || isOwn || KolLocalApi.Load().RequestContexts.Count == 0);

    void Keep()
    {
        isOwn = true;
        new KolLocalApi
        {
            AccountId = AccountId,
            RequestContexts = [.. worker.Unconfirmed().Where(MayGoOutLater)],
        }.Save();
    }

    /// <summary>Whoever wanted to sign out, or to leave for good, has gone on playing since.</summary>
    static bool MayGoOutLater(KolApiRequestContext context) =>
        context.GeneralApiRequest?.GeneralRequest.GetType() is not { } type || ShortNames.IsKnown(type) && !ClientServiceDefines.IsForAccount(type);

    static string AccountId => KolClient.Instance.GetAccount().AccountId;

    public void ClearApis()
    {
        if (EnableKeepApisWhenOffline && localApiInitialized) KolLocalApi.Delete();
    }

    /// <summary>Sends once more what an earlier run kept for this player. Another player's requests are dropped: they would go out under the wrong name.</summary>
    public void RestoreApis()
    {
        if (!EnableKeepApisWhenOffline || AccountId is null) return;
        var kept = KolLocalApi.Load();
        if (kept.AccountId == AccountId) worker.Append(kept.RequestContexts.FindAll(MayGoOutLater));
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
