using System.Diagnostics;

/// <summary>Makes frames at the rate that the loop asks for, whatever the display does.</summary>
sealed class FramePace(Window window)
{
    /// <summary>While the game hurries, pictures take one part of the time and the work so many.</summary>
    const int Work = 4;

    /// <summary>In seconds, however long a picture takes.</summary>
    const float LongestPause = 0.2f;

    long last = Stopwatch.GetTimestamp();
    long due = Stopwatch.GetTimestamp();
    bool hurried;

    /// <summary>Whether the next step has a picture. While the game hurries, not all have.</summary>
    public bool IsPictureDue { get; private set; }

    /// <summary>Waits for the time of the next frame, tells what happens meanwhile, and answers how many seconds have passed.</summary>
    public float WaitForNext()
    {
        if (Loop.Hurries && IsPictureDue) due = Math.Max(due, AfterWork(Stopwatch.GetTimestamp()));
        // What was hurried for is seen at once.
        else if (hurried && !Loop.Hurries) due = 0;
        hurried = Loop.Hurries;
        window.PassEvents();
        if (window.IsMinimised) StandStill();
        while (Stopwatch.GetTimestamp() < due && !Loop.Hurries)
        {
            Thread.Sleep(1);
            // Often, because a press and its release between two looks would be missed.
            window.PassEvents();
        }
        // What is waited for may need the processor.
        if (Loop.Hurries) Thread.Yield();
        var now = Stopwatch.GetTimestamp();
        IsPictureDue = now >= due;
        if (IsPictureDue) due = NextAfter(now);
        var seconds = (now - last) / (float)Stopwatch.Frequency;
        last = now;
        return seconds;
    }

    /// <param name="now">When the picture was done.</param>
    long AfterWork(long now) => now + Math.Min((now - last) * Work, (long)(Stopwatch.Frequency * LongestPause));

    long NextAfter(long now)
    {
        if (Loop.FrameRate == 0) return 0;
        // A late frame is not made up for by a hasty one.
        return (now - due > Stopwatch.Frequency / 100 ? now : due) + Stopwatch.Frequency / Loop.FrameRate;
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
