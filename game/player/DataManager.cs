using Vantor;

/// <summary>Holds the player's save.</summary>
public class DataManager : Singleton<DataManager>
{
    /// <summary>Null until Initialize.</summary>
    public static User UserData { get; private set; }

    /// <summary>While a tutorial runs nothing is written.</summary>
    public static bool IsLockSaveData { get; set; }

    public void Initialize()
    {
        UserData = new User("user.dat");
        UserData.QuickStart();
        _ = DataSyncManager.Instance;
    }
}
