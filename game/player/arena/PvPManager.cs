using Newtonsoft.Json;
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

    /// <summary>A packed save. Null for a text that is none; one with a team that can't fight here is an error.</summary>
    public User Unpack(string packed)
    {
        if (Deserialize<User>(CompressUtility.Decompress(packed)) is not { } user) return null;
        // Fails for creatures, levels and stones that this game doesn't have.
        CombatPower.GetPlayerPower(user);
        if (user.UserFormation.Get(ModeType.Arena, "").SlotInfos.Any(static slot => slot.Key is < 0 or >= UserFormation.MAX_ENTRY_COUNT || slot.Value.slotIndex != slot.Key))
            throw new FormatException("The save has a team of a shape that there isn't.");
        return user;
    }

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
