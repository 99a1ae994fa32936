/// <summary>Measures how long the game has run, and how long of that it was on the screen.</summary>
public class Chronograph
{
    /// <summary>Added to both readings, for tests of what comes later.</summary>
    public static float Offset;

    readonly System.Diagnostics.Stopwatch m_screentime = new();
    readonly System.Diagnostics.Stopwatch m_realtime = new();

    public bool IsActive { get; private set; }

    public float Screentime => Offset + (float)m_screentime.Elapsed.TotalSeconds;
    public float Realtime => Offset + (float)m_realtime.Elapsed.TotalSeconds;

    public Chronograph Start()
    {
        IsActive = true;
        Restart();
        return this;
    }

    public void Stop()
    {
        IsActive = false;
        m_screentime.Stop();
        m_realtime.Stop();
    }

    public void Pause(bool pause)
    {
        if (!IsActive) return;
        if (pause) m_screentime.Stop();
        else m_screentime.Start();
    }

    public void Restart()
    {
        m_screentime.Restart();
        m_realtime.Restart();
    }
}
