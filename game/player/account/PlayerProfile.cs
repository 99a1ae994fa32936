/// <summary>The player as others see them.</summary>
public static class PlayerProfile
{
    /// <summary>The player's name for showing it; those who have none yet are called by what they are.</summary>
    public static string ShownName => User.Account.HasNickname() ? User.Account.Nickname.AsName() : Localize.Get(LocalizeKey.Localize_Character_1);

    public static TamerProfileData TamerProfile => new(ShownName, ResourceManager.TamerDefault.Name, User.Account.UsingSkins);

    public static UserInfo UserInfo => new(User.Account.UserId, User.Account.Level, User.Stage.AreaSymbols);
}
