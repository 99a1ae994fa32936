using qo.Service.LocalSave;

namespace qo.Service.Auth;

/// <summary>Gets what proves to the server who the player is.</summary>
public static class KolAuthToken
{
    const string GuestSuffix = ".guestlogin";

    /// <summary>
    /// Signs the player in at Google, Apple or Facebook and answers the token that they gave, null when the player
    /// didn't. The game supplies it; without it only guests can play.
    /// </summary>
    public static Func<ServiceProviderEnum, Task<AccountLoginData>> SignIn { get; set; }

    public static Task<AccountLoginData> GetProviderToken(ServiceProviderEnum provider) => GetTokenAsync(provider);

    /// <summary>Answers null on failure.</summary>
    public static async Task<AccountLoginData> GetTokenAsync(ServiceProviderEnum platform)
    {
        try
        {
            return await (platform switch
            {
                ServiceProviderEnum.Guest => GetGuestTokenAsync(),
                ServiceProviderEnum.Google => GetGoolgeTokenAsync(),
                ServiceProviderEnum.Apple => GetAppleTokenAsync(),
                ServiceProviderEnum.Facebook => GetFacebookTokenAsync(),
                _ => throw new ArgumentOutOfRangeException(nameof(platform), platform, "Unknown provider."),
            });
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.EX(error);
            return null;
        }
    }

    /// <summary>Guests are known by their device. Its id is as good as a password: show and log it nowhere.</summary>
    public static async Task<AccountLoginData> GetGuestTokenAsync()
    {
        var device = KolClient.Instance.GetGameProvisioningService().Environments.DeviceId;
        await Tasks.NextFrame();
        return new AccountLoginData { ServiceProvider = ServiceProviderEnum.Guest, ProviderAccessToken = device + GuestSuffix };
    }

    public static Task<AccountLoginData> GetGoolgeTokenAsync() => AskGame(ServiceProviderEnum.Google);
    public static Task<AccountLoginData> GetAppleTokenAsync() => AskGame(ServiceProviderEnum.Apple);
    public static Task<AccountLoginData> GetFacebookTokenAsync() => AskGame(ServiceProviderEnum.Facebook);

    public static async Task<AccountLoginData> CheckAvailableAccessToken(AccountLoginData data)
    {
        if (string.IsNullOrWhiteSpace(data.ProviderAccessToken)) return null;
        await Tasks.NextFrame();
        return data;
    }

    /// <summary>Nothing needs it yet: providers are asked anew.</summary>
    public static void RefreshToken(AccountLoginData data) { }

    static async Task<AccountLoginData> AskGame(ServiceProviderEnum provider)
    {
        await Tasks.NextFrame();
        if (SignIn is null || await SignIn(provider) is not { } data) return null;
        data.ServiceProvider = provider;
        return data;
    }
}
