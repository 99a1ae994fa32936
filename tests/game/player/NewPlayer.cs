using Vantor;

namespace Tests;

/// <summary>Somebody who plays for the first time.</summary>
static class NewPlayer
{
    public static void Begin()
    {
        LocalSaveFile.DeleteFile(DataFolder.File("user.dat"));
        DataManager.IsLockSaveData = false;
        DataManager.Instance.Initialize();
    }

    /// <summary>Another player's save, as it is before it was ever opened.</summary>
    public static User Other()
    {
        var user = new User("other.dat");
        user.CreateData();
        return user;
    }
}
