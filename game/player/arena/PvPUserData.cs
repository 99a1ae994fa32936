using Newtonsoft.Json.Linq;
using Vantor;

/// <summary>Another player, as the shared database knows them.</summary>
public class PvPUserData(string userId) : BaseData(userId)
{
    public string nickname;
    public User userData;

    public string userId => Key;

    /// <summary>All whose save can be read, in the order of the database.</summary>
    public static async Task<List<PvPUserData>> ReadAll(DatabaseReference root)
    {
        var users = await root.Child("users").GetValueAsync();
        return await Task.Run(() => users.Children.Select(Read).OfType<PvPUserData>().ToList());
    }

    /// <summary>Of a save that may be compressed; null when it is none.</summary>
    public static User SafeDeserialize(string text)
    {
        try
        {
            text = CompressUtility.Decompress(text);
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            // Plain text, then.
        }
        return JsonHelper.DeserializeObject<User>(text);
    }

    /// <summary>Whatever others have written there costs no more than their own place.</summary>
    static PvPUserData Read(DataSnapshot child)
    {
        try
        {
            return (string)(child.Value as JObject)?["userData"] is { Length: > 0 } text && SafeDeserialize(text) is { UserAccount: { } account } user
                ? new PvPUserData(child.Key) { nickname = account.Nickname, userData = user }
                : null;
        }
        catch
        {
            return null;
        }
    }
}
