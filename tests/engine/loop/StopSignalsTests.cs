using System.Diagnostics;
using System.Globalization;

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
        Assert.True(SpinWait.SpinUntil(() => signals.Came, 5000));
    }

    static bool IgnoresHangup() => File.Exists("/proc/self/status")
        && File.ReadLines("/proc/self/status").First(static line => line.StartsWith("SigIgn:", StringComparison.Ordinal)) is var line
        && (long.Parse(line["SigIgn:".Length..].Trim(), NumberStyles.HexNumber) & 1) != 0;
}
