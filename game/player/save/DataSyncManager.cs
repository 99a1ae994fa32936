using Vantor;

/// <summary>Writes the save every few seconds, soon after somebody asks for it, and when the game ends.</summary>
public class DataSyncManager : MonoSingletonWithCreateDontDestory<DataSyncManager>
{
    const float Period = 5;

    double SyncTime;
    bool m_Synchronized;
    bool m_AllowForceSync;

    /// <summary>In the next frame.</summary>
    public void Synchronize()
    {
        SyncTime = Time.UnscaledNow;
        m_Synchronized = true;
    }

    public void SynchronizeImmediately()
    {
        DataManager.UserData.SaveData();
        m_Synchronized = false;
        SyncTime = Time.UnscaledNow;
    }

    /// <summary>The next frame doesn't ask whether a tutorial runs. The save itself still does.</summary>
    public void ForceSync() => m_AllowForceSync = true;

    public void ReserveSynchroinzation()
    {
        if (Time.UnscaledNow - SyncTime > Period) Synchronize();
    }

    /// <summary>What was asked for during a tutorial waits for its end.</summary>
    public void SynchronizeInternal()
    {
        if (m_AllowForceSync) m_AllowForceSync = false;
        else if (DataManager.IsLockSaveData) return;
        if (!m_Synchronized) return;
        m_Synchronized = false;
        DataManager.UserData?.SaveData();
    }

    protected override void WhenEnabled() => SyncTime = Time.UnscaledNow;

    protected override void EachFrame()
    {
        ReserveSynchroinzation();
        SynchronizeInternal();
    }

    protected override void WhenQuit()
    {
        DataManager.UserData?.SaveData();
        base.WhenQuit();
    }
}
