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

    /// <summary>The file is replaced as a whole, and the save before it is kept beside it.</summary>
    public void OnSelectClick(PvPUserData chosen)
    {
        LocalSave.SaveDataWithoutValidation(DataFolder.File("user.dat"), App.Version, chosen.userData.ToJson());
        OnExitClick();
    }

    protected override void WhenStarted() => Load().Forget();

    protected override void DrawDebug()
    {
        using (DebugGui.Window("Saves in the database", ref place))
        {
            if (message.Length > 0) DebugGui.Label(message);
            using (DebugGui.Scroll(ref scrolled))
                foreach (var player in m_PvPDatas)
                    if (DebugGui.Button($"{player.nickname}  ({player.userId})")) OnSelectClick(player);
            if (DebugGui.Button("Close")) OnExitClick();
        }
    }

    /// <summary>The game has not started yet, so nobody is signed in and no clock runs.</summary>
    async Task Load()
    {
        try
        {
            var cloud = FirebaseManager.Instance;
            await cloud.InitializeAsync();
            await cloud.SignInAnonymouslyAsync();
            await TitleSceneState.SetGameClock(cloud);
            m_PvPDatas = await PvPUserData.ReadAll(cloud.Ref);
            message = m_PvPDatas.Count > 0 ? "" : "Nobody has a save there.";
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, nameof(DatabaseViewer));
            message = "The database can't be read.";
        }
    }
}
