using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Ctrl+C, a closed terminal or a shutdown ask the program to end, so that it can save first. The second one ends it at once.</summary>
public sealed class StopSignals : IDisposable
{
    readonly PosixSignalRegistration[] heard;
    volatile bool came;

    public StopSignals() =>
        heard = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Hear))];

    public bool Came => came;

    public void Dispose() => Array.ForEach(heard, static signal => signal.Dispose());

    void Hear(PosixSignalContext signal)
    {
        signal.Cancel = !came;
        came = true;
        // Windows ends the program as soon as this returns; only after Ctrl+C it doesn't.
        if (OperatingSystem.IsWindows() && signal.Signal != PosixSignal.SIGINT) Thread.Sleep(Timeout.Infinite);
    }
}
