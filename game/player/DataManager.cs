using Vantor;

/// <summary>Holds the player's save.</summary>
public class DataManager : Singleton<DataManager>
{
    /// <summary>Null until Initialize.</summary>
    public static User UserData { get; private set; }

    public void Initialize()
    {
        UserData = new User();
        foreach (var component in UserData.Components) component.Initialize();
        foreach (var component in UserData.Components) component.Start();
    }
}
