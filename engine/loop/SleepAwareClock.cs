using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A steady clock that goes on while the machine sleeps.</summary>
static partial class SleepAwareClock
{
    const int BootTime = 7;

    // On Linux the runtime's own clocks stand still during a suspend; elsewhere this one counts it.
    public static double Seconds =>
        OperatingSystem.IsLinux() && GetTime(BootTime, out var t) == 0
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
