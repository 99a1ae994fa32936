namespace Engine;

/// <summary>The one frame loop. The program makes a step for each picture; tests make them by hand, without a window.</summary>
public static class Loop
{
    static MainThread mainThread = null!;

    /// <summary>Pictures a second that the program aims at, whatever the display does. 0 lifts the limit.</summary>
    public static int FrameRate { get; set; } = 60;

    /// <summary>Steps follow each other at once, and only some have a picture. For work that takes many steps while nobody can do anything.</summary>
    public static bool Hurries { get; set; }

    public static bool IsPaused { get; private set; }
    public static bool IsQuitting { get; private set; }

    static Loop() => Start();

    /// <summary>An empty world with all clocks at 0. What lived before ends.</summary>
    public static void Start()
    {
        World.Clear();
        Scenes.Reset();
        Routines.Clear();
        Tasks.Reset();
        Time.Reset();
        Input.Reset();
        DebugGui.Reset();
        CanvasInput.Reset();
        Tweens.Reset();
        Paths.Reset();
        Skeletons.Reset();
        Physics.Reset();
        CanvasLayout.Reset();
        Sounds.Reset();
        IsPaused = IsQuitting = Hurries = false;
        FrameRate = 60;
        mainThread = new MainThread();
        SynchronizationContext.SetSynchronizationContext(mainThread);
    }

    /// <summary>One frame that took so many seconds of real time.</summary>
    public static void Step(float seconds = 1 / 60f)
    {
        Time.Advance(seconds);
        Input.Step();
        DebugGui.Listen();
        CanvasInput.Step();

        World.Update();

        Routines.Step(endOfFrame: false);
        mainThread.Run();
        Scenes.Step();
        Tasks.Step(endOfFrame: false);

        Tweens.Step();
        Paths.Step();
        Animations.Step();
        Skeletons.Step();

        Time.MarkPhysics();
        Physics.Step();

        World.AfterUpdate();
        DebugGui.Step();
        World.Bury();
        CanvasLayout.Step();
        Sounds.Step();
    }

    /// <summary>The picture of the frame, through the main camera.</summary>
    public static void Draw(DrawList to) => Picture.Draw(to, Camera.Main);

    /// <summary>What comes after drawing.</summary>
    public static void EndFrame()
    {
        Routines.Step(endOfFrame: true);
        Tasks.Step(endOfFrame: true);
        if (IsQuitting) Finish();
    }

    /// <summary>Steps with their ends, as many as fit into the time. For tests and runs without a window.</summary>
    public static void Run(float seconds, float step = 1 / 60f)
    {
        for (var left = (int)MathF.Round(seconds / step); left > 0; left--) RunFrame(step);
    }

    public static void RunFrame(float step = 1 / 60f)
    {
        Step(step);
        EndFrame();
    }

    /// <summary>While paused no frames are made; all are told before the first one after it.</summary>
    public static void Pause(bool paused)
    {
        if (IsPaused == paused) return;
        IsPaused = paused;
        Sounds.Pause(paused);
        if (paused) World.Tell(static c => c.WhenPaused(true));
        else World.Tell(static c => c.WhenPaused(false));
    }

    /// <summary>Ends the program when the running frame is finished.</summary>
    public static void Quit() => IsQuitting = true;

    static void Finish()
    {
        World.Tell(static c => c.WhenQuit());
        Tasks.Quit();
        Routines.Clear();
        mainThread.Close();
    }
}
