using System.Diagnostics;
using System.Globalization;
using KOL.Vantor.Table;

namespace Benchmarks;

/// <summary>Loads all tables as the start of the game does, each time in a program of its own, since the first time is the one that players wait for.</summary>
static class TableLoad
{
    public const string Argument = "load-tables";

    const int Rounds = 9;

    static readonly Lazy<(double Milliseconds, double Megabytes)> measured = new(MeasureAll);

    public static double Milliseconds() => measured.Value.Milliseconds;

    public static double Megabytes() => measured.Value.Megabytes;

    public static async Task LoadOnce()
    {
        Assets.Load<string>("labels");
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var clock = Stopwatch.StartNew();
        await TableLoaderForClient.LoadTables();
        var time = clock.Elapsed.TotalMilliseconds;
        Console.WriteLine(FormattableString.Invariant($"{time} {(GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6}"));
    }

    static (double, double) MeasureAll()
    {
        var runs = Enumerable.Range(0, Rounds).Select(_ => OwnProcess.Ask([Argument])).OrderBy(run => run[0]).ToList();
        return (runs[Rounds / 2][0], runs[Rounds / 2][1]);
    }
}
