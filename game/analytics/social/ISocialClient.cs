/// <summary>The app of a social network, as far as the game uses it.</summary>
public interface ISocialClient
{
    bool IsInitialized { get; }
    /// <summary>Null when nobody is logged in.</summary>
    SocialAccess Access { get; }

    void Initialize(Action onInitialized);
    void ActivateApp();
    void LogEvent(string eventName, float value);
    void LogOut();
    void LogIn(Action<SocialLoginResult> onLoggedIn);
}

public sealed record SocialAccess(string Token, string UserId);

/// <param name="Error">Empty when nothing went wrong.</param>
public sealed record SocialLoginResult(string Error);

/// <summary>Stands where there is no social network: ready at once, and nobody can log in.</summary>
public sealed class NoSocialClient : ISocialClient
{
    public bool IsInitialized { get; private set; }
    public SocialAccess Access => null;

    public void Initialize(Action onInitialized)
    {
        IsInitialized = true;
        onInitialized();
    }

    public void ActivateApp() { }
    public void LogEvent(string eventName, float value) { }
    public void LogOut() { }
    public void LogIn(Action<SocialLoginResult> onLoggedIn) => onLoggedIn(new SocialLoginResult("There is no social network here."));
}
