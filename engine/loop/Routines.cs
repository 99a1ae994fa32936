/*
 * Steps routines and holds them from their first wait until they are swept out. Start runs a
 * routine at once and lists it only if it still runs; Step then advances the listed ones. Stopping
 * a routine leaves its entry in place until Step sweeps it or Clear empties the lists, so a scan
 * can meet ended ones. Routines started during a step gather in joining and move to running after
 * it.
 */
namespace Engine;

/// <summary>All running routines, those of components and those of nobody.</summary>
static class Routines
{
    static readonly List<Routine> running = [];
    static readonly List<Routine> joining = [];
    static bool stepping;

    public static Routine Start(IEnumerator<Wait> steps, Component owner)
    {
        if (!owner.SceneObject.ActiveInHierarchy)
            throw new InvalidOperationException($"{owner} can't start a routine: its object is not active.");
        return Start(new Routine(steps) { Owner = owner, Link = owner.SceneObject });
    }

    /// <summary>The inner routine of one that waits for it; it shares its owner, clock and end.</summary>
    public static Routine StartInside(Routine outer, IEnumerator<Wait> steps) => Start(new Routine(steps)
    {
        Owner = outer.Owner,
        Link = outer.Link,
        LooksOnlyWhenDue = outer.LooksOnlyWhenDue,
        Unscaled = outer.Unscaled,
        Tag = outer.Tag,
        Parent = outer,
    });

    public static Routine Start(Routine routine)
    {
        routine.Step();
        if (!routine.IsRunning) return routine;
        (stepping ? joining : running).Add(routine);
        // Counts list entries, so that StopEndingWith can skip its scan at 0. The sweep takes it
        // back through Forget, not the moment of stopping.
        if (routine.Link is { } link) link.LinkedRoutines++;
        return routine;
    }

    public static void Stop(Routine? routine) => routine?.Stop();

    public static void StopAll(Component owner) => StopWhere(static (routine, owner) => ReferenceEquals(routine.Owner, owner), owner);

    /// <summary>The object was deactivated or ends.</summary>
    public static void StopEndingWith(SceneObject o)
    {
        if (o.LinkedRoutines > 0) StopWhere(static (routine, o) => ReferenceEquals(routine.Link, o) && !routine.LooksOnlyWhenDue, o);
    }

    /// <summary>Stops those of everybody on the object, and those linked to it.</summary>
    public static void StopAll(SceneObject o) => StopWhere(static (routine, o) => ReferenceEquals(routine.Link, o), o);

    public static void StopWhere<T>(Func<Routine, T, bool> matches, T subject)
    {
        // By index: what is stopped can start or stop others in its finally blocks.
        for (var i = 0; i < running.Count; i++)
            if (matches(running[i], subject)) running[i].Stop();
        for (var i = 0; i < joining.Count; i++)
            if (matches(joining[i], subject)) joining[i].Stop();
    }

    public static bool Any<T>(Func<Routine, T, bool> matches, T subject)
    {
        foreach (var routine in running)
            if (routine.IsRunning && matches(routine, subject)) return true;
        foreach (var routine in joining)
            if (routine.IsRunning && matches(routine, subject)) return true;
        return false;
    }

    public static void Step(bool endOfFrame)
    {
        // From here on Start adds to joining. The loop below reads Count anew each time, so a
        // newcomer in running could be stepped again in the same pass.
        stepping = true;
        var ended = false;
        for (var i = 0; i < running.Count; i++)
        {
            running[i].StepWhenDue(endOfFrame);
            // Also notices routines stopped between two steps. One that a later routine stops
            // after this check waits for the next step's sweep.
            ended |= !running[i].IsRunning;
        }
        stepping = false;
        if (ended) running.RemoveAll(static routine => !routine.IsRunning && Forget(routine));
        if (joining.Count == 0) return;
        running.AddRange(joining);
        joining.Clear();
    }

    /// <summary>
    /// Returns true only so that RemoveAll can call it inside its condition, once for each ended
    /// routine.
    /// </summary>
    static bool Forget(Routine routine)
    {
        if (routine.Link is { } link) link.LinkedRoutines--;
        return true;
    }

    public static void Clear()
    {
        StopWhere(static (_, _) => true, 0);
        running.Clear();
        joining.Clear();
    }
}
