/*
 * Registers the requests that load, save and patch stored data, each as a POST with the token, in
 * the table that the lookups of this class read.
 */
using KOL.Storage;

namespace qo;

public static partial class ClientServiceDefines
{
    /// <summary>
    /// Starts with a slash because HttpServerClient.ServerAddr drops its trailing one and the path
    /// follows it directly.
    /// </summary>
    const string STORAGEPORT = "/storage/";
    const string STORAGEROUTE = STORAGEPORT + "api/";

    public const string PATHSTORAGELOADALLDATA = STORAGEROUTE + "loadalldata/";
    public const string PATHSTORAGELOADDATAS = STORAGEROUTE + "loaddatas/";
    public const string PATHSTORAGESAVEDATAS = STORAGEROUTE + "savedatas/";
    public const string PATHSTORAGEPATCHDATAS = STORAGEROUTE + "patchdatas/";

    static void AddStorageEndpoints()
    {
        Add<LoadAllDataRequest>(PATHSTORAGELOADALLDATA, HttpMethod.Post, token: true);
        Add<LoadDatasRequest>(PATHSTORAGELOADDATAS, HttpMethod.Post, token: true);
        Add<SaveDatasRequest>(PATHSTORAGESAVEDATAS, HttpMethod.Post, token: true);
        Add<PatchDatasRequest>(PATHSTORAGEPATCHDATAS, HttpMethod.Post, token: true);
    }
}
