/// <summary>One start of the program, from its arguments to its exit code.</summary>
static class Launch
{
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
            Console.Error.WriteLine($"{error.Message}\n\n{Options.Usage}");
            return 2;
        }
        if (options.Help)
        {
            Console.WriteLine(Options.Usage);
            return 0;
        }

        if (options.Data is not null) DataFolder.Use(options.Data);
        else if (!options.Records) DataFolder.Use(DataFolder.UsualFor(options.InGallery ? "vantor-gallery" : "vantor"));
        EventLog.Enabled = options.Events && !options.InGallery;
        qo.LogManager.Enabled = !options.InGallery;
        Localize.ForThisRun = options.Language;
        if (options.Language is not null) Localize.Initialize();

        HeadStart.Begin();
        using var window = Open(options);
        var session = new Session(window, options);
        return options.Records ? session.Record() : session.Play();
    }

    static Window Open(Options options)
    {
        var (width, height) = options.Size ?? (1280, 720);
        var window = new Window(width, height);
        if (options.Size is null && options.Shot is null) window.FitDisplay();
        return window;
    }
}
