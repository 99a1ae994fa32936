using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Ctrl+C, a closed terminal or a shutdown ask the program to end, so that it can save first. A second Ctrl+C ends it at once.</summary>
/// <remarks>The others often come twice, or together.</remarks>
public sealed class StopSignals : IDisposable
{
    readonly PosixSignalRegistration[] heard;
    volatile bool came, wasInterrupted;

    public StopSignals() =>
        heard = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Hear))];

    public bool Came => came;

    public void Dispose() => Array.ForEach(heard, static signal => signal.Dispose());

    internal void Hear(PosixSignalContext signal)
    {
        var isInterrupt = signal.Signal == PosixSignal.SIGINT;
        signal.Cancel = !(isInterrupt && wasInterrupted);
        wasInterrupted |= isInterrupt;
        came = true;
        // Windows ends the program as soon as this returns; only after Ctrl+C it doesn't.
        if (OperatingSystem.IsWindows() && !isInterrupt) Thread.Sleep(Timeout.Infinite);
    }
}
