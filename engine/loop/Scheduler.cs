namespace Engine;

/// <summary>Routines that belong to no component: by tag, on scaled or unscaled time, linked to an object or free.</summary>
public static class Scheduler
{
    /// <summary>Runs the steps at once to their first wait.</summary>
    /// <param name="endsWith">The routine ends as soon as this object ends or is deactivated.</param>
    /// <param name="needs">Only looked at when a step is due: a routine whose object is gone or inactive then ends.</param>
    public static Routine Run(IEnumerator<Wait> steps, object? tag = null, bool unscaled = false, SceneObject? endsWith = null, SceneObject? needs = null) =>
        Routines.Start(new Routine(steps)
        {
            Tag = tag,
            Unscaled = unscaled,
            Link = endsWith ?? needs,
            LooksOnlyWhenDue = endsWith is null && needs is not null,
        });

    /// <summary>The handle is there before the first step: that may already stop its own routine.</summary>
    public static void Run(IEnumerator<Wait> steps, out Routine handle, object? tag = null) =>
        Routines.Start(handle = new Routine(steps) { Tag = tag });

    /// <summary>Calls the action after so many seconds, in the next frame at the earliest.</summary>
    public static Routine Call(float seconds, Action action, object? tag = null, bool unscaled = false, SceneObject? endsWith = null, SceneObject? needs = null) =>
        Run(Later(seconds, action), tag, unscaled, endsWith, needs);

    public static void Stop(Routine? routine) => Routines.Stop(routine);

    public static void StopTag(object tag) => Routines.StopWhere(static (routine, tag) => tag.Equals(routine.Tag), tag);

    /// <summary>Stops all routines bound to the object, those of its components included.</summary>
    public static void StopOf(SceneObject o) => Routines.StopAll(o);

    public static bool IsRunning(object tag) => Routines.Any(static (routine, tag) => tag.Equals(routine.Tag), tag);

    static IEnumerator<Wait> Later(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
