/*
 * Measures seconds from Start to Stop; a further Start counts from zero again instead of adding to
 * the earlier time.
 */
namespace Simulator;

/// <summary>Stops the time of the engine, which stands still while the engine does.</summary>
public class Stopwatch
{
    double _startTime;
    float _duration;

    public bool IsRunning { get; private set; }

    public float Duration => IsRunning ? (float)(Time.Now - _startTime) : _duration;

    public void Start()
    {
        _startTime = Time.Now;
        IsRunning = true;
    }

    public void Stop()
    {
        if (!IsRunning) return;
        // Has to be read while IsRunning is still true, otherwise Duration would return the old
        // _duration.
        _duration = Duration;
        IsRunning = false;
    }

    public void Reset()
    {
        IsRunning = false;
        _duration = 0;
    }

    public void Restart()
    {
        Reset();
        Start();
    }

    public string GetFormattedTime() => UI.UISetterBattleTimer.GetFormattedTime(Duration);
}
