using Vantor;

// The online part of the start. Whatever fails or doesn't answer is left out: the game goes on with what the device has.
public partial class TitleSceneState
{
    /// <summary>How long the start waits for somebody else, in seconds.</summary>
    const float Patience = 4;

    const int Tries = 3;
    const float PauseBetweenTries = 0.5f;

    internal static Func<Task<NetworkConnectionStatus>> AsksTheNetwork { get; set; } = NetworkConnectionValidator.VerifyAsync;

    /// <summary>Ends when the player knows that there is none. The game loads behind what says so.</summary>
    Task noNetwork = Task.CompletedTask;

    async Task CheckNetworkConnection(Task<NetworkConnectionStatus> asked)
    {
        Progress(LocalizeKey.Localize_CheckNetworkConnection, 0.1f);
        Progress(0.9f);
        if (await Answer(asked, NetworkConnectionStatus.NotReached) != NetworkConnectionStatus.Reached) noNetwork = SayThatThereIsNoNetwork();
        Progress(1);
        await Tasks.NextFrame();
    }

    /// <summary>Until the player closes it, or for a few seconds.</summary>
    static async Task SayThatThereIsNoNetwork()
    {
        var popup = UIPopupManager.Instance.OpenPopup<UINetworkCheckPopup>();
        await Task.WhenAny(popup.ToTask(), Tasks.UnscaledSeconds(Patience));
        UIPopupManager.Instance.ClosePopup<UINetworkCheckPopup>();
    }

    Task LoadExternalManager() => Task.WhenAll(InitializeFacebook(), InitializeFirebase());

    static Task InitializeFacebook() => Answer(FacebookManager.Instance.InitializeAsync());

    async Task InitializeFirebase()
    {
        var cloud = FirebaseManager.Instance;
        Progress(LocalizeKey.Localize_InitializeExternalManager, 0.1f);
        await Answer(cloud.InitializeAsync());
        Progress(0.2f);
        await Answer(cloud.SignInAnonymouslyAsync(), false);
        Progress(0.4f);
        await SetGameClock(cloud);
        Progress(0.8f);
        var admins = await Answer(cloud.GetAdmins(), []);
        Progress(1);
        var id = cloud.GetAuthUserId();
        cloud.SetUserId(id);
        App.IsAuthorizedUser = admins.Contains(id);
        LogEventSystem.Instance.AttachEventLogger(new FirebaseAnalyticsLogModule());
        await Tasks.NextFrame();
    }

    /// <summary>To the server's time or, when there is none, to that of the device. The save can't do without.</summary>
    internal static async Task SetGameClock(FirebaseManager cloud)
    {
        for (var left = cloud.IsInitialized ? Tries : 0; left > 0 && FixedDateTime.RawTimestamp == -1; left--)
        {
            var timestamp = await Answer(cloud.Timestamp(), -1);
            if (timestamp != -1) FixedDateTime.Timestamp = timestamp;
            else await Tasks.UnscaledSeconds(PauseBetweenTries);
        }
        if (FixedDateTime.RawTimestamp == -1) FixedDateTime.Timestamp = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
    }

    /// <summary>What the other side says, or the fallback when it fails or takes too long.</summary>
    internal static async Task<T> Answer<T>(Task<T> asked, T fallback)
    {
        await Answer(asked);
        return asked.IsCompletedSuccessfully ? asked.Result : fallback;
    }

    static async Task Answer(Task asked)
    {
        await Task.WhenAny(asked, Tasks.UnscaledSeconds(Patience));
        if (asked.IsFaulted) EngineLog.Exception(asked.Exception.InnerException, "the online part of the start, which goes on without it");
        else if (!asked.IsCompleted) EngineLog.Warning("The online part of the start takes too long and is left out.");
    }
}
