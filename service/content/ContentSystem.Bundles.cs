using System.Net;
using System.Text;

namespace qo;

public static partial class ContentSystem
{
    /// <summary>A bundle may take as long as it needs, but the server must not fall silent.</summary>
    static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(30);

    static readonly HttpClient http = new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.GZip | DecompressionMethods.Deflate }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>The latest download of each bundle, by its place on the device.</summary>
    static readonly Dictionary<string, ContentOperation<bool>> downloads = [];

    static string CacheFolder => DataFolder.File("ContentCache");

    /// <summary>Bytes that are still to come for these keys.</summary>
    public static ContentOperation<long> GetDownloadSizeAsync(IEnumerable<object> keys) => new(_ => Task.FromResult(MissingBundles(keys).Sum(bundle => bundle.Data.Size)));

    /// <summary>Brings the bundles of these keys onto the device.</summary>
    public static ContentOperation<bool> DownloadDependenciesAsync(IEnumerable<object> keys) => new(async tell =>
    {
        var missing = MissingBundles(keys);
        long done = 0, all = Math.Max(1, missing.Sum(bundle => bundle.Data.Size));
        foreach (var bundle in missing)
        {
            if (Bring(bundle) is { } download)
            {
                await Tasks.Until(() =>
                {
                    tell((done + bundle.Data.Size * download.PercentComplete) / all);
                    return download.IsDone;
                });
                if (!download.Succeeded) throw download.OperationException ?? new TimeoutException("The content server fell silent.");
            }
            done += bundle.Data.Size;
        }
        return true;
    });

    /// <summary>Deletes the bundles that none of these catalogues uses.</summary>
    public static ContentOperation<bool> CleanBundleCache(ICollection<string> catalogIds) => new(_ =>
    {
        var used = locators.Where(locator => catalogIds.Contains(locator.LocatorId)).SelectMany(locator => locator.Bundles).Select(PathOf).Concat(catalogIds.Select(KeptCatalog)).ToHashSet();
        foreach (var folder in new[] { CacheFolder, AesAssetBundleResource.Folder, CatalogFolder }.Where(Directory.Exists))
            foreach (var file in Directory.GetFiles(folder))
                if (!used.Contains(file)) File.Delete(file);
        return Task.FromResult(true);
    });

    internal static string PathOf(ContentBundle bundle) =>
        bundle.IsEncrypted ? AesAssetBundleResource.GetEncryptedAssetLocalPath(null, bundle) : Path.Combine(CacheFolder, bundle.Hash);

    static List<ResourceLocation> MissingBundles(IEnumerable<object> keys) =>
    [
        .. keys.SelectMany(key => locators.SelectMany(locator => locator.Locations.GetValueOrDefault(key) ?? []))
            .SelectMany(location => location.Dependencies).DistinctBy(bundle => bundle.Data.Hash).Where(bundle => !File.Exists(PathOf(bundle.Data))),
    ];

    /// <summary>Whoever needs a bundle that is on its way waits for the same download. Null when it is there.</summary>
    static ContentOperation<bool> Bring(ResourceLocation bundle)
    {
        var path = PathOf(bundle.Data);
        if (downloads.GetValueOrDefault(path) is { IsDone: false } download) return download;
        return File.Exists(path) ? null : downloads[path] = new(tell => DownloadBundle(bundle, tell));
    }

    /// <summary>Needs no frames: it ends also when the program's loop has begun anew.</summary>
    static async Task<bool> DownloadBundle(ResourceLocation bundle, Action<float> tell)
    {
        var content = await DownloadBytes(bundle.InternalId, length => tell(Math.Min(1, length / (float)bundle.Data.Size))).ConfigureAwait(false);
        Keep(bundle, content);
        return true;
    }

    /// <summary>A file under its name is always the whole bundle.</summary>
    static void Keep(ResourceLocation bundle, byte[] content)
    {
        if (!IsWhole(bundle.Data, content)) throw new InvalidDataException($"{bundle.InternalId} isn't what the catalogue says.");
        var path = PathOf(bundle.Data);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, content);
    }

    static bool IsWhole(ContentBundle bundle, byte[] content) => KolGameRuleHash.GetHash(content).Equals(bundle.Hash, StringComparison.OrdinalIgnoreCase);

    static async Task<string> Download(string address) => Encoding.UTF8.GetString(await DownloadBytes(address, static _ => { }));

    /// <param name="tell">Hears how many have come.</param>
    static async Task<byte[]> DownloadBytes(string address, Action<long> tell)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        WebRequestOverride?.Invoke(request);
        // On the thread of the frames only one part would come in each.
        return await Task.Run(() => Receive(request, tell)).ConfigureAwait(false);
    }

    static async Task<byte[]> Receive(HttpRequestMessage request, Action<long> tell)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(Tasks.Quitting);
        patience.CancelAfter(longestSilence);
        using var answer = await http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, patience.Token);
        await using var body = await answer.EnsureSuccessStatusCode().Content.ReadAsStreamAsync(patience.Token);
        using var content = new MemoryStream();
        var part = new byte[1 << 16];
        while (await body.ReadAsync(part, patience.Token) is > 0 and var length)
        {
            content.Write(part, 0, length);
            tell(content.Length);
            patience.CancelAfter(longestSilence);
        }
        return content.ToArray();
    }
}

/// <summary>Where encrypted bundles lie on the device.</summary>
public static class AesAssetBundleResource
{
    internal static string Folder => DataFolder.File("aa");

    public static string GetEncryptedAssetLocalPath(string internalId, ContentBundle options) => Path.Combine(Folder, options.Hash);
}
