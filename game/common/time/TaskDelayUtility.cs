/// <summary>Actions after a delay or at an interval, on scaled or real time.</summary>
public static class TaskDelayUtility
{
    public static async Task DelayedAction(float delayInSeconds, Action action, bool ignoreTimeScale = false, CancellationToken cancellationToken = default)
    {
        await Delay(delayInSeconds, ignoreTimeScale, cancellationToken);
        action?.Invoke();
    }

    public static async Task DelayedAction(float delayInSeconds, Func<Task> asyncAction, bool ignoreTimeScale = false, CancellationToken cancellationToken = default)
    {
        await Delay(delayInSeconds, ignoreTimeScale, cancellationToken);
        if (asyncAction is not null) await asyncAction();
    }

    /// <summary>Until it is cancelled; the first time after the first interval. An error in the action is logged and doesn't end it.</summary>
    public static void LoopAction(float intervalSeconds, Action action, bool ignoreTimeScale = false, CancellationToken cancellationToken = default) =>
        Loop(intervalSeconds, action, ignoreTimeScale, cancellationToken).Forget();

    static async Task Loop(float intervalSeconds, Action action, bool ignoreTimeScale, CancellationToken cancel)
    {
        while (!cancel.IsCancellationRequested)
        {
            await Delay(intervalSeconds, ignoreTimeScale, cancel);
            try
            {
                action?.Invoke();
            }
            catch (Exception error)
            {
                EngineLog.Exception(error, "an action that is repeated");
            }
        }
    }

    static Task Delay(float seconds, bool ignoreTimeScale, CancellationToken cancel) =>
        ignoreTimeScale ? Tasks.UnscaledSeconds(seconds, cancel) : Tasks.Seconds(seconds, cancel);
}
