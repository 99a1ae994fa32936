/// <summary>Where messages could be measured. Does nothing.</summary>
public static class EventMessageProfiler
{
    public static void Begin(string name) { }
    public static void End() { }
    public static void Clear() { }
}
