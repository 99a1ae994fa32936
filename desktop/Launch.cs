/// <summary>One start of the program, from its arguments to its exit code.</summary>
static class Launch
{
    /// <summary>
    /// Answers 2 when the arguments or the folder are refused, 0 after the help, otherwise what the
    /// session answers.
    /// </summary>
    public static int Run(string[] args)
    {
        HostSystem.Current.FindConsole();
        PlainCulture.Use();
        Options options;
        try
        {
            options = Options.Parse(args);
        }
        catch (FormatException error)
        {
            return Refuse($"{error.Message}\n\n{Options.Usage}");
        }
        if (options.Help)
        {
            Console.WriteLine(Options.Usage);
            return 0;
        }

        try
        {
            // A recording without --data chooses no folder here. The gallery has a folder of its
            // own, apart from the game's saves.
            if (options.Data is not null) DataFolder.Use(options.Data);
            else if (!options.Records) DataFolder.Use(DataFolder.UsualFor(options.InGallery ? "vantor-gallery" : "vantor"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return Refuse($"The folder for saves can't be used.\n저장 폴더를 사용할 수 없습니다.\n\n{error.Message}");
        }
        EventLog.Enabled = options.Events && !options.InGallery;
        qo.LogManager.Enabled = !options.InGallery;
        Localize.ForThisRun = options.Language;
        if (options.Language is not null) Localize.Initialize();

        HeadStart.Begin();
        // The window comes before the session, whose Painter loads shaders at once and needs the
        // graphics context. It is disposed only when Run returns, after WriteBehind has finished.
        using var window = Open(options);
        var session = new Session(window, options);
        var code = options.Records ? session.Record() : session.Play();
        // As long as something is written nobody can play again, so the window stays.
        WriteBehind.Finish();
        return code;
    }

    static int Refuse(string reason)
    {
        HostSystem.Current.Complain(reason);
        return 2;
    }

    static Window Open(Options options)
    {
        var (width, height) = options.Size ?? (1280, 720);
        var window = new Window(width, height);
        // With --shot the window keeps 1280x720 unless --size is given, so the size of a picture
        // doesn't depend on the display.
        if (options.Size is null && options.Shot is null) window.FitDisplay();
        return window;
    }
}
