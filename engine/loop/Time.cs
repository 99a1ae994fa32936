namespace Engine;

/// <summary>The clocks of the engine, in seconds since the start.</summary>
public static class Time
{
    /// <summary>No frame counts for more than this in scaled time, however long it took.</summary>
    public const float LongestStep = 0.1f;

    static float scale = 1;

    /// <summary>How fast scaled time passes; 0 holds everything that lives on it.</summary>
    public static float Scale
    {
        get => scale;
        set => scale = value >= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "Time can't run backwards.");
    }

    /// <summary>Scaled time, and what the running frame added to it.</summary>
    public static double Now { get; private set; }
    public static float Step { get; private set; }

    /// <summary>The same without the scale.</summary>
    public static double UnscaledNow { get; private set; }
    public static float UnscaledStep { get; private set; }

    /// <summary>Scaled and unscaled time of the latest physics step.</summary>
    public static double PhysicsNow { get; private set; }
    public static double PhysicsUnscaledNow { get; private set; }

    /// <summary>Frames since the start.</summary>
    public static int Frame { get; private set; }

    /// <summary>Real time. For a player it goes on by itself, also while the machine sleeps or no frames are made.</summary>
    public static double Real => followsMachine ? SleepAwareClock.Seconds - realStart : UnscaledNow;

    /// <summary>Off, real time is what the frames add up to, so that a run made by hand is the same each time.</summary>
    public static bool FollowsMachine
    {
        get => followsMachine;
        set
        {
            realStart = SleepAwareClock.Seconds - Real;
            followsMachine = value;
        }
    }

    static bool followsMachine;
    static double realStart;

    /// <summary>Both times begin at 0 again, so that the same things can happen once more to the last digit. Nothing should be waiting for a moment.</summary>
    public static void Restart() => Now = UnscaledNow = PhysicsNow = PhysicsUnscaledNow = 0;

    internal static void Advance(float seconds)
    {
        Frame++;
        UnscaledStep = seconds;
        UnscaledNow += seconds;
        Step = Math.Min(seconds, LongestStep) * scale;
        Now += Step;
    }

    internal static void MarkPhysics()
    {
        PhysicsNow = Now;
        PhysicsUnscaledNow = UnscaledNow;
    }

    internal static void Reset()
    {
        scale = 1;
        Restart();
        Step = UnscaledStep = 0;
        Frame = 0;
        followsMachine = false;
    }
}
