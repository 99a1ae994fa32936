namespace Engine;

/// <summary>Moves all running tweens, in the order in which they started.</summary>
static class Tweens
{
    static readonly List<Tween> running = [];

    public static void Join(Tween tween)
    {
        if (tween.IsListed) return;
        tween.IsListed = true;
        running.Add(tween);
    }

    /// <summary>By index and with a fixed end: what is called can start and end others.</summary>
    public static void Each<T>(EngineObject target, T how, Action<Tween, T> act)
    {
        for (int i = 0, end = running.Count; i < end && i < running.Count; i++)
            if (running[i].IsRunning && ReferenceEquals(running[i].Target, target)) act(running[i], how);
    }

    internal static void Step()
    {
        for (int i = 0, end = running.Count; i < end; i++) running[i].Step();
        running.RemoveAll(static tween => !tween.IsRunning && Unlist(tween));
    }

    internal static void Reset()
    {
        foreach (var tween in running) tween.IsListed = false;
        running.Clear();
    }

    static bool Unlist(Tween tween)
    {
        tween.IsListed = false;
        return true;
    }
}
