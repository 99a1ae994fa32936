using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Vantor;

/// <summary>The form of a save file: version text, a flag of one byte, JSON text. What follows them doesn't count.</summary>
static class SaveContainer
{
    static (string Path, DateTime WrittenAt, long Length) lastGood;

    /// <summary>Replaces the file as a whole and keeps what it held as the copy, provided that it could be read.</summary>
    public static void Write(string path, string version, bool flag, string json)
    {
        using var content = new MemoryStream();
        using var writer = new BinaryWriter(content);
        writer.Write(version);
        writer.Write(flag);
        writer.Write(json);
        SafeFile.Write(path, content.GetBuffer().AsSpan(0, (int)content.Length), IsGood(path) ? CopyOf(path) : null);
        lastGood = StateOf(path);
    }

    /// <summary>A renaming, which needs no room on the disk.</summary>
    public static bool TakeCopyBack(string path)
    {
        if (!File.Exists(CopyOf(path))) return false;
        File.Move(CopyOf(path), path, overwrite: true);
        return true;
    }

    public static string ReadVersion(string path)
    {
        using var reader = new BinaryReader(File.OpenRead(path));
        return reader.ReadString();
    }

    /// <summary>The JSON text comes back in its compact form.</summary>
    public static void Read(string path, out string version, out string json)
    {
        using (var reader = new BinaryReader(File.OpenRead(path)))
        {
            version = reader.ReadString();
            reader.ReadByte();
            json = reader.ReadString();
        }
        json = ReadTree(json).ToString(Formatting.None);
        lastGood = StateOf(path);
    }

    /// <summary>Texts stay texts, also those that look like dates.</summary>
    public static JObject ReadTree(string json)
    {
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None, MaxDepth = null };
        var tree = JObject.Load(reader);
        while (reader.Read())
        {
        }
        return tree;
    }

    public static void Delete(string path)
    {
        File.Delete(path);
        File.Delete(CopyOf(path));
    }

    static string CopyOf(string path) => path + ".copy";

    static bool IsGood(string path)
    {
        if (!File.Exists(path)) return false;
        // The usual case: the file is as this program left it, and needs no second look.
        if (lastGood == StateOf(path)) return true;
        try
        {
            Read(path, out _, out _);
            return true;
        }
        catch (Exception error) when (error is IOException or FormatException or JsonException)
        {
            return false;
        }
    }

    static (string, DateTime, long) StateOf(string path)
    {
        var file = new FileInfo(path);
        return (path, file.LastWriteTimeUtc, file.Length);
    }
}
