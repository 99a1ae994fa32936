using System.Diagnostics;

namespace Benchmarks;

static class FirstFrame
{
    const int Rounds = 7;

    public static double Measure()
    {
        var here = AppContext.BaseDirectory;
        var (own, bare) = (new double[Rounds], new double[Rounds]);
        for (var i = 0; i < Rounds; i++)
        {
            own[i] = Run(Path.Combine(here, "vantor"), "--gallery", "--frames", "1");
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
