using System.Diagnostics;

/// <summary>Makes frames at the rate that the loop asks for, whatever the display does.</summary>
sealed class FramePace(Window window)
{
    /// <summary>In seconds, while the game hurries.</summary>
    const float BetweenPictures = 0.1f;

    long last = Stopwatch.GetTimestamp();
    long due = Stopwatch.GetTimestamp();

    /// <summary>Whether the next step has a picture. While the game hurries, not all have.</summary>
    public bool IsPictureDue { get; private set; }

    /// <summary>Waits for the time of the next frame, tells what happens meanwhile, and answers how many seconds have passed.</summary>
    public float WaitForNext()
    {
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
        if (IsPictureDue) due = Loop.Hurries ? now + (long)(Stopwatch.Frequency * BetweenPictures) : NextAfter(now);
        var seconds = (now - last) / (float)Stopwatch.Frequency;
        last = now;
        return seconds;
    }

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
