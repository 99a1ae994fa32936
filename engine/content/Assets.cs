using System.Collections.Concurrent;
using Newtonsoft.Json;
using SkiaSharp;

namespace Engine;

/// <summary>A file of the content folder; its path has "/" between folders and no ending.</summary>
public sealed record AssetFile(string Path, string File)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];
}

/// <summary>The content that the program carries, by name, by path or by label, for any thread. What is missing yields nothing.</summary>
public static class Assets
{
    static readonly Dictionary<Type, Func<string, object?>> providers = [];
    static readonly ConcurrentDictionary<Type, Func<AssetFile, object>> readers = new()
    {
        [typeof(string)] = static file => File.ReadAllText(file.File),
        [typeof(byte[])] = static file => File.ReadAllBytes(file.File),
    };
    static readonly ConcurrentDictionary<(Type, string), object?> loaded = [];
    static readonly ConcurrentDictionary<(Type, string), WeakReference<object>> fading = [];
    static readonly Dictionary<string, AssetFile> byPath = [];
    static readonly Dictionary<string, AssetFile> byName = [];
    static Dictionary<string, string[]> labels = [];

    static Assets()
    {
        Provide(SpriteSheet.Find);
        Reader(SkeletonFile.Read);
        Reader(SoundClip.Read);
        Reader(static file => SKTypeface.FromFile(file.File) ?? throw new FormatException("this is no font."));
        Open(Path.Combine(AppContext.BaseDirectory, "content"));
    }

    /// <summary>Uses this folder from now on. Without it there are no assets.</summary>
    public static void Open(string folder)
    {
        loaded.Clear();
        fading.Clear();
        byPath.Clear();
        byName.Clear();
        SpriteSheet.Open(folder);
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)) Note(folder, file);
        labels = Load<Dictionary<string, string[]>>("labels") ?? [];
    }

    /// <summary>By path, or by file name alone. Types without a reader of their own are read as JSON.</summary>
    public static T? Load<T>(string? name) where T : class
    {
        if (string.IsNullOrEmpty(name)) return null;
        if (loaded.TryGetValue((typeof(T), name), out var known)) return (T?)known;
        var made = fading.TryGetValue((typeof(T), name), out var weak) && weak.TryGetTarget(out var used) ? used
            : providers.TryGetValue(typeof(T), out var provide) ? provide(name)
            : Find(name) is { } file && file.Path != name ? Load<T>(file.Path)
            : Read<T>(Find(name));
        // Whoever comes first decides, so that all have the same.
        return (T?)loaded.GetOrAdd((typeof(T), name), made);
    }

    /// <summary>Gives back the memory of what nobody refers to any more. What is still in use stays the same object.</summary>
    public static async Task ForgetUnused()
    {
        Fade();
        await Task.Run(GC.Collect);
        foreach (var (key, weak) in fading)
            if (weak.TryGetTarget(out var used)) loaded.TryAdd(key, used);
        fading.Clear();
    }

    /// <summary>All that a label names, read in the background.</summary>
    public static async Task<IReadOnlyList<T>> LoadAll<T>(string label) where T : class =>
        [.. (await Task.WhenAll(FilesOf(label).Select(static file => Task.Run(() => Load<T>(file.Path))))).OfType<T>()];

    /// <summary>Labels are written in content/labels.json, each with the folders and files that it stands for.</summary>
    public static List<AssetFile> FilesOf(string label)
    {
        if (!labels.TryGetValue(label, out var places)) return [];
        return [.. byPath.Values.Where(file => places.Any(place => file.Path == place || file.Path.StartsWith(place + "/", StringComparison.Ordinal)))];
    }

    /// <summary>How files become assets of this type.</summary>
    public static void Reader<T>(Func<AssetFile, T> read) where T : class => readers[typeof(T)] = read;

    /// <summary>For assets that are not files of their own.</summary>
    public static void Provide<T>(Func<string, T?> find) where T : class => providers[typeof(T)] = find;

    static void Fade()
    {
        foreach (var (key, asset) in loaded)
            if (asset is not null) fading[key] = new WeakReference<object>(asset);
        loaded.Clear();
    }

    static AssetFile? Find(string name) => byPath.GetValueOrDefault(name) ?? byName.GetValueOrDefault(name);

    static T? Read<T>(AssetFile? file) where T : class
    {
        if (file is null) return null;
        try
        {
            return readers.TryGetValue(typeof(T), out var read) ? (T)read(file) : JsonConvert.DeserializeObject<T>(File.ReadAllText(file.File));
        }
        catch (Exception error) when (error is JsonException or FormatException or IOException)
        {
            EngineLog.Error($"{file.File} is damaged: {error.Message}");
            return null;
        }
    }

    static void Note(string folder, string file)
    {
        var path = Path.GetRelativePath(folder, file).Replace('\\', '/');
        path = path[..^Path.GetExtension(path).Length];
        var asset = new AssetFile(path, file);
        byPath.TryAdd(path, asset);
        byName.TryAdd(asset.Name, asset);
    }
}
