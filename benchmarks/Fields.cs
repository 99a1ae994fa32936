using Gallery;

namespace Benchmarks;

/// <summary>The village green without a window: the tamer, the pet and all wild creatures are on their way.</summary>
static class Fields
{
    const int Frames = 1200, FramesOneWay = 60, Visited = 10;

    static readonly Key[] ways = [Key.W, Key.D, Key.S, Key.A];

    /// <summary>The time of a frame in relation to one of a fight.</summary>
    public static double Measure()
    {
        var fight = Battles.FrameTime();
        Open();
        Walk();
        var since = Environment.CpuUsage.TotalTime;
        Walk();
        return (Environment.CpuUsage.TotalTime - since) / Frames / fight;
    }

    public static double Bytes()
    {
        Open();
        Walk();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Walk();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    /// <summary>Left fields are to leave little behind.</summary>
    public static double Megabytes()
    {
        Open();
        var picture = new DrawList();
        for (var field = 1; field < Visited; field++)
        {
            // To the next one.
            Input.PressKey(Key.Enter);
            Loop.Run(1);
            Input.ReleaseKey(Key.Enter);
            Loop.Draw(picture);
        }
        return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
    }

    static void Open()
    {
        Loop.Start();
        GalleryShow.Start("field");
        // How long those take is a figure of its own.
        DataManager.IsLockSaveData = true;
        Loop.Run(1);
    }

    static void Walk()
    {
        for (var frame = 0; frame < Frames; frame++)
        {
            if (frame % FramesOneWay == 0) Turn(frame / FramesOneWay);
            Loop.RunFrame();
        }
    }

    static void Turn(int times)
    {
        Input.ReleaseKey(ways[(times + 3) % 4]);
        Input.PressKey(ways[times % 4]);
        foreach (var actor in FieldActorManager.Instance.Actors)
            if (actor is CreatureFieldActor creature) creature.FSM.Transition<CreatureActorPatrolState>();
    }
}
