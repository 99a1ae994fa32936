namespace Engine;

/// <summary>What a routine waits for when it yields. <c>default</c> is the next frame.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, EndOfFrame, Seconds, UnscaledSeconds, Until, Object, Routine, Task }

    internal readonly Kind What;
    internal readonly float Duration;
    internal readonly object? Subject;

    Wait(Kind what, float duration = 0, object? subject = null)
    {
        What = what;
        Duration = duration;
        Subject = subject;
    }

    public static Wait Frame => default;

    /// <summary>After everything else of the running frame, drawing included.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Scaled time, unless the whole routine runs on unscaled time.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>Unscaled time.</summary>
    public static Wait UnscaledSeconds(float seconds) => new(Kind.UnscaledSeconds, seconds);

    /// <summary>Tested once in each frame, from the next one on.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Until, 0, condition);

    /// <summary>Runs the steps as a routine of their own and waits for its end.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new(Kind.Routine, 0, steps);

    public static Wait For(Routine routine) => new(Kind.Object, 0, routine);
    public static Wait For(WaitObject subject) => new(Kind.Object, 0, subject);
    public static Wait For(Task task) => new(Kind.Task, 0, task);

    public static implicit operator Wait(WaitObject subject) => For(subject);
    public static implicit operator Wait(Task task) => For(task);
}

/// <summary>Something that routines can wait for; asked once in each frame.</summary>
public abstract class WaitObject
{
    public abstract bool KeepsWaiting { get; }
}
