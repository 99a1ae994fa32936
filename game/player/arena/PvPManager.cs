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
            return Deserialize<User>(CompressUtility.Decompress(await FirebaseManager.Instance.Read(uid)));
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
                if (await text is { } packed) users.TryAdd(uid, Deserialize<User>(CompressUtility.Decompress(packed)));
            }
            catch (Exception error)
            {
                EngineLog.Warning($"The save of {uid} can't be read: {error.Message}");
            }
        return users;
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
