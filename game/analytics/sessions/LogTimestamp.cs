/// <summary>Measures from one step of the player to the next, in seconds of real time.</summary>
public class LogTimestamp
{
    static readonly double timestampOnStartup = Time.Real;

    double timestamp = Time.Real;

    public static double TIME_SINCE_LAUNCH => Time.Real - timestampOnStartup;

    public double TIME_SINCE_LAST_STEP => Time.Real - timestamp;

    public double MARK_TIME_SINCE_LAST_STEP()
    {
        var since = TIME_SINCE_LAST_STEP;
        timestamp = Time.Real;
        return since;
    }
}
