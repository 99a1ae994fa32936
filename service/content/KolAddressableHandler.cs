/*
 * Brings the content behind a record's keys onto the device. InitCheckCatalog comes first and, if
 * asked, renews outdated catalogues; GetDownloadSizeAndDownload then measures what is missing,
 * lets the player decide where the mode wants that, and downloads. The steps share the callback
 * record: they narrow its DataKeys, move its status on and mark success or failure on it, while
 * the handler itself keeps no state. Operations of ContentSystem are awaited through Ended and
 * released afterwards.
 */
namespace qo;

/// <summary>The steps of one download.</summary>
public class KolAddressableHandler
{
    /// <param name="skipCheckCatalog">True checks the catalogues, false leaves them as they are.</param>
    public async Task<bool> InitCheckCatalog(AsyncAddressableOperationCallback asyncAddressableOperationCallback, bool skipCheckCatalog)
    {
        var record = asyncAddressableOperationCallback ?? new AsyncAddressableOperationCallback();
        record.m_Reset();
        record.OnStart?.Invoke();
        if (!skipCheckCatalog) return true;
        record.AsyncAddressableOperationStatus = AsyncAddressableOperationStatus.CheckCatalog;
        if (await CheckCatalogUpdates()) return true;
        record.m_Fail();
        return false;
    }

    public async Task<bool> CheckCatalogUpdates()
    {
        // Null means that the check itself failed, so nothing is updated and the caller fails; an
        // empty list means that the loaded catalogues are current.
        if (await GetCatalogsNeedingUpdate() is not { } outdated) return false;
        if (outdated.Count > 0) return await UpdateCatalogs(outdated);
        Log.L("최신 Catalog입니다.");
        return true;
    }

    /// <summary>Null when the server can't be asked.</summary>
    public async Task<List<string>> GetCatalogsNeedingUpdate()
    {
        var check = ContentSystem.CheckForCatalogUpdates();
        await check.Ended();
        if (!check.Succeeded) Log.E("카탈로그 업데이트 확인 실패: " + check.OperationException?.Message);
        ReleaseHandleSafely(check);
        return check.Result;
    }

    public async Task<bool> UpdateCatalogs(List<string> catalogsToUpdate)
    {
        var update = ContentSystem.UpdateCatalogs(catalogsToUpdate);
        await update.Ended();
        if (update.Succeeded) Log.L("카탈로그 업데이트 완료");
        else Log.E("카탈로그 업데이트 실패: " + update.OperationException?.Message);
        ReleaseHandleSafely(update);
        return update.Succeeded;
    }

    /// <summary>Leaves only the keys whose content still has to come. -1 when it can't be measured.</summary>
    public async Task<long> GetDownloadSize(AsyncAddressableOperationCallback callback)
    {
        HashSet<string> seen = [];
        // Replaces the record's own list, so that a download after this asks for just these keys.
        // A key that LocationMap doesn't know yields null and is dropped.
        callback.DataKeys = [.. callback.DataKeys.Where(key => IsMissing(callback.LocationMap.GetValueOrDefault(key.ToString()!), seen))];
        var size = ContentSystem.GetDownloadSizeAsync(callback.DataKeys);
        await size.Ended();
        ReleaseHandleSafely(size);
        return size.Succeeded ? size.Result : -1;
    }

    /// <summary>Of an encrypted bundle one key is enough. The content system itself knows which others it has.</summary>
    static bool IsMissing(IList<ResourceLocation> locations, HashSet<string> seen)
    {
        // Looks at the first location and its first bundle alone; null, an empty list or an asset
        // without a bundle counts as not missing.
        if (locations is not [{ Dependencies: [var bundle, ..] }, ..]) return false;
        // Unencrypted bundles let each of their keys through. For an encrypted one seen.Add comes
        // before the look at the disk: with keys a and b in one absent bundle, a stays and b is
        // dropped.
        return !bundle.Data.IsEncrypted || seen.Add(bundle.PrimaryKey) && !File.Exists(AesAssetBundleResource.GetEncryptedAssetLocalPath(bundle.InternalId, bundle.Data));
    }

    public async Task<bool> GetDownloadSizeAndDownload(AsyncAddressableOperationCallback asyncAddressableOperationCallback, DownloadMode downloadMode)
    {
        var record = asyncAddressableOperationCallback;
        record.AsyncAddressableOperationStatus = AsyncAddressableOperationStatus.CheckCatalog;
        long size = 0;
        // DownloadImmediately skips all of this: the keys aren't narrowed, nobody is asked and
        // size stays 0.
        if (downloadMode != DownloadMode.DownloadImmediately)
        {
            record.DownloadSize = size = await GetDownloadSize(record);
            Tell(size);
            if (size < 0) record.m_Fail();
            else if (size == 0) record.m_Success();
            if (size <= 0) return size == 0;
            if (downloadMode == DownloadMode.GetDownloadSizeWithDecisionAndDownload && !await IsWanted(record)) return true;
        }
        record.OnProgressChanged?.Invoke();
        record.AsyncAddressableOperationStatus = AsyncAddressableOperationStatus.Downloading;
        if (!await DownloadData(record.DataKeys, record))
        {
            record.m_Fail();
            Log.E("데이터 다운로드에 실패하였습니다.");
            return false;
        }
        record.m_Success();
        await Tasks.NextFrame();
        Log.L("데이터를 성공적으로 다운로드했습니다. 다운로드 크기 : {0}bytes", size);
        return true;
    }

    static async Task<bool> IsWanted(AsyncAddressableOperationCallback record)
    {
        record.AsyncAddressableOperationStatus = AsyncAddressableOperationStatus.WaitForDecision;
        // Waits without a time limit until IsConfirm is set. A record that is already done by then
        // was declined; otherwise it is reset for the download.
        await Tasks.Until(() => record.IsConfirm);
        if (record.IsDone)
        {
            Log.L("데이터 다운로드를 취소했습니다.");
            return false;
        }
        record.m_Reset();
        return true;
    }

    static void Tell(long size)
    {
        if (size < 0) Log.E("다운로드 사이즈 계산에 실패했습니다.");
        else if (size == 0) Log.L("데이터가 최신상태입니다.");
        else
        {
            var (shown, unit) = InUnits(size);
            Log.L("다운로드 할 데이터가 {0}{1}존재합니다.", shown, unit);
        }
    }

    /// <summary>
    /// Shifting rounds down, and a limit itself still belongs to the smaller unit: 1024 stays 1024
    /// bytes, 1536 becomes 1 KB and 1048576 becomes 1024 KB.
    /// </summary>
    internal static (long, string) InUnits(long size) => size switch
    {
        <= 1 << 10 => (size, "bytes"),
        <= 1 << 20 => (size >> 10, "KB"),
        <= 1 << 30 => (size >> 20, "MB"),
        _ => (size >> 30, "GB"),
    };

    public async Task<bool> DownloadData(IList<object> dataKeys, AsyncAddressableOperationCallback asyncAddressableOperationCallback)
    {
        var download = ContentSystem.DownloadDependenciesAsync(dataKeys);
        asyncAddressableOperationCallback.m_SetDownloadHandle(download);
        await download.Ended();
        if (!download.Succeeded) Log.E("다운로드 실패: " + download.OperationException?.Message);
        // The value is thrown away, so the read matters only for what the getter does; it comes
        // before the release of the handle that the record was given above.
        _ = asyncAddressableOperationCallback.PercentProgress;
        ReleaseHandleSafely(download);
        return download.Succeeded;
    }

    public void ReleaseHandleSafely<T>(ContentOperation<T> handle)
    {
        if (handle.IsValid) handle.Release();
    }
}
