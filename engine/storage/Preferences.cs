using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>Small values by key. Each is on disk when its write returns.</summary>
/// <remarks>
/// The file is a list of changes, one to a line, so that a kill in the middle of a write loses no earlier one.
/// While the disk takes nothing, the values last as long as the program, and each change tries again to write them all.
/// </remarks>
public static class Preferences
{
    const int LinesBeforeTidying = 1000;

    static readonly Dictionary<string, object> values = [];
    static string? path;
    static FileStream? file;
    /// <summary>Until then nobody here knows what the file holds, so nothing may take its place.</summary>
    static bool isRead;
    /// <summary>The first one, counted from 1. A file that has one is kept before a new one takes its place.</summary>
    static int damagedLine;
    static bool toldOfTrouble;

    /// <summary>Somebody had the file open at the start, and only now is known what it holds.</summary>
    public static event Action? CameLate;

    /// <summary>False while somebody else has the file open since the start. Whoever counts on from what is stored leaves it out then.</summary>
    public static bool AreKnown
    {
        get
        {
            ToChange();
            return isRead;
        }
    }

    public static bool Has(string key) => All.ContainsKey(key);

    public static bool Get(string key, bool fallback = false) => All.TryGetValue(key, out var value) && value is bool b ? b : fallback;
    public static string Get(string key, string fallback) => All.TryGetValue(key, out var value) && value is string s ? s : fallback;

    public static int Get(string key, int fallback) => All.TryGetValue(key, out var value) ? value switch
    {
        long l => unchecked((int)l),
        double d => (int)d,
        _ => fallback,
    } : fallback;

    public static float Get(string key, float fallback) => All.TryGetValue(key, out var value) ? value switch
    {
        double d => (float)d,
        long l => l,
        _ => fallback,
    } : fallback;

    public static void Set(string key, bool value) => Put(key, value);
    public static void Set(string key, int value) => Put(key, (long)value);
    public static void Set(string key, float value) => Put(key, (double)value);
    public static void Set(string key, string value) => Put(key, value ?? throw new ArgumentNullException(nameof(value), $"Preference \"{key}\" can't be null: delete it."));

    public static void Delete(string key)
    {
        if (ToChange().Remove(key)) Append(key, null);
    }

    public static void DeleteAll()
    {
        All.Clear();
        isRead = true;
        Keep(Rewrite);
    }

    public static IReadOnlyCollection<string> Keys => All.Keys;

    internal static void Open(string path)
    {
        Preferences.path = path;
        Close();
        values.Clear();
        (isRead, damagedLine) = (false, 0);
        Keep(() => Load(SafeFile.Patiently(ReadText)));
    }

    static Dictionary<string, object> All
    {
        get
        {
            if (path is null) _ = DataFolder.Path;
            return values;
        }
    }

    /// <summary>If somebody else had the file open at the start, it is read now. Nobody waits for them here: changes may come with each frame.</summary>
    static Dictionary<string, object> ToChange()
    {
        var all = All;
        if (isRead) return all;
        Keep(() => Load(ReadText()));
        if (isRead) CameLate?.Invoke();
        return all;
    }

    static void Put(string key, object value)
    {
        var all = All;
        // Before the file is read, in case that succeeds now: what it holds is older.
        if (!isRead) all[key] = value;
        ToChange();
        if (all.TryGetValue(key, out var old) && old.Equals(value)) return;
        all[key] = value;
        Append(key, value);
    }

    static void Append(string key, object? value)
    {
        if (isRead) Keep(() =>
        {
            if (file is null) RewriteUnlessInUse();
            else file.Write(Line(key, value));
        });
    }

    static void Keep(Action write)
    {
        try
        {
            write();
            toldOfTrouble = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Perhaps half a line was written, so the next change begins a new file.
            Close();
            if (!toldOfTrouble) EngineLog.Error($"Preferences can't be kept: {error.Message}");
            toldOfTrouble = true;
        }
    }

    static byte[] Line(string key, object? value) =>
        System.Text.Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(value is null ? [key] : new[] { key, value }) + "\n");

    /// <summary>Empty without a file. One that nobody will ever read is set aside.</summary>
    static string ReadText()
    {
        try
        {
            return SafeFile.Exists(path!) ? File.ReadAllText(path!) : "";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException && !SafeFile.IsInUse(error))
        {
            EngineLog.Error($"{path} can't be read and is kept as {SafeFile.SetAside(path!)}: {error.Message}");
            return "";
        }
    }

    static void Load(string text)
    {
        // What was set before the file could be read is newer.
        var newer = values.ToArray();
        var lines = Read(text);
        foreach (var (key, value) in newer) values[key] = value;
        isRead = true;
        if (newer.Length > 0 || lines > LinesBeforeTidying + values.Count) Rewrite();
        else OpenToAppend();
    }

    /// <summary>Answers how many lines there were: more than any if a new file has to take the place of this one.</summary>
    static int Read(string text)
    {
        var lines = text.Split('\n');
        damagedLine = 0;
        // After the last line break there is nothing, or the start of a line that a kill cut off.
        for (var i = 0; i < lines.Length - 1; i++)
            if (!Take(lines[i]) && damagedLine == 0) damagedLine = i + 1;
        return damagedLine > 0 || lines[^1].Length > 0 ? int.MaxValue : lines.Length;
    }

    static bool Take(string line)
    {
        try
        {
            using var reader = new JsonTextReader(new StringReader(line)) { DateParseHandling = DateParseHandling.None, Culture = CultureInfo.InvariantCulture };
            if (JToken.ReadFrom(reader) is not JArray { Count: 1 or 2 } entry || entry[0].Type != JTokenType.String) return false;
            var key = (string)entry[0]!;
            if (entry.Count == 1) return values.Remove(key) || true;
            if (entry[1] is not JValue { Value: bool or long or double or string } value) return false;
            values[key] = value.Value;
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>Whoever has had the file open since the start may keep it for long, and changes come within frames.</summary>
    static void RewriteUnlessInUse()
    {
        if (SafeFile.Exists(path!)) new FileStream(path!, FileMode.Open, FileAccess.Read, FileShare.None).Dispose();
        Rewrite();
    }

    static void Rewrite()
    {
        Close();
        if (damagedLine > 0 && SafeFile.Exists(path!)) EngineLog.Error($"{path}, line {damagedLine}, is damaged. The file is kept as {SafeFile.CopyAside(path!)}.");
        damagedLine = 0;
        using var all = new MemoryStream();
        foreach (var (key, value) in values) all.Write(Line(key, value));
        SafeFile.Write(path!, all.ToArray());
        OpenToAppend();
    }

    // Without a buffer, each write is on its way when it returns, and closing has nothing left to write.
    static void OpenToAppend() => file = SafeFile.Patiently(() => new FileStream(path!, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0));

    internal static void Close()
    {
        file?.Dispose();
        file = null;
    }
}
