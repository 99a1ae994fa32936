/*
 * Brings tables and then the rest of the content up to date, as KolAddressableAssetsSetting says,
 * which must be filled before. InitializeResources takes tables that can't be had as success and
 * skips the rest; when the rest can't be had, it fails. Without a CDN address both downloads
 * report success and fetch nothing.
 */
namespace qo;

public abstract partial class KolClient<U, TCommandServiceConfig, TClientServiceConfig, TUp>
{
    public async Task<KolInitResultCode> InitializeResources(KGameServiceSetting settings, AsyncAddressableOperationCallback callback)
    {
        InitProgress = KolInitProgress.ReceiveDataTableFromServer;
        // Without new tables the game goes on with those that it has.
        if (!await InitAddressableAndDownloadData()) return KolInitResultCode.Success;
        InitProgress = KolInitProgress.ReceiveResourcesFromServer;
        return await DownloadResources(callback ?? new AsyncAddressableOperationCallback()) ? KolInitResultCode.Success : KolInitResultCode.ServerTemporaryNotResponding;
    }

    public async Task<bool> InitAddressableAndDownloadData()
    {
        if (!HasContentServer()) return true;
        await KolAddressableManager.InitAsync();
        // A false ends here, before the caches are cleaned, and InitializeResources then leaves
        // out DownloadResources too.
        if (!await KolAddressableManager.ChangeCatalog(KolAddressableAssetsSetting.RemoteLoadPath, KolAddressableAssetsSetting.DataVersion)) return false;
        await KolAddressableManager.CleanUnusedBundleCaches();
        var record = new AsyncAddressableOperationCallback();
        if (!await KolAddressableManager.DownloadDataWithLabel("TableData", record, DownloadMode.GetDownloadSizeAndDownload, false)) return false;
        Log.E("다운로드된 테이블 데이터  {0}bytes", record.DownloadSize);
        return true;
    }

    /// <summary>
    /// A null callback means DownloadImmediately. InitializeResources never passes null, so there
    /// the mode of the callback decides.
    /// </summary>
    public async Task<bool> DownloadResources(AsyncAddressableOperationCallback callback) =>
        !HasContentServer() || await KolAddressableManager.DownloadDataAllData(callback, callback?.DownloadMode ?? DownloadMode.DownloadImmediately, false);

    static bool HasContentServer()
    {
        if (!string.IsNullOrEmpty(KolAddressableAssetsSetting.CdnAddress)) return true;
        Log.L("CdnAddress: No CDN address");
        return false;
    }
}
