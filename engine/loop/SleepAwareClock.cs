using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A steady clock that goes on while the machine sleeps.</summary>
static partial class SleepAwareClock
{
    // The number of the clock that goes on. The runtime's own ones stand still during a suspend on these two.
    static readonly int? Clock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : null;

    public static double Seconds =>
        Clock is { } clock && GetTime(clock, out var t) == 0
            ? t.Seconds + t.Nanoseconds * 1e-9
            : Environment.TickCount64 * 0.001;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out TimeSpec time);

    struct TimeSpec
    {
        public nint Seconds;
        public nint Nanoseconds;
    }
}
