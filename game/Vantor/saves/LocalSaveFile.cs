using Newtonsoft.Json.Linq;

namespace Vantor;

/// <summary>What both kinds of save share: one file in the data folder, with the version of the program that wrote it.</summary>
/// <remarks>
/// A missing file reads as nothing; one that can't be read is an error. Beside the file lies a copy of the save before it,
/// for a start that finds the file damaged. All that is asked here waits for writes that are still on their way.
/// </remarks>
public abstract class LocalSaveFile
{
    bool flag;

    public string version { get; set; }
    public string filename { get; set; }
    public string fullPath { get; set; }

    public void Init(string filename, string version, bool flag)
    {
        this.filename = filename;
        this.version = version;
        this.flag = flag;
        fullPath = MakeFullPath(filename);
    }

    public virtual string MakeFullPath(string filename) => DataFolder.Path + "/" + filename;

    public bool IsFileExist() => Exists(fullPath);

    public string LoadVersion() => IsFileExist() ? SaveContainer.ReadVersion(fullPath) : "";

    public void SaveFile(string data) => Write(fullPath, version, flag, data);
    public void SaveFile<T>(T t) => SaveFile(JsonHelper.SerializeObject(t));

    /// <summary>Returns at once; another thread writes the text, with a checksum behind it.</summary>
    /// <param name="onWritten">Called on that thread, with an error when the file is still the old one.</param>
    public void SaveFileBehind(string data, Action<SaveResult, Exception> onWritten) => WriteBehind.Add(fullPath, () =>
    {
        try
        {
            onWritten(SaveContainer.Write(fullPath, version, flag, data, hasChecksum: true) ? SaveResult.Saved : SaveResult.SavedWithoutCopy, null);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            onWritten(SaveResult.Failed, error);
        }
    });

    public T LoadFile<T>() => LoadFile<T>(out _, out _);
    public T LoadFile<T>(out string version, out string json) => LoadData(fullPath, out version, out json) ? JsonHelper.DeserializeObject<T>(json) : default;

    public virtual T Load<T>() => LoadFile<T>();
    public virtual T Load<T>(out string version, out string json) => LoadFile<T>(out version, out json);

    /// <summary>Puts the latest save before the present one that could be read into its place. False when none was kept.</summary>
    public bool TakeCopyBack()
    {
        WriteBehind.Finish();
        return SaveContainer.TakeCopyBack(fullPath);
    }

    public void DeleteData() => DeleteFile(fullPath);

    public static void DeleteFile(string path)
    {
        WriteBehind.Finish();
        SaveContainer.Delete(path);
    }

    /// <summary>Only where a save is already.</summary>
    public static void SaveData(string path, string version, string jsonData)
    {
        if (Exists(path)) SaveContainer.Write(path, version, false, jsonData);
    }

    public static bool LoadData(string path, out string version, out string jsonData)
    {
        version = jsonData = "";
        if (!Exists(path)) return false;
        SaveContainer.Read(path, out version, out jsonData);
        return true;
    }

    public static string LoadData(string path) => LoadData(path, out _, out var json) ? json : "";

    public static JObject LoadJsonObject(string path) => SaveContainer.ReadTree(LoadData(path));

    protected static void Write(string path, string version, bool flag, string json)
    {
        WriteBehind.Finish();
        SaveContainer.Write(path, version, flag, json);
    }

    static bool Exists(string path)
    {
        WriteBehind.Finish();
        return SafeFile.Exists(path);
    }
}

public enum SaveResult
{
    Saved,
    /// <summary>The disk is nearly full: there was no room to renew the copy.</summary>
    SavedWithoutCopy,
    Failed,
}
