using Newtonsoft.Json.Linq;
using Vantor;
using LocalSave = Vantor.Experimentals.LocalSave;

namespace Devtools;

/// <summary>Lists the saves that players have in the shared database. The one that is chosen becomes that of this device.</summary>
public class DatabaseViewer : Component
{
    Rect place = new(80, 120, 460, 480);
    Vector2 scrolled;
    string message = "Reading...";

    public List<PvPUserData> m_PvPDatas { get; private set; } = [];

    public void OnExitClick() => World.Destroy(SceneObject);

    /// <summary>Written as the game writes its own: only then is what the save lacks no damage.</summary>
    public void OnSelectClick(PvPUserData chosen)
    {
        new LocalSave("user.dat", App.Version, flag: false).SaveFileBehind(chosen.userData.ToJson(), static (_, error) =>
        {
            if (error is not null) EngineLog.Exception(error, nameof(DatabaseViewer));
        });
        OnExitClick();
    }

    /// <summary>Of a text that may be compressed; null when it is no save.</summary>
    public static User SafeDeserialize(string text)
    {
        try
        {
            return PvPManager.Instance.Deserialize<User>(PvPManager.Plain(text));
        }
        catch (Exception)
        {
            return null;
        }
    }

    protected override void WhenStarted() => Load().Forget();

    protected override void DrawDebug()
    {
        using (DebugGui.Window("Saves in the database", ref place))
        {
            if (message.Length > 0) DebugGui.Label(message);
            using (DebugGui.Scroll(ref scrolled))
                foreach (var player in m_PvPDatas)
                    if (DebugGui.Button(NameOf(player))) OnSelectClick(player);
            if (DebugGui.Button("Close")) OnExitClick();
        }
    }

    static string NameOf(PvPUserData player) => player.userData.UserAccount.HasNickname() ? $"{player.nickname}  ({player.userId})" : player.userId;

    /// <summary>The game has not started yet, so nobody is signed in and no clock runs.</summary>
    async Task Load()
    {
        try
        {
            var cloud = FirebaseManager.Instance;
            await cloud.InitializeAsync();
            await cloud.SignInAnonymouslyAsync();
            await TitleSceneState.SetGameClock(cloud);
            var users = await cloud.Ref.Child("users").GetValueAsync();
            m_PvPDatas = await Task.Run(() => users.Children.Select(Read).OfType<PvPUserData>().ToList());
            message = m_PvPDatas.Count > 0 ? "" : "Nobody has a save there.";
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, nameof(DatabaseViewer));
            message = "The database can't be read.";
        }
    }

    /// <summary>Null for whoever has none that can be read.</summary>
    static PvPUserData Read(DataSnapshot child) =>
        child.Value is JObject record && record["userData"] is JValue { Value: string { Length: > 0 } text } && SafeDeserialize(text) is { UserAccount: { } account } save
            ? new PvPUserData(child.Key) { nickname = account.Nickname, userData = save }
            : null;
}
