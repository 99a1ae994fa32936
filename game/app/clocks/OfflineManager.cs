using Vantor;

/// <summary>Remembers when the player was last here, as long as the lobby runs.</summary>
public class OfflineManager : MonoSingleton<OfflineManager>
{
    bool CanUpdate;

    /// <summary>A shorter absence is none.</summary>
    public float OfflineBeginningSeconds => 60;

    public float OfflineElapsedTime => (float)(FixedDateTime.UtcNow - User.Account.lastPlayedAt).TotalSeconds;

    /// <summary>Whether widgets hear of the pointer.</summary>
    public bool EventSystemEnabled { set => CanvasInput.Enabled = value; }

    public static void BeginWaitForOfflineUpdate() => Instance.CanUpdate = false;

    public static void EndWaitForOfflineUpdate() => Instance.CanUpdate = true;

    public void Initialize() => CanUpdate = true;

    public void Release() => CanUpdate = false;

    protected override void EachFrame()
    {
        if (CanUpdate) User.Account.UpdateOfflineTime();
    }
}
