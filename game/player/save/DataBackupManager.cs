using Newtonsoft.Json.Linq;
using Vantor;

/// <summary>Puts a copy of the save into the shared database, where others meet the player in the arena.</summary>
public class DataBackupManager : Singleton<DataBackupManager>
{
    const float DATA_BACKUP_INTERVAL = 300;

    DatabaseReference m_Ref;

    /// <summary>Without a database there is nothing to do.</summary>
    public void Initialize()
    {
        var cloud = FirebaseManager.Instance;
        m_Ref = cloud.IsInitialized ? cloud.Ref.Child("users").Child(cloud.GetAuthUserId()) : null;
        if (m_Ref is null) return;
        App.OnApplicationPaused += OnApplicationPause;
        Update().Forget();
    }

    public async Task Update()
    {
        while (true)
        {
            SyncUserData();
            await Tasks.UnscaledSeconds(DATA_BACKUP_INTERVAL);
        }
    }

    public void OnApplicationPause(bool pauseStatus)
    {
        if (pauseStatus) SyncUserData();
    }

    /// <summary>A copy that can't be written is left out: the next one comes soon.</summary>
    public async void SyncUserData()
    {
        if (m_Ref is null || DataManager.UserData?.UserAccount is not { } account) return;
        var json = DataManager.UserData.ToJson();
        try
        {
            await m_Ref.SetValueAsync(new JObject
            {
                ["userId"] = FirebaseManager.Instance.GetAuthUserId(),
                ["nickname"] = account.Nickname,
                ["lastUpdate"] = ServerValue.Timestamp,
                // A window that is minimised makes no frame in which this could go on.
                ["userData"] = await Task.Run(() => CompressUtility.Compress(json)).ConfigureAwait(false),
            });
        }
        catch (Exception error)
        {
            EngineLog.Warning($"The copy of the save can't be written to the database: {error.Message}");
        }
    }
}
