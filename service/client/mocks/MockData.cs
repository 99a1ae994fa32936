using qo.Service.Storage;

namespace qo.Service.Mock
{
    // Games build against these without keeping anything: each does nothing, or answers that there is nothing.

    public class MockDataStatus
    {
        public string DeviceId { get; set; }
        public int FileCount { get; set; }
        public string[] Files { get; set; }
        public DateTime LastModified { get; set; }
    }

    public static class MockStorage
    {
        public static void OnInit() { }
    }

    public static class MockDataManager
    {
        public static void BackupCurrentAccountData() { }
        public static void BackupAccountData(string deviceId) { }
        public static void RestoreCurrentAccountData() { }
        public static void RestoreAccountData(string deviceId) { }
        public static void ResetCurrentAccountData() { }
        public static void ResetAccountData(string deviceId) { }
        public static void ResetAllMockData() { }
        public static MockDataStatus GetCurrentAccountDataStatus() => null;
        public static MockDataStatus GetAccountDataStatus(string deviceId) => null;
        public static List<MockDataStatus> GetAllAccountDataStatus() => [];
    }

    public static class MockFileStorage
    {
        public static string GetAccountDeviceId() => "";
        public static string GetDataBlockBasePath() => "";
        public static string GetCurrentAccountDataBlockPath() => "";
        public static string GetAccountDataBlockPath(string deviceId) => "";
        public static string GetCurrentAccountDataEntityPath() => "";
        public static string GetAccountDataEntityPath(string deviceId) => "";
        public static string GetFilePath(string fileName) => "";
        public static string GetFilePath(string deviceId, string fileName) => "";
        public static bool Exists(string fileName) => false;
        public static bool Exists(string deviceId, string fileName) => false;
        public static void Delete(string fileName) { }
        public static void Delete(string deviceId, string fileName) { }
        public static void DeleteCurrentAccountData() { }
        public static void DeleteAccountData(string deviceId) { }
        public static void DeleteAllMockData() { }
        public static string[] GetCurrentAccountFiles() => [];
        public static string[] GetAccountFiles(string deviceId) => [];
        public static string[] GetAllAccountDeviceIds() => [];
        public static void Save<T>(string fileName, T data) { }
        public static void Save<T>(string deviceId, string fileName, T data) { }
        public static T Load<T>(string fileName) where T : new() => new();
        public static T Load<T>(string deviceId, string fileName) where T : new() => new();
    }

    public static class JsonDiffService
    {
        public static JsonDelta Instance { get; } = new();
    }
}

namespace qo
{
    public class MockDirtPattern
    {
        public static MockDirtPattern Instance { get; } = new();

        public void MarkDirty(string key, Action saveAction) { }
        public void Clear() { }
        public Task ForceSave(string key) => Task.CompletedTask;
        public Task ForceSaveAll() => Task.CompletedTask;
        public bool IsDirty(string key) => false;
        public bool IsSaveScheduled(string key) => false;
    }
}
