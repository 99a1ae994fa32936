/*
 * Passes the game's calls on to the ISocialClient in Client and remembers the last login.
 * Initialize prepares the client, or reports the app as active if it is ready already; this
 * happens again whenever the game returns from a pause. Login keeps the caller's callback until
 * OnFacebookLoggedIn answers it.
 */
namespace Vantor;

/// <summary>Tells a social network that the game is played, and lets players log in there.</summary>
public class FacebookManager : MonoSingletonWithCreateDontDestory<FacebookManager>
{
    string userID;
    string token;
    Action<bool> callbackLogin;

    /// <summary>Set before the start of the game.</summary>
    public static ISocialClient Client { get; set; } = new NoSocialClient();

    public Task InitializeAsync()
    {
        Initialize();
        return Tasks.Until(IsInitialized);
    }

    public void Initialize()
    {
        if (IsInitialized()) OnInitialized();
        else Client.Initialize(OnInitialized);
    }

    public void OnInitialized()
    {
        if (IsInitialized()) Client.ActivateApp();
    }

    public bool IsInitialized() => Client.IsInitialized;

    public void SendEvent(string eventName) => Client.LogEvent(eventName, 0);

    public void Login(Action<bool> callback)
    {
        // Before the client is ready nothing happens, and the callback isn't called.
        if (!IsInitialized()) return;
        if (IsLogin()) Client.LogOut();
        // Stored before LogIn, because a client may answer within that call, as NoSocialClient
        // does.
        callbackLogin = callback;
        Client.LogIn(OnFacebookLoggedIn);
    }

    public void OnFacebookLoggedIn(SocialLoginResult result)
    {
        // A login counts only without an error and with an Access; otherwise the remembered user
        // and token are cleared too.
        var access = string.IsNullOrEmpty(result.Error) ? Client.Access : null;
        (userID, token) = (access?.UserId, access?.Token);
        callbackLogin?.Invoke(access is not null);
    }

    public bool IsLogin() => Client.Access is not null;

    public string GetToken() => Client.Access?.Token ?? token;

    public string UserId() => Client.Access?.UserId ?? userID;

    protected override void WhenPaused(bool paused)
    {
        if (!paused) Initialize();
    }
}
