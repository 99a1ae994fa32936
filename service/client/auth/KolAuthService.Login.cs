using KOL.Auth;
using qo.Service.LocalSave;

namespace qo.Service.Auth;

public partial class KolAuthService
{
    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(5);

    public async Task<LoginResult> Login(ServiceProviderEnum provider) => await Login(await GetAccountLoginData(provider));

    public async Task<LoginResult> Login(AccountLoginData loginData)
    {
        ArgumentNullException.ThrowIfNull(loginData);
        var call = await Api.InvokeApiAsync(RequestFor(loginData));
        // The saved login is that of the next client.
        if (Api.HasEnded) return default;
        if (!call.Progress.IsSuccess)
        {
            // The server may only be out of reach: the saved login is still good, unless it ran out.
            Log.E("[API(Auth)]Login API call failed");
            if (call.Progress.Refusal?.ErrorCode == ErrorCode.INVALID_AUTH) DeleteLoginData();
            return default;
        }
        if (call.Response is not LoginResponse response)
        {
            Log.E("[API(Auth)]Login response is null or invalid type");
            DeleteLoginData();
            return default;
        }
        if (response.Status != AccountStatus.Valid)
        {
            DeleteLoginData();
            return default(LoginResult).Fail(response.Status);
        }
        if (ReadClaims(response.AccessToken) is not { } claims) return default;
        TakeAccount(response, claims);
        if (claims.ValidFrom is { } from) await WaitUntil(from);
        if (Api.HasEnded) return default;
        Log.L("[API(Auth)]로그인이 정상적으로 처리되었습니다.");
        SaveLoginData(loginData);
        return new LoginResult { LoginSuccess = true };
    }

    /// <summary>Tokens may begin to count a moment later. What is farther away comes from a device's clock that was set, so the server is asked for the time. Its own may be wrong too.</summary>
    async Task WaitUntil(DateTime from)
    {
        if (IsFar(from) && (await KolClient.Instance.GetGameRuleService().GetServerTime() == default || IsFar(from))) return;
        await Tasks.Until(() => TimeUtility.Now() >= from || Api.HasEnded);
    }

    static bool IsFar(DateTime from) => from - TimeUtility.Now() > LongestWait;

    static LoginRequest RequestFor(AccountLoginData loginData)
    {
        var environment = KolClient.Instance.GetGameProvisioningService().Environments;
        return new LoginRequest
        {
            ServiceProvider = loginData.ServiceProvider,
            ProviderAccessToken = loginData.ProviderAccessToken,
            Type = LoginType.Auto,
            DeviceId = environment.DeviceId,
            DeviceOs = environment.DeviceOs,
            DeviceOsVer = environment.DeviceOsVer,
            MarketId = environment.MarketId,
            GameClientVer = environment.GameClientVer,
            GameProvisionVer = environment.GameProvisionVer,
            GameDataVer = environment.GameDataVer,
            LangCode = environment.LangCode,
        };
    }

    record Claims(string Id, string Role, DateTime? ValidFrom);

    /// <summary>All of them, before the account changes. Null when the token is no good.</summary>
    static Claims ReadClaims(string token)
    {
        try
        {
            var claims = KolJWTParser.ReadPayload(token);
            return new Claims(claims["id"], claims.GetValueOrDefault("rol"), claims.TryGetValue("nbf", out var seconds) ? long.Parse(seconds).UnixTimeStampToDateTime() : null);
        }
        catch (Exception error)
        {
            Log.E("[API(Auth)]The access token can't be read: {0}", error.GetType().Name);
            return null;
        }
    }

    void TakeAccount(LoginResponse response, Claims claims)
    {
        Account.AccessToken = response.AccessToken;
        Account.IsAuthorized = true;
        Account.ServiceProviders = response.LinkedServiceProviders;
        Account.JoinedAt = response.JoinedAt;
        Account.SelectedProfile = response.SelectedProfile;
        Account.IsNewAccount = response.IsNewAccount;
        Account.AccountId = claims.Id;
        Account.role = claims.Role ?? Account.role;
    }
}
