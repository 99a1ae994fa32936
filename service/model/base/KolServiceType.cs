namespace KOL.Base;

public enum KolServiceType
{
    Platform = 5,
    GameProvisioning = 10,
    Auth = 20,
    GameRule = 30,
    UserBattle = 40,
    /// <summary>Shares its number with the message box.</summary>
    Tournament = 50,
    MessageBox = 50,
    LeaderBoard = 60,
    Storage = 70,
    Bill = 100,
    AdminTool = 1000,
}
