using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Vantor;

/// <summary>The form of a save file: version text, a flag of one byte, JSON text. What follows them doesn't count.</summary>
/// <remarks>Behind the player's save follows a checksum, by which a start can tell that a byte has changed.</remarks>
static class SaveContainer
{
    static (string Path, DateTime WrittenAt, long Length, bool IsGood) known;

    /// <summary>Replaces the file as a whole and keeps what it held as the copy, provided that it was good.</summary>
    /// <returns>False when there was no room to renew the copy.</returns>
    public static bool Write(string path, string version, bool flag, string json, bool hasChecksum = false)
    {
        using var content = new MemoryStream();
        using var writer = new BinaryWriter(content);
        writer.Write(version);
        writer.Write(flag);
        writer.Write(json);
        if (hasChecksum) writer.Write(SHA256.HashData(Written(content)));
        var isKept = SafeFile.Write(path, Written(content), IsGood(path) ? CopyOf(path) : null);
        Judge(path, isGood: true);
        return isKept;

        static ReadOnlySpan<byte> Written(MemoryStream content) => content.GetBuffer().AsSpan(0, (int)content.Length);
    }

    public static string CopyOf(string path) => path + ".copy";

    /// <summary>A renaming, which needs no room on the disk.</summary>
    public static bool TakeCopyBack(string path)
    {
        if (!File.Exists(CopyOf(path))) return false;
        SafeFile.Move(CopyOf(path), path);
        return true;
    }

    public static string ReadVersion(string path)
    {
        using var reader = new BinaryReader(SafeFile.Patiently(() => File.OpenRead(path)));
        return reader.ReadString();
    }

    /// <summary>The JSON text comes back in its compact form.</summary>
    public static void Read(string path, out string version, out string json)
    {
        (version, json, _) = ReadAsWritten(path);
        json = ReadTree(json).ToString(Formatting.None);
        Judge(path, isGood: true);
    }

    /// <summary>Whether the checksum fits is null without one.</summary>
    public static (string Version, string Json, bool? Fits) ReadAsWritten(string path)
    {
        var content = SafeFile.Patiently(() => File.ReadAllBytes(path));
        using var reader = new BinaryReader(new MemoryStream(content), Encoding.UTF8);
        var version = reader.ReadString();
        reader.ReadByte();
        var json = reader.ReadString();
        var rest = content.AsSpan((int)reader.BaseStream.Position);
        return (version, json, rest.Length == SHA256.HashSizeInBytes ? rest.SequenceEqual(SHA256.HashData(content.AsSpan(0, content.Length - rest.Length))) : null);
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
        SafeFile.Patiently(() => File.Delete(path));
        SafeFile.Patiently(() => File.Delete(CopyOf(path)));
    }

    /// <summary>Says whether the file, as it is now, is worth keeping as the copy.</summary>
    public static void Judge(string path, bool isGood)
    {
        var file = new FileInfo(SafeFile.BehindLink(path));
        known = (path, file.LastWriteTimeUtc, file.Length, isGood);
    }

    static bool IsGood(string path)
    {
        var file = new FileInfo(SafeFile.BehindLink(path));
        if (!file.Exists) return false;
        // The usual case: the file is as this program left it, and needs no second look.
        if ((known.Path, known.WrittenAt, known.Length) == (path, file.LastWriteTimeUtc, file.Length)) return known.IsGood;
        try
        {
            Read(path, out _, out _);
            return true;
        }
        catch (Exception error) when (error is IOException or FormatException or JsonException && !SafeFile.IsInUse(error))
        {
            return false;
        }
    }
}
