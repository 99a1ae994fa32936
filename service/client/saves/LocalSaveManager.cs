namespace qo.Service.LocalSave;

/// <summary>Keeps the records: reads them all at the start and writes those that were saved at the end of the frame.</summary>
public partial class LocalSaveManager
{
    /// <summary>Between a write that failed and the next one.</summary>
    const float RetrySeconds = 5;

    static LocalSaveManager instance;

    readonly Dictionary<Type, LocalSave> saveFiles = [];
    readonly HashSet<Type> dirty = [];
    readonly HashSet<Type> deleted = [];
    readonly Lock _lockObject = new();
    readonly CancellationTokenSource stopping = new();

    /// <summary>How each file was written, by its name. That is known as long as the file is there, also while the title has no such record.</summary>
    Dictionary<string, bool> defaultSettings = [];
    Dictionary<string, bool> isEncrypt = [];

    LocalSaveMeta _localSaveMeta;
    bool isMetaDirty;
    double retryAt;

    public static LocalSaveManager GetInstance() => instance;

    public static async Task<bool> OnInit()
    {
        instance?.Stop();
        instance = new LocalSaveManager();
        return await instance.Init();
    }

    /// <summary>Begins anew without any file, also when what is there can't be read.</summary>
    public static async Task DeleteAllForce()
    {
        try
        {
            await OnInit();
        }
        finally
        {
            await instance.DeleteAllLocalFiles();
        }
    }

    async Task<bool> Init()
    {
        if (!Try(typeof(LocalSaveMeta), CreateBackupDirectory)) return false;
        _localSaveMeta = LoadMetaFile();
        foreach (var same in sameNames) FindNames(same);
        // Only now: finding the names makes records, which note what new ones would say.
        (defaultSettings, isEncrypt) = (_localSaveMeta.defaultSettings ?? [], _localSaveMeta.isEncrypt ?? []);
        if (IsFromLaterGame(_localSaveMeta))
        {
            Log.W("로컬 메타 데이터 버전이 게임버전과 호환되지 않음");
            _localSaveMeta = new LocalSaveMeta();
        }
        else await LoadAll();
        Tasks.Quitting.Register(SaveDirtyFiles);
        SaveAsync(KolClient.Instance.GetSettings().AutoSaveInterval).Forget();
        return true;
    }

    /// <summary>Each record on a thread of its own.</summary>
    async Task LoadAll()
    {
        await Task.WhenAll(ShortNames.All<LocalSave>().Select(type => Task.Run(() => LoadFromFile(type))));
        Log.L("End Load All");
    }

    async Task SaveAsync(float interval)
    {
        while (true)
        {
            await (interval <= 0 ? Tasks.EndOfFrame(stopping.Token) : Tasks.Seconds(interval, stopping.Token));
            if (Time.UnscaledNow >= retryAt) SaveDirtyFiles();
        }
    }

    /// <summary>Happens by itself all the time. A game that is put aside may not get another frame, and calls it before. What can't be written now stays to be written.</summary>
    public void SaveDirtyFiles()
    {
        foreach (var type in deleted.Union(dirty).ToArray()) isMetaDirty |= Try(type, () => DeleteAndSave(type));
        if (isMetaDirty && Try(typeof(LocalSaveMeta), SaveMetaFile)) isMetaDirty = false;
    }

    bool Try(Type type, Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception error)
        {
            Log.E("파일 저장 중 오류 발생: {0}, 예외: {1}", type.FullName, WithoutFolder(error.Message));
            retryAt = Time.UnscaledNow + RetrySeconds;
            return false;
        }
    }

    /// <summary>In this order: of what was deleted, nothing may stay beside a new record.</summary>
    void DeleteAndSave(Type type)
    {
        if (deleted.Contains(type)) DeleteFile(type);
        deleted.Remove(type);
        if (dirty.Contains(type)) SafeSaveToFile(type, saveFiles[type]);
        dirty.Remove(type);
    }

    public T Load<T>() where T : LocalSave, new()
    {
        if (saveFiles.TryGetValue(typeof(T), out var record)) return (T)record;
        var created = new T();
        Register(typeof(T), created);
        return created;
    }

    /// <summary>The first of its kind is the record until another one is saved.</summary>
    internal void Register(Type type, LocalSave record)
    {
        lock (_lockObject)
            if (saveFiles.TryAdd(type, record)) NoteFlags(type, record);
    }

    internal void Save(Type type, LocalSave record)
    {
        saveFiles[type] = record;
        NoteFlags(type, record);
        dirty.Add(type);
    }

    public void Delete(Type type)
    {
        saveFiles.Remove(type);
        defaultSettings.Remove(NameOf(type));
        isEncrypt.Remove(NameOf(type));
        dirty.Remove(type);
        deleted.Add(type);
    }

    void NoteFlags(Type type, LocalSave record) => (defaultSettings[NameOf(type)], isEncrypt[NameOf(type)]) = (record.UseDefaultSerializerSetting, record.IsEncrypt);

    void Stop()
    {
        SaveDirtyFiles();
        stopping.Cancel();
        dirty.Clear();
        deleted.Clear();
        isMetaDirty = false;
    }
}
