using System.Diagnostics;

namespace Benchmarks;

static class FirstFrame
{
    const int Rounds = 7;

    public static double Measure() => AgainstBareWindow(Path.Combine(AppContext.BaseDirectory, "vantor"), "--frames", "1");

    /// <summary>How long a program takes from its start to its end, as a multiple of a window that shows one frame.</summary>
    public static double AgainstBareWindow(string program, params string[] arguments)
    {
        var (own, bare) = (new double[Rounds], new double[Rounds]);
        for (var i = 0; i < Rounds; i++)
        {
            own[i] = Run(program, arguments);
            bare[i] = Run(Environment.ProcessPath!, BareWindow.Argument);
        }
        Array.Sort(own);
        Array.Sort(bare);
        return own[Rounds / 2] / bare[Rounds / 2];
    }

    static double Run(string program, params string[] arguments)
    {
        var clock = Stopwatch.StartNew();
        using var process = Process.Start(program, arguments);
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"{program} ended with exit code {process.ExitCode}.");
        return clock.Elapsed.TotalSeconds;
    }
}
