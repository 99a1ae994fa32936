using System.Diagnostics;

/// <summary>Makes frames at the rate that the loop asks for, whatever the display does.</summary>
sealed class FramePace(Window window)
{
    long last = Stopwatch.GetTimestamp();
    long due = Stopwatch.GetTimestamp();

    /// <summary>Waits for the time of the next frame, tells what happens meanwhile, and answers how many seconds have passed.</summary>
    public float WaitForNext()
    {
        window.PassEvents();
        if (window.IsMinimised) StandStill();
        var rate = Loop.FrameRate;
        due = rate > 0 ? due + Stopwatch.Frequency / rate : 0;
        while (Stopwatch.GetTimestamp() < due)
        {
            Thread.Sleep(1);
            // Often, because a press and its release between two looks would be missed.
            window.PassEvents();
        }
        var now = Stopwatch.GetTimestamp();
        // A late frame is not made up for by a hasty one.
        if (now - due > Stopwatch.Frequency / 100) due = now;
        var seconds = (now - last) / (float)Stopwatch.Frequency;
        last = now;
        return seconds;
    }

    /// <summary>The time of a pause counts for no frame.</summary>
    void StandStill()
    {
        Loop.Pause(true);
        while (window.IsMinimised && !window.IsClosing)
        {
            Thread.Sleep(20);
            window.PassEvents();
        }
        Loop.Pause(false);
        last = due = Stopwatch.GetTimestamp();
    }
}
