namespace qo;

/// <summary>Saves the log when the game is put aside or ends.</summary>
public class SynchronizeManager : KMonoSingleton<SynchronizeManager>
{
    /// <summary>Asks the game service for its time. The service's client sets it once it is started.</summary>
    public static Func<Task> AskServerTime { get; set; }

    protected override void OnInit() => Log.L("LogSaveManager initialized");

    protected override void WhenPaused(bool paused)
    {
        if (!paused)
        {
            AskServerTime?.Invoke().Forget();
            return;
        }
        Log.L("Application paused - saving logs");
        LogManager.SaveLogs(clearAfterSave: false);
    }

    protected override void WhenQuit()
    {
        Log.L("Application quitting - saving logs");
        LogManager.SaveLogs(clearAfterSave: true);
    }
}
