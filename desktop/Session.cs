using Gallery;

/// <summary>One run of the program: frames for a player, or a fixed number of them for pictures. Answers the exit code.</summary>
sealed class Session(Window window, Options options)
{
    const int UsualFrames = 90;

    readonly Painter painter = new();
    readonly DrawList picture = new();
    int failures;

    /// <summary>Until the player closes the window.</summary>
    public int Play()
    {
        if (!Open(options.Page)) return 2;
        Time.FollowsMachine = true;
        window.CloseOnSignals();
        HostSystem.Current.Ending += EndAtOnce;
        // That takes a while, and nothing is heard before the game has loaded.
        var opening = Task.Run(SoundDevice.Open);
        SoundDevice? sounds = null;
        var pace = new FramePace(window);
        while (!Loop.IsQuitting)
        {
            var seconds = pace.WaitForNext();
            if (window.IsClosing) Loop.Quit();
            if (pace.IsPictureDue || Loop.IsQuitting) MakeFrame(seconds, Loop.IsQuitting ? options.Shot : null);
            else Loop.RunFrame(seconds);
            if (sounds is null && (opening.IsCompleted || !Loop.Hurries)) Sounds.Device = sounds = opening.Result;
            sounds?.Update();
        }
        opening.Result?.Dispose();
        return 0;
    }

    /// <summary>There may be no further frame.</summary>
    static void EndAtOnce()
    {
        Loop.Quit();
        Loop.EndFrame();
        Environment.Exit(0);
    }

    /// <summary>Frames of one length and with the same random numbers each time, so that pictures can be compared.</summary>
    /// <remarks>Fails when an error was logged, a picture shows nothing or somebody ends it early.</remarks>
    public int Record()
    {
        window.CloseOnSignals();
        EngineLog.Written += (kind, _, _) => failures += kind is LogKind.Error or LogKind.Exception ? 1 : 0;
        if (options.Page != Options.AllPages)
        {
            if (!RecordPage(options.Page, options.Shot)) return 2;
            return failures > 0 || window.IsClosing ? 1 : 0;
        }
        if (options.Shot is not null) Directory.CreateDirectory(options.Shot);
        foreach (var page in GalleryShow.Pages)
        {
            var before = failures;
            RecordPage(page.Name, options.Shot is null ? null : Path.Combine(options.Shot, page.Name + ".png"));
            if (window.IsClosing) break;
            Console.WriteLine($"{page.Name}: {(failures == before ? "fine" : "failed")}");
        }
        return failures > 0 || window.IsClosing ? 1 : 0;
    }

    bool RecordPage(string? page, string? shot)
    {
        RandomSource.Global.Seed(1);
        RandomSource.Looks.Seed(1);
        if (!Open(page)) return false;
        var player = options.Press is null ? null : new PretendPlayer(options.Press);
        var frames = options.Frames ?? (player is null ? UsualFrames : int.MaxValue);
        // While the game loads there is nothing to see, and a slow machine takes many frames for it. After an error there may never be anything.
        while (World.Find<Graphic>() is null && failures == 0 && !window.IsClosing)
        {
            window.PassEvents();
            MakeFrame(1 / 60f, null);
        }
        for (var (frame, isLast) = (1, false); !isLast; frame++)
        {
            window.PassEvents();
            player?.Step();
            isLast = frame == frames || player is { IsDone: true } || window.IsClosing;
            if (isLast) Loop.Quit();
            MakeFrame(1 / 60f, isLast ? shot : frame % options.Every == 0 ? Numbered(shot, frame) : null);
        }
        return true;
    }

    static string? Numbered(string? shot, int frame) => shot is null ? null : Path.ChangeExtension(shot, $"{frame:0000}.png");

    /// <summary>The game, unless something of the gallery was asked for.</summary>
    bool Open(string? page)
    {
        try
        {
            Loop.Start();
            if (options.InGallery)
            {
                GalleryShow.Start(page);
                return true;
            }
            HeadStart.GoOn().Forget();
            App.Begin();
            return true;
        }
        catch (ArgumentException error)
        {
            HostSystem.Current.Complain(error.Message);
            return false;
        }
    }

    void MakeFrame(float seconds, string? shot)
    {
        Loop.Step(seconds);
        Loop.Draw(picture);
        painter.Paint(picture);
        if (shot is not null) Shot.Save(shot);
        window.Show();
        Loop.EndFrame();
    }
}
