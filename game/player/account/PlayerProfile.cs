/// <summary>The player as others see them.</summary>
public static class PlayerProfile
{
    public static TamerProfileData TamerProfile => new(User.Account.Nickname, ResourceManager.TamerDefault.Name, User.Account.UsingSkins);

    public static UserInfo UserInfo => new(User.Account.UserId, User.Account.Level, User.Stage.AreaSymbols);
}
