using System.Diagnostics;
using Gallery;
using KOL.Vantor.Table;

namespace Benchmarks;

/// <summary>The save of somebody whose storage is full.</summary>
static class SaveTime
{
    const int Creatures = 225, Stones = 600, Rounds = 60;

    /// <summary>How much longer a frame waits for a save than for its text.</summary>
    public static double Measure()
    {
        Loop.Start();
        TableLoaderForClient.LoadTables().Wait();
        SamplePlayer.Begin(Creatures, Stones);
        var (saving, writing) = (new double[Rounds], new double[Rounds]);
        for (var i = 0; i < Rounds; i++)
        {
            writing[i] = Milliseconds(static () => DataManager.UserData.ToJson());
            saving[i] = Milliseconds(User.Save);
            WriteBehind.Finish();
        }
        return Median(saving) / Median(writing);
    }

    static double Milliseconds(Action work)
    {
        var clock = Stopwatch.StartNew();
        work();
        return clock.Elapsed.TotalMilliseconds;
    }

    /// <summary>Of the second half: the first warms up.</summary>
    static double Median(double[] times) => times[(Rounds / 2)..].Order().ElementAt(Rounds / 4);
}
