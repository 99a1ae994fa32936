using KOL.Vantor.Table;

namespace Benchmarks;

/// <summary>Mixed teams of the game's own creatures that fight each other without a window.</summary>
static class Battles
{
    const int Fights = 50, OpeningFrames = 400;

    static readonly string[] left = ["Creature_10002", "Creature_10006", "Creature_10010", "Creature_10019", "Creature_10011"];
    static readonly string[] right = ["Creature_10023", "Creature_10024", "Creature_10025", "Creature_10026", "Creature_10034"];

    /// <summary>Seconds of game time in one second of one core.</summary>
    public static double Speed()
    {
        Open();
        for (var seed = 0; seed < Fights; seed++) Fight(seed);
        var (fought, since) = (0f, Work);
        for (var seed = 0; seed < Fights; seed++) fought += Fight(seed);
        return fought / (Work - since).TotalSeconds;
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
        for (var seed = 0; seed < Fights * 4; seed++)
        {
            // The first half warms up.
            if (seed == Fights * 2) few = many = TimeSpan.Zero;
            few += TimeOfFrames(5, seed);
            many += TimeOfFrames(20, seed);
        }
        return many / few;
    }

    /// <summary>Of five against five, as long as nearly all still stand.</summary>
    public static TimeSpan FrameTime()
    {
        Open();
        var spent = TimeSpan.Zero;
        for (var seed = 0; seed < Fights * 2; seed++)
        {
            // The first half warms up.
            if (seed == Fights) spent = TimeSpan.Zero;
            spent += TimeOfFrames(5, seed);
        }
        return spent / Fights / OpeningFrames;
    }

    /// <summary>What this program has kept processors busy: others that use the machine don't count.</summary>
    static TimeSpan Work => Environment.CpuUsage.TotalTime;

    static void Open()
    {
        Loop.Start();
        TableLoaderForClient.LoadTables().Wait();
        UtilRandom.Initialize();
        BareMap.Open();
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
        var bout = Begin(teamSize, seed);
        var since = Work;
        for (var i = 0; i < OpeningFrames; i++) Loop.RunFrame();
        var spent = Work - since;
        bout.End();
        return spent;
    }

    /// <summary>Whoever finds no place in the formation stands behind it.</summary>
    static Bout Begin(int teamSize, int seed)
    {
        UtilRandom.Seed = seed;
        RandomSource.Global.Seed((ulong)seed);
        var bout = Bout.Begin(LineUp(left), LineUp(right));
        for (var i = left.Length; i < teamSize; i++)
        {
            Add(left[i % left.Length], Team.Player1, i);
            Add(right[i % right.Length], Team.Player2, i);
        }
        return bout;
    }

    static void Add(string creature, Team team, int place)
    {
        var row = KOL.Vantor.Table.Table.Creature.GetData(creature);
        var side = team == Team.Player1 ? -1 : 1;
        GameMode.Create(row.GetBaseStat(0), InfoOf(creature), Player.Computer, team, new Vector3(side * (3 + place / 5), place % 5 - 2, 0));
    }

    static IEnumerable<UnitInfo> LineUp(string[] creatures) => creatures.Select(InfoOf);

    static UnitInfo InfoOf(string creature) => new() { guid = Guid.NewGuid().ToString(), key = creature, level = 10, rank = 1, skillLevels = [1, 1, 1, 1, 1] };
}
