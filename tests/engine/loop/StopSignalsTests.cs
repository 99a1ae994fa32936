using System.Diagnostics;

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
        using var signals = new StopSignals();
        Assert.False(signals.Came);
        using var sending = Process.Start("kill", ["-" + signal, Environment.ProcessId.ToString()]);
        Assert.True(SpinWait.SpinUntil(() => signals.Came, 5000));
    }
}
