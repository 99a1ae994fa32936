using KOL.Storage;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace qo.Service.Storage;

/// <summary>The player's documents on the server, JSON texts by key. Of a changed one only the difference is sent.</summary>
public class KolStorageService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    /// <summary>Up to so many characters, nobody asks whether the document itself is shorter.</summary>
    const int ShortDifference = 1000;

    /// <summary>What the server holds, as far as it was told. Null until all was loaded.</summary>
    Dictionary<string, string> _storage;
    /// <summary>Keys of which nobody knows whether the last change arrived.</summary>
    readonly HashSet<string> uncertain = [];
    readonly JsonDelta _deltaEngine = new();
    Task lastCall = Task.CompletedTask;
    /// <summary>Whose documents these are.</summary>
    string owner = account.AccountId;

    /// <summary>As it was loaded.</summary>
    public Dictionary<string, string> Storage
    {
        get
        {
            ForgetOthers();
            return field;
        }
        private set;
    }

    public override string GetServiceName() => "Storage";

    public Dictionary<string, string> GetStorage() => Storage;

    public Task<bool> LoadAllDataAsync() => InTurn(async () =>
        await InvokeApiWithProgressAsync<LoadAllDataResponse>(new LoadAllDataRequest(), "LoadAllData", OnLoadAllDataResponse) is not null);

    public Task<Dictionary<string, string>> LoadDatasAsync(string[] keys) => InTurn(async () =>
    {
        await InvokeApiWithProgressAsync<LoadDatasResponse>(new LoadDatasRequest { Keys = keys }, "LoadDatas", OnLoadDatasResponse);
        return Storage;
    });

    public Task<Dictionary<string, string>> LoadDatasAsync(string key) => LoadDatasAsync([key]);

    /// <param name="diffCheckAtServer">Sends the documents whole.</param>
    public Task<bool> SaveDatasAsync(Dictionary<string, string> values, bool diffCheckAtServer)
    {
        if (!diffCheckAtServer) return PatchDatasAsync(values);
        values = new(values);
        return InTurn(() => SendWhole(values));
    }

    public Task<bool> SaveDatasAsync(string key, string value, bool diffCheckAtServer) => One(key, value, values => SaveDatasAsync(values, diffCheckAtServer));

    public Task<bool> PatchDatasAsync(Dictionary<string, string> values)
    {
        // The caller may go on writing in its own while this waits.
        values = new(values);
        return InTurn(() => Patch(values));
    }

    async Task<bool> Patch(Dictionary<string, string> values)
    {
        // A difference only fits what the server has.
        if (_storage is null || uncertain.Overlaps(values.Keys)) return await SendWhole(values);
        Dictionary<string, PatchObj> patches = [];
        foreach (var (key, value) in values)
            if (_deltaEngine.Diff(_storage.GetValueOrDefault(key, "{}"), value) is { } delta) patches[key] = new PatchObj { Data = delta, Hash = KolGameRuleHash.GetHash(delta) };
        if (patches.Count == 0)
        {
            Log.L("[API(Storage)]Nothing patched.");
            return true;
        }
        // What is kept goes out once more in the next run, also when only its answer was lost.
        if (KolOfflineSupportManager.Instance.EnableKeepApisWhenOffline) return await SendWhole(values);
        var tookSeveralTries = false;
        // A long list that was sorted anew differs in each of its places.
        if (patches.Values.Sum(patch => patch.Data.Length) > Math.Max(ShortDifference, values.Values.Sum(value => value.Length))) return await SendWhole(values);
        var isSent = await Send(values, () => InvokeApiWithProgressAsync<PatchDatasResponse>(new PatchDatasRequest { Datas = patches }, "PatchDatas", answer => tookSeveralTries = answer.TookSeveralTries));
        // The server may have put the same difference in twice.
        return tookSeveralTries ? await SendWhole(values) : isSent;
    }

    public Task<bool> PatchDatasAsync(string key, string value) => One(key, value, PatchDatasAsync);

    void OnLoadAllDataResponse(LoadAllDataResponse response)
    {
        if (response.Datas is null) Log.W("[API(Storage)]Not Supported : LoadAllDataResponse.Datas is null.");
        _storage = response.Datas ?? [];
        Storage = new(_storage);
        uncertain.Clear();
    }

    void OnLoadDatasResponse(LoadDatasResponse response)
    {
        foreach (var (key, value) in response.Datas ?? [])
        {
            (Storage ??= [])[key] = value;
            if (_storage is not null) _storage[key] = value;
            uncertain.Remove(key);
        }
    }

    Task<bool> SendWhole(Dictionary<string, string> values) => Send(values, () => InvokeApiWithProgressAsync<SaveDatasResponse>(new SaveDatasRequest { Datas = values }, "SaveDatas"));

    async Task<bool> Send<T>(Dictionary<string, string> values, Func<Task<T>> call) where T : class
    {
        uncertain.UnionWith(values.Keys);
        if (await call() is null) return false;
        uncertain.ExceptWith(values.Keys);
        if (_storage is not null)
            foreach (var (key, value) in values) _storage[key] = value;
        return true;
    }

    static async Task<bool> One(string key, string value, Func<Dictionary<string, string>, Task<bool>> send)
    {
        if (string.IsNullOrEmpty(value)) value = "{}";
        try
        {
            JToken.Parse(value);
        }
        catch (JsonReaderException)
        {
            Log.E("[API(Storage)]Value must be JSON format.");
            return false;
        }
        return await send(new() { [key] = value });
    }

    /// <summary>The next player has documents of their own.</summary>
    void ForgetOthers()
    {
        if (owner == Account.AccountId) return;
        owner = Account.AccountId;
        (_storage, Storage) = (null, null);
        uncertain.Clear();
    }

    /// <summary>One after the other: each difference starts from what the one before it left.</summary>
    async Task<T> InTurn<T>(Func<Task<T>> call)
    {
        var (before, done) = (lastCall, new TaskCompletionSource());
        lastCall = done.Task;
        await before;
        ForgetOthers();
        try
        {
            return await call();
        }
        finally
        {
            done.SetResult();
        }
    }
}
