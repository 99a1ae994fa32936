/*
 * Checks how a StopSignals object answers requests to stop: it raises the flag Came, which a
 * program can poll, and sets Cancel so that the process lives on, except when one interrupt
 * follows another. One test sends a real signal to the test process with the kill program. The
 * other hands contexts straight to Hear, so no signal is sent.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Tests;

public class StopSignalsTests
{
    /// <summary>Ctrl+C would end the tests too.</summary>
    [Theory]
    [InlineData("TERM")]
    [InlineData("HUP")]
    public void LeaveTimeToSave(string signal)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows has no such signals.");
        Assert.SkipWhen(signal == "HUP" && IgnoresHangup(), "Programs below nohup don't hear of it.");
        using var signals = new StopSignals();
        Assert.False(signals.Came);
        using var sending = Process.Start("kill", ["-" + signal, Environment.ProcessId.ToString()]);
        // The handler runs on another thread some time after kill was started, so the flag is
        // polled for up to 5000 ms.
        Assert.True(SpinWait.SpinUntil(() => signals.Came, 5000));
    }

    /// <summary>A terminal that is closed hangs up twice, and the end of a session sends two kinds at once.</summary>
    [Theory]
    [InlineData(PosixSignal.SIGHUP, PosixSignal.SIGHUP, true)]
    [InlineData(PosixSignal.SIGTERM, PosixSignal.SIGHUP, true)]
    [InlineData(PosixSignal.SIGHUP, PosixSignal.SIGINT, true)]
    [InlineData(PosixSignal.SIGINT, PosixSignal.SIGINT, false)]
    public void OnlyASecondInterruptEndsTheProgram(PosixSignal first, PosixSignal second, bool goesOn)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows waits there for the end.");
        using var signals = new StopSignals();
        signals.Hear(new PosixSignalContext(first));
        var again = new PosixSignalContext(second);
        signals.Hear(again);
        Assert.Equal(goesOn, again.Cancel);
    }

    /// <summary>
    /// SigIgn is a hexadecimal mask where bit n - 1 stands for signal n. SIGHUP is 1, so a mask
    /// ending in 1 gives true and one ending in 6 false. Without that file the answer is false.
    /// </summary>
    static bool IgnoresHangup() => File.Exists("/proc/self/status")
        && File.ReadLines("/proc/self/status").First(static line => line.StartsWith("SigIgn:", StringComparison.Ordinal)) is var line
        && (long.Parse(line["SigIgn:".Length..].Trim(), NumberStyles.HexNumber) & 1) != 0;
}
