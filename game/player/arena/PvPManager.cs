using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Vantor;

/// <summary>Reads the saves that other players have put into the database. They are only looked at, never started.</summary>
public class PvPManager : Singleton<PvPManager>
{
    /// <summary>The first players to fight move in while the lobby is shown.</summary>
    public void Initialize() => Opponents.MoveIn().Forget();

    public void Release() { }

    /// <summary>Null for a player without a save that can be read.</summary>
    public async Task<User> GetUser(string uid)
    {
        try
        {
            return Unpack(await FirebaseManager.Instance.Read(uid));
        }
        catch (Exception)
        {
            return null;
        }
    }

    /// <summary>Leaves out those without a save; null stands for one that is none.</summary>
    public async Task<Dictionary<string, User>> GetUserDatas(List<string> uids)
    {
        var users = new Dictionary<string, User>();
        var reading = uids.ConvertAll(uid => (uid, text: FirebaseManager.Instance.Read(uid)));
        foreach (var (uid, text) in reading)
            try
            {
                if (await text is { } packed) users.TryAdd(uid, Unpack(packed));
            }
            catch (Exception error)
            {
                EngineLog.Warning($"The save of {uid} can't be read: {error.Message}");
            }
        return users;
    }

    /// <summary>Everybody who can be fought, in the order of the database. Records of any other form are left out.</summary>
    public async Task<List<PvPUserData>> GetOpponents()
    {
        var opponents = new List<PvPUserData>();
        foreach (var record in (await FirebaseManager.Instance.Ref.Child("users").GetValueAsync()).Children)
            if (Opponent(record) is { } opponent) opponents.Add(opponent);
        return opponents;
    }

    /// <summary>Puts the player's team where others find it. Whether that could be done.</summary>
    public Task<bool> Upload() => FirebaseManager.Instance.Write(User.Account.UserId, CompressUtility.Compress(DataManager.UserData.ToJson()));

    PvPUserData Opponent(DataSnapshot record)
    {
        try
        {
            var packed = record.Value is JObject ? (string)record.Child("userData").Value : null;
            return string.IsNullOrEmpty(packed) || Unpack(packed) is not { } user ? null : new PvPUserData(record.Key) { nickname = user.UserAccount.Nickname, userData = user };
        }
        catch (Exception error)
        {
            EngineLog.Warning($"{record.Key} can't be fought: {error.Message}");
            return null;
        }
    }

    /// <summary>A save, packed or plain. Null for a text that is none; one with a team that can't fight here is an error.</summary>
    public User Unpack(string packed)
    {
        if (Deserialize<User>(Plain(packed)) is not { } user) return null;
        if (user.UserAccount is null) throw new FormatException("The save doesn't say whose it is.");
        // Fails for creatures, levels and stones that this game doesn't have.
        CombatPower.GetPlayerPower(user);
        user.UserFormation.Get(ModeType.Campaign, "");
        if (user.UserFormation.Get(ModeType.Arena, "").SlotInfos.Any(static slot => slot.Key is < 0 or >= UserFormation.MAX_ENTRY_COUNT || slot.Value.slotIndex != slot.Key))
            throw new FormatException("The save has a team of a shape that there isn't.");
        return user;
    }

    /// <summary>Fails for a text that is neither packed nor plain.</summary>
    internal static string Plain(string packed) => packed.StartsWith('{') ? packed : CompressUtility.Decompress(packed);

    public Task<List<string>> GetUsers() => FirebaseManager.Instance.GetAdmins();

    /// <summary>Null for a text that is no such thing.</summary>
    public T Deserialize<T>(string m_Json)
    {
        try
        {
            return JsonHelper.DeserializeObject<T>(m_Json);
        }
        catch (JsonException)
        {
            return default;
        }
    }
}
