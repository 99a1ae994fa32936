/*
 * Prepares the content system and starts downloads from it. InitAsync comes first, ChangeCatalog
 * then loads the catalogue that gives the keys, and the download methods choose among those keys.
 * They all end in Download, which fills the record and lets a new KolAddressableHandler do the
 * steps. The loaded catalogues live in ContentSystem and are shared by all calls;
 * CleanUnusedBundleCaches uses them to tell which bundles to keep.
 */
namespace qo;

/// <summary>Downloads content: all of it, by labels, or by the beginning of its keys.</summary>
public static class KolAddressableManager
{
    public static Task InitAsync()
    {
        // The header and the bundle key are set before the content system starts, so that they
        // hold from its first request on. Starting it clears the loaded catalogues, so there are
        // no keys until one is loaded again.
        ContentSystem.WebRequestOverride = static request => request.Headers.TryAddWithoutValidation("Accept-Encoding", "gzip, deflate");
        ContentSystem.BundleKey = KGameServiceSetting.Instance.CredentialSecret;
        return ContentSystem.InitializeAsync();
    }

    /// <summary>Takes the catalogue of this version in place of all others.</summary>
    public static async Task<bool> ChangeCatalog(string cdnAddress, string dataVersion)
    {
        try
        {
            // Walks over a copy, because removing changes the list behind ResourceLocators. The
            // old catalogues go before the new one is there: if loading fails, none is left.
            foreach (var locator in ContentSystem.ResourceLocators.ToArray()) ContentSystem.RemoveResourceLocator(locator);
            await ContentSystem.InitializeAsync();
            // The address also becomes the LocatorId: update checks ask it again, and bundles are
            // looked for in the same folder, up to the last slash.
            var address = $"{cdnAddress}/catalog_{dataVersion}.json";
            var load = ContentSystem.LoadContentCatalogAsync(address);
            await load.Ended();
            load.Release();
            if (load.Succeeded) Log.L("카탈로그 재설정 및 교체 완료: " + address);
            else Log.E("카탈로그 재설정 및 교체 실패: " + address);
            return load.Succeeded;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.E("카탈로그 재설정 및 교체 오류: " + error.Message);
            return false;
        }
    }

    public static async Task<bool> CleanUnusedBundleCaches()
    {
        HashSet<string> ids = [.. ContentSystem.ResourceLocators.Select(locator => locator.LocatorId)];
        foreach (var id in ids) Log.L("현재 로드된 카탈로그: " + id);
        // Without a catalogue nothing says which bundles are still needed, so the cache is left
        // alone, and that counts as success.
        if (ids.Count == 0)
        {
            Log.W("로드된 카탈로그가 없습니다. 캐시 정리를 건너뜁니다.");
            return true;
        }
        try
        {
            var clean = ContentSystem.CleanBundleCache(ids);
            await clean.Ended();
            clean.Release();
            Log.L("불필요한 번들 캐시 정리 {0}. 보존된 카탈로그 수: {1}", clean.Succeeded ? "성공" : "실패", ids.Count);
            return clean.Succeeded;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.E("번들 캐시 정리 중 오류 발생: " + error.Message);
            return false;
        }
    }

    /// <param name="skipCheckCatalog">True checks the catalogues first, false leaves them as they are.</param>
    /// <returns>True also when everything was there, or the player declined.</returns>
    public static Task<bool> DownloadDataAllData(AsyncAddressableOperationCallback asyncAddressableOperationCallback, DownloadMode downloadMode, bool skipCheckCatalog) =>
        Download(asyncAddressableOperationCallback, downloadMode, skipCheckCatalog, AllKeys);

    /// <summary>
    /// Compares by ordinal value, so case matters: "ui/" takes "ui/icon" but not "UI/icon". Labels
    /// are keys of a catalogue too and can match as well.
    /// </summary>
    public static Task<bool> DownloadDataWithPath(string path, AsyncAddressableOperationCallback asyncAddressableOperationCallback, DownloadMode downloadMode, bool skipCheckCatalog) =>
        Download(asyncAddressableOperationCallback, downloadMode, skipCheckCatalog, () => AllKeys().Where(key => key.ToString()!.StartsWith(path, StringComparison.Ordinal)));

    public static Task<bool> DownloadDataWithLabel(string label, AsyncAddressableOperationCallback asyncAddressableOperationCallback, DownloadMode downloadMode, bool skipCheckCatalog) =>
        DownloadDataWithLabel([label], asyncAddressableOperationCallback, downloadMode, skipCheckCatalog);

    /// <summary>
    /// Turns the labels into the primary keys of the assets that carry at least one of them.
    /// </summary>
    public static Task<bool> DownloadDataWithLabel(List<string> labels, AsyncAddressableOperationCallback asyncAddressableOperationCallback, DownloadMode downloadMode, bool skipCheckCatalog) =>
        Download(asyncAddressableOperationCallback, downloadMode, skipCheckCatalog, () => ContentSystem.LoadResourceLocations(labels).Select(location => location.PrimaryKey), tellsOfKeys: false);

    static IEnumerable<object> AllKeys() => ContentSystem.ResourceLocators.SelectMany(locator => locator.Keys);

    /// <summary>
    /// The keys come as a function because the catalogue check may replace the catalogues; it is
    /// called only after that, so it reads the new ones.
    /// </summary>
    static async Task<bool> Download(AsyncAddressableOperationCallback record, DownloadMode downloadMode, bool skipCheckCatalog, Func<IEnumerable<object>> keys, bool tellsOfKeys = true)
    {
        var handler = new KolAddressableHandler();
        record ??= new AsyncAddressableOperationCallback();
        if (!await handler.InitCheckCatalog(record, skipCheckCatalog)) return false;
        if (tellsOfKeys) record.AsyncAddressableOperationStatus = AsyncAddressableOperationStatus.GetKeys;
        record.DataKeys = [.. keys()];
        record.LocationMap = [];
        // When several catalogues have the same key, the one loaded last wins.
        foreach (var (key, locations) in ContentSystem.ResourceLocators.SelectMany(locator => locator.Locations)) record.LocationMap[key] = locations;
        return await handler.GetDownloadSizeAndDownload(record, downloadMode);
    }
}
