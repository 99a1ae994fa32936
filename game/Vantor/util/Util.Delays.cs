namespace Vantor;

public static partial class Util
{
    public static bool IsPassFixedTime(float startTime, float duration) => (float)Time.PhysicsNow - startTime > duration;

    public static bool IsPassFixedUnscaledTime(float startTime, float duration) => (float)Time.PhysicsUnscaledNow - startTime > duration;

    /// <summary>Runs the action after so many seconds, never during this call.</summary>
    public static void WaitSecond(Action action, float duration) => Scheduler.Run(WaitRoutine(action, duration));

    /// <summary>The same, but not when the object is gone or inactive by then.</summary>
    public static void WaitSecond(Action action, float duration, SceneObject cancelWith)
    {
        if (cancelWith != null) Scheduler.Run(WaitRoutine(action, duration), needs: cancelWith);
    }

    public static IEnumerator<Wait> WaitRoutine(Action action, float duration)
    {
        yield return Wait.Seconds(duration);
        action();
    }

    public static void SafeInvoke(Action action) => action?.Invoke();
}
