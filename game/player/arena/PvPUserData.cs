/// <summary>Another player, as the shared database knows them.</summary>
public class PvPUserData(string userId) : BaseData(userId)
{
    public string nickname;
    public User userData;

    public string userId => Key;
}
