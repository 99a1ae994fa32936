namespace qo;

/// <summary>Saves the log when the game is put aside or ends.</summary>
public class SynchronizeManager : KMonoSingleton<SynchronizeManager>
{
    protected override void OnInit() => Log.L("LogSaveManager initialized");

    protected override void WhenPaused(bool paused)
    {
        if (!paused) return;
        Log.L("Application paused - saving logs");
        LogManager.SaveLogs(clearAfterSave: false);
    }

    protected override void WhenQuit()
    {
        Log.L("Application quitting - saving logs");
        LogManager.SaveLogs(clearAfterSave: true);
    }
}
