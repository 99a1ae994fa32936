using System.Diagnostics;
using KOL.Vantor.Table;

namespace Benchmarks;

/// <summary>Mixed teams of the game's own creatures that fight each other without a window.</summary>
static class Battles
{
    const int Fights = 50;

    static readonly string[] left = ["Creature_10002", "Creature_10006", "Creature_10010", "Creature_10019", "Creature_10011"];
    static readonly string[] right = ["Creature_10023", "Creature_10024", "Creature_10025", "Creature_10026", "Creature_10034"];

    /// <summary>Seconds of game time in one second.</summary>
    public static double Speed()
    {
        Open();
        for (var seed = 0; seed < Fights; seed++) Fight(seed);
        var (fought, since) = (0f, Stopwatch.GetTimestamp());
        for (var seed = 0; seed < Fights; seed++) fought += Fight(seed);
        return fought / Stopwatch.GetElapsedTime(since).TotalSeconds;
    }

    /// <summary>The average of a frame, casts and all.</summary>
    public static double Bytes()
    {
        Open();
        // The first fights fill the pools.
        for (var seed = 0; seed < 4; seed++) Fight(seed);
        var (frames, bytes) = (0, 0L);
        for (var seed = 0; seed < 4; seed++)
        {
            var bout = Begin(5, seed);
            var (first, before) = (Time.Frame, GC.GetAllocatedBytesForCurrentThread());
            while (!bout.IsOver) Loop.RunFrame();
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            frames += Time.Frame - first;
            bout.End();
        }
        return bytes / (double)frames;
    }

    /// <summary>How much dearer a frame is with 40 units than with 10.</summary>
    public static double Growth()
    {
        Open();
        var (few, many) = (TimeSpan.Zero, TimeSpan.Zero);
        for (var seed = 0; seed < Fights * 2; seed++)
        {
            // The first half warms up.
            if (seed == Fights) few = many = TimeSpan.Zero;
            few += TimeOfFrames(5, seed);
            many += TimeOfFrames(20, seed);
        }
        return many / few;
    }

    static void Open()
    {
        Loop.Start();
        if (TableBase.State == TableState.NotInitialized) LoadTables();
        UtilRandom.Initialize();
        BareMap.Open();
    }

    static void LoadTables()
    {
        var loader = new TableLoaderForClient();
        Task.Run(loader.InitAsync).Wait();
        TableBase.SetTableSpecialLoader(loader);
        KOL.Vantor.Table.Table.Load(isServer: false);
    }

    static float Fight(int seed)
    {
        var bout = Begin(5, seed);
        while (!bout.IsOver) Loop.RunFrame();
        var seconds = bout.Seconds;
        bout.End();
        return seconds;
    }

    /// <summary>The first seconds, in which nearly all still stand.</summary>
    static TimeSpan TimeOfFrames(int teamSize, int seed)
    {
        const int frames = 400;
        var bout = Begin(teamSize, seed);
        var since = Stopwatch.GetTimestamp();
        for (var i = 0; i < frames; i++) Loop.RunFrame();
        var spent = Stopwatch.GetElapsedTime(since);
        bout.End();
        return spent;
    }

    static Bout Begin(int teamSize, int seed)
    {
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        var bout = new Bout();
        bout.Begin(Team(left, teamSize), Team(right, teamSize));
        return bout;
    }

    static List<UnitInfo> Team(string[] creatures, int size) => [.. Enumerable.Range(0, size).Select(i => new UnitInfo
    {
        guid = Guid.NewGuid().ToString(), key = creatures[i % creatures.Length], level = 10, rank = 1, skillLevels = [1, 1, 1, 1, 1],
    })];
}
