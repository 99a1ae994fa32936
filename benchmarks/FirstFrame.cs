using System.Diagnostics;

namespace Benchmarks;

static class FirstFrame
{
    public const string Argument = "to-the-first-frame";

    const int Rounds = 7;

    public static double Measure() => AgainstBareWindow(Environment.ProcessPath!, Argument);

    /// <summary>Of a game that still loads. Runs for pictures show none before it has loaded.</summary>
    public static int Show()
    {
        HeadStart.Begin();
        using var window = new Window(1280, 720);
        App.OnApplicationUpdate += Loop.Quit;
        return new Session(window, Options.Parse([])).Play();
    }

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
