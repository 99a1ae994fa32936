using System.Net;
using System.Text;

namespace qo;

public static partial class ContentSystem
{
    /// <summary>A bundle may take as long as it needs, but the server must not fall silent.</summary>
    static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(30);

    static readonly HttpClient http = new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.GZip | DecompressionMethods.Deflate }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>The latest download of each bundle, by its place on the device.</summary>
    static readonly Dictionary<string, Task> downloads = [];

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
            await Bring(bundle);
            tell((done += bundle.Data.Size) / (float)all);
        }
        return true;
    });

    /// <summary>Deletes the bundles that none of these catalogues uses.</summary>
    public static ContentOperation<bool> CleanBundleCache(ICollection<string> catalogIds) => new(_ =>
    {
        var used = locators.Where(locator => catalogIds.Contains(locator.LocatorId)).SelectMany(locator => locator.Bundles).Select(PathOf).ToHashSet();
        foreach (var folder in new[] { CacheFolder, AesAssetBundleResource.Folder }.Where(Directory.Exists))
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

    /// <summary>Whoever needs a bundle that is on its way waits for the same download.</summary>
    static Task Bring(ResourceLocation bundle)
    {
        var path = PathOf(bundle.Data);
        if (downloads.GetValueOrDefault(path) is { IsCompleted: false } download) return download;
        return File.Exists(path) ? Task.CompletedTask : downloads[path] = DownloadBundle(bundle);
    }

    /// <summary>Needs no frames: it ends also when the program's loop has begun anew.</summary>
    static async Task DownloadBundle(ResourceLocation bundle)
    {
        var content = await DownloadBytes(bundle.InternalId).ConfigureAwait(false);
        Keep(bundle, content);
    }

    /// <summary>A file under its name is always the whole bundle.</summary>
    static void Keep(ResourceLocation bundle, byte[] content)
    {
        if (!KolGameRuleHash.GetHash(content).Equals(bundle.Data.Hash, StringComparison.OrdinalIgnoreCase)) throw new InvalidDataException($"{bundle.InternalId} isn't what the catalogue says.");
        var path = PathOf(bundle.Data);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, content);
    }

    static byte[] ReadBundle(ContentBundle bundle)
    {
        var content = File.ReadAllBytes(PathOf(bundle));
        return bundle.IsEncrypted ? Convert.FromBase64String(AES.Decrypt(Encoding.UTF8.GetString(content), BundleKey)) : content;
    }

    static async Task<string> Download(string address) => Encoding.UTF8.GetString(await DownloadBytes(address));

    static async Task<byte[]> DownloadBytes(string address)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        WebRequestOverride?.Invoke(request);
        // On the thread of the frames only one part would come in each.
        return await Task.Run(() => Receive(request)).ConfigureAwait(false);
    }

    static async Task<byte[]> Receive(HttpRequestMessage request)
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
