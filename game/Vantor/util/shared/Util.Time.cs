namespace Vantor;

// Start values are what the caller read earlier from the same clock of the engine.
public partial class Util
{
    public static bool IsPassTime(float startTime, float duration) => (float)Time.Now - startTime > duration;

    public static bool IsPassUnscaledTime(float startTime, float duration) => (float)Time.UnscaledNow - startTime > duration;

    public static bool IsPassRealtimeSinceStartupTime(float startTime, float duration) => (float)Time.Real - startTime > duration;

    public static bool IsPassFrame(int startFrame, int frame) => Time.Frame - startFrame >= frame;
}
