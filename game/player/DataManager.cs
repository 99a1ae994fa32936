using Vantor;

/// <summary>Holds the player's save.</summary>
public class DataManager : Singleton<DataManager>
{
    /// <summary>Null until Initialize.</summary>
    public static User UserData { get; private set; }

    /// <summary>While a tutorial runs nothing is written.</summary>
    public static bool IsLockSaveData { get; set; }

    public void Initialize(string filename = "user.dat")
    {
        UserData = new User(filename);
        try
        {
            UserData.QuickStart();
        }
        catch
        {
            // Or somebody would soon write a half-open save over the file.
            UserData = null;
            throw;
        }
        FirebaseManager.Instance.SignInAs(User.Account.UserId);
        _ = DataSyncManager.Instance;
    }
}
