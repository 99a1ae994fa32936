using System.Text;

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
        lastRead = default;
        return Tasks.NextFrame();
    }

    public static void RemoveResourceLocator(ResourceLocationMap locator) => locators.Remove(locator);

    public static ContentOperation<ResourceLocationMap> LoadContentCatalogAsync(string address) => new(async _ =>
    {
        var locator = await LoadCatalog(address);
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
            var updated = await FetchCatalog(id);
            var place = locators.FindIndex(locator => locator.LocatorId == id);
            if (place >= 0) locators[place] = updated;
        }
        return true;
    });

    /// <summary>Assets with any of the labels.</summary>
    public static IList<ResourceLocation> LoadResourceLocations(IEnumerable<string> labels) =>
        [.. labels.SelectMany(label => locators.SelectMany(locator => locator.Locations.GetValueOrDefault(label) ?? [])).Distinct()];

    /// <summary>The one of an earlier start serves while the server doesn't answer.</summary>
    static async Task<ResourceLocationMap> LoadCatalog(string address)
    {
        var kept = KeptCatalog(address);
        try
        {
            return await FetchCatalog(address);
        }
        catch (Exception error) when (File.Exists(kept))
        {
            Log.W("The catalogue of an earlier start serves: {0}", error.Message);
            return new ResourceLocationMap(address, File.ReadAllText(kept));
        }
    }

    static async Task<ResourceLocationMap> FetchCatalog(string address)
    {
        var catalog = new ResourceLocationMap(address, await Download(address));
        try
        {
            Directory.CreateDirectory(CatalogFolder);
            await Task.Run(() => SafeFile.Write(KeptCatalog(address), Encoding.UTF8.GetBytes(catalog.Text)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.W("The catalogue can't be kept: {0}", error.Message);
        }
        return catalog;
    }

    static string CatalogFolder => DataFolder.File("ContentCatalogs");

    static string KeptCatalog(string address) => Path.Combine(CatalogFolder, KolGameRuleHash.GetHash(address));
}
