using KOL.Vantor.Table;
using qo;
using Vantor;

public partial class App
{
    /// <summary>Holds up the start while developers choose; null for players.</summary>
    public static Func<App, Task> BeforeLoading { get; set; }

    /// <summary>Begins the game in an empty world.</summary>
    public static void Begin()
    {
        LayerNames.Set();
        if (DataFolder.IsTaken)
        {
            SceneObject.Create("Already open", new AlreadyOpen());
            return;
        }
        // From here on errors stand in the log files of the session.
        SceneObject.Create("Managers", new KManagerRoot { isGlobal = true }, new SynchronizeManager());
        EventManager.InitializeStatics();
        GameScenes.Register();
        // The window is a clear sky until the title comes.
        SceneObject.Create("Camera", new Camera { Background = Meadow.Sky });
        SceneObject.Create("App", new App(), new TimeManager());
    }

    protected override void WhenCreated()
    {
        SceneObject.KeepAcrossScenes();
        // Not in StartUp: what an async method sets is gone when the method ends.
        PlainCulture.Use();
        StartFailure.ShownFor(StartUp()).Forget();
    }

    /// <summary>An error ends the start where it happens.</summary>
    async Task StartUp()
    {
        await ApplicationDefaultSettings();
        if (BeforeLoading is not null) await BeforeLoading(this);
        Loop.Hurries = true;
        await LoadCoreResources();
        await LoadCoreManagers();
        await ExternalToolHelperSettings();
        GameStateManager.Instance.SetNextStateImmediately<TitleSceneState>();
    }

    static async Task ApplicationDefaultSettings()
    {
        Loop.FrameRate = 60;
        UtilNumber.useShortNumber = true;
        TimeScale = 1;
        UtilRandom.Initialize();
        Ini.Initialize();

        await TableLoaderForClient.LoadTables();
        Macro.Initialize();
        Localize.Initialize();
    }

    static async Task LoadCoreResources()
    {
        UIResource.Initialize();
        await Tasks.NextFrame();
    }

    async Task LoadCoreManagers()
    {
        Load<ResourceManager>();
        Load<ObjectManager>();
        await Tasks.NextFrame();
    }

    static async Task ExternalToolHelperSettings()
    {
        LogEventSystem.Instance.Initialize(new LogEventSystemConfiguration { @true = "YES", @false = "NO" });
        await Tasks.NextFrame();
    }

    /// <summary>For developers: their menu and, if they want it, the log inside the game.</summary>
    public async Task ApplicationDeveloperBootSettings()
    {
        Load("DeveloperConsole");
        var menu = Load("DeveloperBootMenu");
        await Tasks.Until(() => menu == null || !menu.ActiveInHierarchy);
        if (ReporterEnabled) Load("Reporter");
    }

    /// <summary>A copy of the template that is named like the class; it lives as long as the application. Null without such a template.</summary>
    public T Load<T>() where T : Component => Load(typeof(T).Name)?.Get<T>();

    SceneObject Load(string name)
    {
        var copy = Templates.Find(name)?.Copy(Transform);
        if (copy is not null) copy.Name = "App." + name;
        return copy;
    }
}
