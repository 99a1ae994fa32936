/// <summary>All that the game remembers of a player.</summary>
public class User
{
    public UserAccount UserAccount { get; } = new();
    public UserStage UserStage { get; } = new();
    public UserCreature UserCreature { get; } = new();

    public static UserAccount Account => DataManager.UserData.UserAccount;
    public static UserStage Stage => DataManager.UserData.UserStage;
    public static UserCreature Creature => DataManager.UserData.UserCreature;

    /// <summary>Keeps everything as it is now.</summary>
    public static void Save() { }

    public void StartDay() => UserAccount.StartDay();
    public void StartWeek() { }
    public void StartMonth() { }
}
