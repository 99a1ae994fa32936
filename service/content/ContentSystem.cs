using System.IO.Compression;
using Newtonsoft.Json;

namespace qo;

/// <summary>
/// Content that the game loads after it was installed. Catalogues say what there is; their bundles stay on the device
/// until no catalogue needs them. What no catalogue has comes from the content that the program carries.
/// </summary>
public static partial class ContentSystem
{
    static readonly List<ResourceLocationMap> locators = [];

    /// <summary>In the order in which they were loaded.</summary>
    public static IReadOnlyList<ResourceLocationMap> ResourceLocators => locators;

    /// <summary>May add to each request for catalogues and bundles.</summary>
    public static Action<HttpRequestMessage> WebRequestOverride { get; set; }

    /// <summary>Opens encrypted bundles.</summary>
    public static string BundleKey { get; set; } = "";

    /// <summary>Only the program's own content is there again.</summary>
    public static Task InitializeAsync()
    {
        locators.Clear();
        return Tasks.NextFrame();
    }

    public static void RemoveResourceLocator(ResourceLocationMap locator) => locators.Remove(locator);

    public static ContentOperation<ResourceLocationMap> LoadContentCatalogAsync(string address) => new(async _ =>
    {
        var locator = new ResourceLocationMap(address, await Download(address));
        locators.Add(locator);
        return locator;
    });

    /// <summary>The ids of the catalogues of which the server has others.</summary>
    public static ContentOperation<List<string>> CheckForCatalogUpdates() => new(async _ =>
    {
        List<string> changed = [];
        foreach (var locator in locators.ToArray())
            if (await Download(locator.LocatorId) != locator.Text) changed.Add(locator.LocatorId);
        return changed;
    });

    public static ContentOperation<bool> UpdateCatalogs(List<string> ids) => new(async _ =>
    {
        foreach (var id in ids)
        {
            var updated = new ResourceLocationMap(id, await Download(id));
            var place = locators.FindIndex(locator => locator.LocatorId == id);
            if (place >= 0) locators[place] = updated;
        }
        return true;
    });

    /// <summary>Assets with any of the labels.</summary>
    public static IList<ResourceLocation> LoadResourceLocations(IEnumerable<string> labels) =>
        [.. labels.SelectMany(label => locators.SelectMany(locator => locator.Locations.GetValueOrDefault(label) ?? [])).Distinct()];

    /// <summary>An asset by its key, null when there is none. Texts, bytes and sprites are read as such, all else as JSON.</summary>
    public static async Task<T> LoadAssetAsync<T>(string key) where T : class
    {
        if (FindLocation(key) is not { } location) return Assets.Load<T>(key);
        var download = DownloadDependenciesAsync([key]);
        await download.Ended();
        if (!download.Succeeded) return null;
        using var bundle = new ZipArchive(new MemoryStream(ReadBundle(location.Dependencies[0].Data)));
        if (bundle.GetEntry(location.InternalId) is not { } entry) return null;
        using var content = new MemoryStream();
        using (var packed = entry.Open()) packed.CopyTo(content);
        return (T)ReadAsset(typeof(T), key, content.ToArray());
    }

    static ResourceLocation FindLocation(object key) => locators.Select(locator => locator.Locations.GetValueOrDefault(key)?[0]).FirstOrDefault(location => location is not null);

    static object ReadAsset(Type type, string key, byte[] content)
    {
        if (type == typeof(byte[])) return content;
        if (type == typeof(Sprite)) return ReadSprite(key, content);
        var text = System.Text.Encoding.UTF8.GetString(content);
        return type == typeof(string) ? text : JsonConvert.DeserializeObject(text, type);
    }

    /// <summary>Width and height, then the pixels as textures hold them.</summary>
    static Sprite ReadSprite(string name, byte[] content)
    {
        var (width, height) = (BitConverter.ToInt32(content, 0), BitConverter.ToInt32(content, 4));
        if (width <= 0 || height <= 0 || content.Length != 8 + 4L * width * height) throw new InvalidDataException($"{name} is no drawing.");
        return new Sprite(name, new Texture(name, width, height, content[8..]), new Rect(0, 0, width, height), new(width, height), new(0.5f, 0.5f));
    }
}
