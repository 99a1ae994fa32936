/*
 * Reads, writes and deletes the files of the records, one file per record type, plus a meta file
 * that holds versions, dates and the flags for locking and serializer choice. Loading goes through
 * LoadFromFile and Read to TryRead, which falls back to a backup copy when the file can't be read.
 * Saving turns the record into text, encrypts it if needed and lets SafeFile replace the file
 * while keeping the old one as backup. The maps of records and flags are shared state, and loading
 * touches them only under _lockObject, while the file itself is read outside it.
 */
using System.Text;
using Newtonsoft.Json;

namespace qo.Service.LocalSave;

public partial class LocalSaveManager
{
    const string autoBackupFolder = "_AutoBackup";

    /// <summary>
    /// A full path, so that WithoutFolder can find it in the messages of exceptions. It is worked
    /// out when the manager is made, so the client's settings and provisioning service must be
    /// there by then.
    /// </summary>
    readonly string defaultPath = Path.GetFullPath(GetDefaultPath());

    /// <summary>
    /// With Auto, a class name is written only where a value's class differs from the declared one,
    /// and ShortNames maps it in both directions.
    /// </summary>
    readonly JsonSerializerSettings defaultSerializerSettings = new()
    {
        Formatting = Formatting.Indented,
        TypeNameHandling = TypeNameHandling.Auto,
        SerializationBinder = new ShortNames(),
        ContractResolver = CollectionsAsWritten.Contracts,
    };

    /// <summary>A folder for each device.</summary>
    public static string GetDefaultPath()
    {
        var device = KolClient.Instance.GetGameProvisioningService().Environments.DeviceId ?? "";
        return KolClient.Instance.GetSettings().IsOfflineTestMode
            ? Path.Combine(DataFolder.Path, "DataBlock", device, "LocalSave")
            : Path.Combine(DataFolder.Path, "LocalSave", device);
    }

    static IKolLocalSaveSetting Setting => KolClient.Instance.GetClientServiceConfig().LocalSaveSetting;

    static string GameVersion => KolClient.Instance.GetGameProvisioningService().Environments.GameClientVer;

    /// <summary>
    /// A type that NameOf calls Player gets Player.sav here and _AutoBackup/Player.bak as its
    /// backup. Only the main file of the meta data departs from that pattern.
    /// </summary>
    string FileOf(Type type) => type == typeof(LocalSaveMeta) ? Path.Combine(defaultPath, "LocalSaveMeta.meta") : FileCalled(NameOf(type));

    string BackupOf(Type type) => BackupCalled(NameOf(type));

    string FileCalled(string name) => Path.Combine(defaultPath, name + ".sav");

    string BackupCalled(string name) => Path.Combine(defaultPath, autoBackupFolder, name + ".bak");

    void CreateBackupDirectory() => Directory.CreateDirectory(Path.Combine(defaultPath, autoBackupFolder));

    /// <summary>Without a good one the records are still found by their names.</summary>
    LocalSaveMeta LoadMetaFile() =>
        Read(typeof(LocalSaveMeta), mustBeLocked: false, text => JsonConvert.DeserializeObject<LocalSaveMeta>(text, defaultSerializerSettings)) ?? new LocalSaveMeta();

    /// <summary>
    /// Compares part by part as numbers: 1.10 is later than 1.9, and 1.2.0 is later than 1.2. An
    /// equal version isn't later, and neither is a missing or unreadable one.
    /// </summary>
    static bool IsFromLaterGame(LocalSaveMeta meta) => Version.TryParse(meta.Version, out var version) && version > Version.Parse(GameVersion);

    void LoadFromFile(Type type)
    {
        if (!File.Exists(FileOf(type))) return;
        LocalSave Parse(string text)
        {
            // The constructor registers the record.
            lock (_lockObject) return (LocalSave)JsonConvert.DeserializeObject(text, type, SettingsOf(type)) ?? throw new JsonSerializationException("The file is empty.");
        }
        bool mustBeLocked;
        // Taken before the record is read, because the check at the end needs what was known
        // beforehand, not what NoteFlags has just stored.
        lock (_lockObject) mustBeLocked = MustBeLocked(type);
        var record = Read(type, mustBeLocked, Parse);
        lock (_lockObject)
        {
            if (record is null)
            {
                // A parse that failed halfway may have left a half-filled instance registered by
                // its constructor.
                saveFiles.Remove(type);
                return;
            }
            saveFiles[type] = record;
            NoteFlags(type, record);
            if (mustBeLocked || !record.IsEncrypt) return;
            // An earlier version didn't mind, so it is written anew and its copy goes.
            deleted.Add(type);
            dirty.Add(type);
        }
    }

    /// <summary>
    /// The setting can only add locking: a record that must be locked stays so when the setting is
    /// off.
    /// </summary>
    bool IsLocked(Type type) => Setting.IsEncrypt || MustBeLocked(type);

    /// <summary>What a new record would say, where nothing is known of the kept one.</summary>
    bool MustBeLocked(Type type) => isEncrypt.TryGetValue(NameOf(type), out var flag) ? flag : New(type).IsEncrypt;

    /// <summary>
    /// A noted flag wins over what a new instance says. Only without one is an instance made, and
    /// its constructor registers it as a side effect.
    /// </summary>
    JsonSerializerSettings SettingsOf(Type type) =>
        (defaultSettings.TryGetValue(NameOf(type), out var flag) ? flag : New(type).UseDefaultSerializerSetting) ? defaultSerializerSettings : Setting.JsonSerializerSettings;

    static LocalSave New(Type type) => (LocalSave)Activator.CreateInstance(type);

    void SafeSaveToFile(Type type, LocalSave record)
    {
        if (record.CreatedAt == default) record.CreatedAt = DateTime.Now;
        record.LastSaved = DateTime.Now;
        // Comes before the meta entry, so a failed write leaves the entry as it was. The dates and
        // the version aren't in this text, since LocalSave excludes them from JSON.
        Write(type, JsonConvert.SerializeObject(record, type, SettingsOf(type)), IsLocked(type));
        _localSaveMeta.MetaDatas[ShortNames.Of(type)] = new LocalSaveMetaData { Version = record.Version, CreatedAt = record.CreatedAt, LastSaved = record.LastSaved };
    }

    void SaveMetaFile()
    {
        if (_localSaveMeta.CreatedAt == default) _localSaveMeta.CreatedAt = DateTime.Now;
        // This is what IsFromLaterGame compares at a later load.
        _localSaveMeta.Version = GameVersion;
        _localSaveMeta.LastSaved = DateTime.Now;
        (_localSaveMeta.defaultSettings, _localSaveMeta.isEncrypt) = (defaultSettings, isEncrypt);
        WriteMetaFile();
    }

    void WriteMetaFile() =>
        Write(typeof(LocalSaveMeta), JsonConvert.SerializeObject(_localSaveMeta, defaultSerializerSettings), Setting.IsEncrypt);

    /// <summary>With the copy, so that what was deleted doesn't come back from it.</summary>
    void DeleteFile(Type type)
    {
        File.Delete(FileOf(type));
        File.Delete(BackupOf(type));
        _localSaveMeta.MetaDatas.Remove(ShortNames.Of(type));
    }

    public async Task DeleteAllLocalFiles()
    {
        try
        {
            // Takes only the files directly in the folder, so backups stay; Read ignores a backup
            // whose main file is missing. Each deletion catches its own access errors, so one
            // stubborn file doesn't stop the others.
            await Task.WhenAll(Directory.GetFiles(defaultPath).Select(path => Task.Run(() => DeleteLogged(path))));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.E(WithoutFolder("Error accessing directory " + defaultPath + ": " + error.Message));
        }
    }

    void DeleteLogged(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.E(WithoutFolder("Error deleting file " + path + ": " + error.Message));
        }
    }

    void Write(Type type, string text, bool isLocked)
    {
        if (isLocked) text = AES.Encrypt(text, Secret);
        SafeFile.Write(FileOf(type), Encoding.UTF8.GetBytes(text), keepOldAs: BackupOf(type));
    }

    /// <summary>A damaged file is set aside and the copy of the one before it read. Null when neither is good.</summary>
    T Read<T>(Type type, bool mustBeLocked, Func<string, T> parse) where T : class
    {
        var path = FileOf(type);
        // No file means no record, even if a backup exists. The backup serves only when a file is
        // there but can't be read.
        if (!File.Exists(path)) return null;
        if (TryRead(type, path, mustBeLocked, parse) is { } read) return read;
        // Moves the damaged file away before the backup is written to the same path. That write
        // names no keepOldAs, so the good backup isn't replaced.
        TryMove(type, () => SafeFile.SetAside(path));
        if (!File.Exists(BackupOf(type)) || TryRead(type, BackupOf(type), mustBeLocked, parse) is not { } older) return null;
        // The next start looks for the file, and perhaps nothing is saved before it.
        TryMove(type, () => SafeFile.Write(path, File.ReadAllBytes(BackupOf(type))));
        Log.L("백업에서 파일 복구 성공: {0}", type.FullName);
        return older;
    }

    /// <summary>
    /// Failing here is only logged: a record read from the backup is still returned if the file
    /// can't be put back.
    /// </summary>
    void TryMove(Type type, Action move)
    {
        try
        {
            move();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.W("파일 접근 실패: {0}, 예외: {1}", type.FullName, WithoutFolder(error.Message));
        }
    }

    /// <summary>Titles may begin to lock their files, or stop it. What begins like a record is readable.</summary>
    T TryRead<T>(Type type, string path, bool mustBeLocked, Func<string, T> parse) where T : class
    {
        try
        {
            var text = File.ReadAllText(path);
            // A record that must be locked is decrypted even if its text begins with a brace, so
            // plain text put in its place isn't parsed as it stands.
            var isReadable = !mustBeLocked && text.AsSpan().TrimStart().StartsWith('{');
            return parse(isReadable ? text : AES.Decrypt(text, Secret));
        }
        catch (Exception error)
        {
            Log.E("데이터 역직렬화 실패: {0}, 예외: {1}", type.FullName, WithoutFolder(error.Message));
            return null;
        }
    }

    /// <summary>For the log. The folder has the device's id in its name, which is what guests sign in with.</summary>
    string WithoutFolder(string text) => text.Replace(defaultPath, "LocalSave");

    static string Secret => KolClient.Instance.GetSettings().CredentialSecret;
}
