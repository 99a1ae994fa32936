/*
 * Saves, loads and deletes objects as JSON files in one folder under the data folder. The public
 * methods pass their work to Try, which makes the folder, turns the name into a path and logs
 * exceptions instead of letting them out. A caller therefore learns of a failure only from the log
 * or, when loading, from a default result.
 */
using System.Text;
using Newtonsoft.Json;

/// <summary>JSON files by name, for the battle set-ups of the simulator. Whatever fails is logged and stops nobody.</summary>
public class PersistentDataManager
{
    /// <summary>
    /// By default Newtonsoft adds to a list that the constructor has already filled; Replace makes
    /// a new one, so preset elements don't turn up twice.
    /// </summary>
    static readonly JsonSerializerSettings reading = new() { ObjectCreationHandling = ObjectCreationHandling.Replace };
    static PersistentDataManager instance;

    static string folder => DataFolder.Path + "/Simulator/";

    public static PersistentDataManager Instance => instance ??= new PersistentDataManager();

    public void Save<T>(string fileName, T data) => Try("save", fileName, path =>
        SafeFile.Write(path, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(data))));

    /// <summary>Nothing when there is no such file. One that doesn't hold what is asked for is set aside.</summary>
    public T Load<T>(string fileName)
    {
        // Stays at default when the file is missing, can't be read or holds something else.
        var data = default(T);
        Try("load", fileName, path =>
        {
            if (!File.Exists(path)) return;
            try
            {
                data = JsonConvert.DeserializeObject<T>(File.ReadAllText(path), reading);
            }
            catch (JsonException error)
            {
                // Only text that doesn't fit the type gets here and is set aside; a failed read
                // goes on to Try and leaves the file in place.
                EngineLog.Error($"{path} holds no {typeof(T).Name}: {error.Message} It is kept as {SafeFile.SetAside(path)}.");
            }
        });
        return data;
    }

    /// <summary>
    /// File.Delete does nothing for a missing file, so deleting twice is no error.
    /// </summary>
    public void Delete(string fileName) => Try("delete", fileName, File.Delete);

    /// <summary>
    /// The name serves only the log here, yet it still has to pass PathOf.
    /// </summary>
    public void DeleteAll() => Try("empty the folder of", "all files", _ =>
    {
        if (!Directory.Exists(folder)) return;
        Directory.Delete(folder, recursive: true);
        Directory.CreateDirectory(folder);
    });

    void Try(string what, string fileName, Action<string> action)
    {
        try
        {
            Directory.CreateDirectory(folder);
            // PathOf runs inside the try block, so a refused name is logged like any other
            // failure.
            action(PathOf(fileName));
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, $"the attempt to {what} \"{fileName}\" in {folder}");
        }
    }

    string PathOf(string fileName)
    {
        // Keeps the path inside the folder: "a/b", "C:x" and "..", but also "a..b", are refused.
        if (string.IsNullOrEmpty(fileName) || fileName.Contains("..") || fileName.AsSpan().IndexOfAny("/\\:") >= 0)
            throw new ArgumentException($"\"{fileName}\" is no plain file name.");
        return folder + fileName + ".json";
    }
}
