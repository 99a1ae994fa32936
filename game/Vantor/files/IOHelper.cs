/*
 * Stores one object per file as JSON with a "class" and a "value" entry. Overloads that take a
 * folder or an ePathType build the full path and call the overload that does the work. SaveFile
 * writes through SafeFile; LoadFile compares the stored class name with the requested type before
 * it converts the value.
 */
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Vantor;

/// <summary>Files that hold one object each.</summary>
public static class IOHelper
{
    public const string slash = "/";
    public const string dot = ".";
    public const string extension = "txt";

    /// <summary>
    /// Both resource kinds share the relative folder "Level"; any other number leads to the data
    /// folder without an error.
    /// </summary>
    public static string GetDirectoryPath(ePathType type) =>
        type is ePathType.ResourceSprite or ePathType.ResourceFont ? "Level" : DataFolder.Path;

    /// <summary>
    /// The path "a" and the name "b" give "a/b.txt", so the name comes without its extension.
    /// </summary>
    public static string GetFileFullPath(string path, string fileName) => path + slash + fileName + dot + extension;
    public static string GetFileFullPath(ePathType type, string fileName) => GetFileFullPath(GetDirectoryPath(type), fileName);

    public static bool IsExist(string fullPath) => File.Exists(fullPath);

    public static void DeleteData(string fullPath)
    {
        // File.Delete ignores a missing file but throws for a missing folder; the check covers
        // both.
        if (File.Exists(fullPath)) File.Delete(fullPath);
    }

    public static void DeleteData(string path, string name) => DeleteData(GetFileFullPath(path, name));
    public static void DeleteData(ePathType type, string name) => DeleteData(GetFileFullPath(type, name));

    /// <summary>Written as JSON with the name of its class, which is compared when the file is read.</summary>
    public static void SaveFile<T>(string fullPath, T t)
    {
        // The name is that of the declared T, not of the object's runtime type, so saving and
        // loading must use the same T. Renaming that class or its namespace makes existing files
        // fail to load.
        var text = new JObject { ["class"] = typeof(T).ToString(), ["value"] = t is null ? JValue.CreateNull() : JToken.FromObject(t) };
        SafeFile.Write(fullPath, Encoding.UTF8.GetBytes(text.ToString(Formatting.None)));
    }

    public static void SaveFile<T>(string path, string name, T t) => SaveFile(GetFileFullPath(path, name), t);
    public static void SaveFile<T>(ePathType type, string name, T t) => SaveFile(GetFileFullPath(type, name), t);

    /// <summary>False when there is no such file; one that holds something else is an error.</summary>
    public static bool LoadFile<T>(string fullPath, out T t)
    {
        t = default;
        if (!File.Exists(fullPath)) return false;
        // Otherwise Json.NET would parse strings that look like dates, and their text could come
        // back changed.
        using var reader = new JsonTextReader(new StringReader(File.ReadAllText(fullPath))) { DateParseHandling = DateParseHandling.None };
        var content = JObject.Load(reader);
        if ((string)content["class"] != typeof(T).ToString())
            throw new InvalidDataException($"{fullPath} holds a {content["class"]} and no {typeof(T)}.");
        t = content["value"].ToObject<T>();
        return true;
    }

    public static bool LoadFile<T>(string path, string name, out T t) => LoadFile(GetFileFullPath(path, name), out t);
    public static bool LoadFile<T>(ePathType type, string name, out T t) => LoadFile(GetFileFullPath(type, name), out t);
}
