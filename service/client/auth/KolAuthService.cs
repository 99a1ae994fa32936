/*
 * Sends the account requests and writes what they bring into the KolAccount that the services
 * share. Most calls go through InvokeApiWithProgressAsync, whose handler runs only when an answer
 * of the expected type came, so a failed call leaves the account as it was. The methods with a
 * bool turn a null answer into false. Login, Link and DisjoinAccount first get a proof from the
 * provider through GetAccountLoginData. The saved login is written after a successful login and
 * deleted on logout.
 */
using KOL.Auth;
using KOL.GameProvisioning;
using Newtonsoft.Json;
using qo.Service.LocalSave;

namespace qo.Service.Auth;

/// <summary>Signs the player in and out and manages the account.</summary>
public partial class KolAuthService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    public override string GetServiceName() => "Auth";

    /// <summary>The providers that the title accepts.</summary>
    public List<ServiceProviderEnum> SupportingSocialChannels => KolGameProvisioning.Data.AccountConfig.AllowedServiceProviders;

    /// <summary>What the last login used; null when there is none to repeat.</summary>
    public AccountLoginData LastAccountLoginData => GetLastAccountLoginData();

    /// <summary>
    /// Judges the saved data by its access token alone: a blank one counts as no login, whatever
    /// the other fields hold.
    /// </summary>
    public AccountLoginData GetLastAccountLoginData()
    {
        var data = AccountLoginData.Load();
        return string.IsNullOrWhiteSpace(data.ProviderAccessToken) ? null : data;
    }

    public void SaveLoginData(AccountLoginData loginData) => loginData.Save();

    public void DeleteLoginData() => AccountLoginData.Delete();

    /// <summary>
    /// GetTokenAsync logs a failure and answers null, which becomes an exception here. So Link and
    /// DisjoinAccount throw when the provider gives nothing, and answer false only when the server
    /// call fails.
    /// </summary>
    public async Task<AccountLoginData> GetAccountLoginData(ServiceProviderEnum service)
    {
        var data = await KolAuthToken.GetTokenAsync(service) ?? throw new InvalidOperationException($"{service} gave no login.");
        // Version is left out of the JSON, so it is set anew on the data of each sign-in.
        data.Version = KolClient.Instance.GetGameProvisioningService().Environments.GameClientVer;
        return data;
    }

    /// <summary>
    /// When the call fails, ForgetAccount doesn't run: the player stays signed in and the saved
    /// login remains.
    /// </summary>
    public async Task<bool> Logout() => await InvokeApiWithProgressAsync<KolBaseResponse>(new LogoutRequest(), "Logout", _ => ForgetAccount()) is not null;

    void ForgetAccount()
    {
        Account.ServiceProviders = null;
        Account.IsAuthorized = false;
        Account.AccessToken = null;
        Account.SelectedProfile = null;
        Account.AccountId = null;
        Account.role = null;
        DeleteLoginData();
        // Logged last on purpose: the whole account is written out, and before the lines above it
        // would still hold the access token.
        Log.L("[API(Auth)]로그아웃이 정상적으로 처리되었습니다.\n" + JsonConvert.SerializeObject(Account, Formatting.Indented));
    }

    /// <summary>Adds another way to sign in to the same account.</summary>
    public async Task<bool> Link(ServiceProviderEnum provider)
    {
        var data = await GetAccountLoginData(provider);
        var request = new LinkRequest { ServiceProvider = provider, ProviderAccessToken = data.ProviderAccessToken };
        return await InvokeApiWithProgressAsync<LinkResponse>(request, "Link", response =>
        {
            // Takes the server's full list instead of adding the provider to the old one.
            Account.ServiceProviders = response.LinkedServiceProviders;
            Log.L("[API(Auth)]성공");
        }) is not null;
    }

    /// <summary>
    /// The provider has to prove the player again, even though the request also names the signed-in
    /// account. No handler is given, so Account isn't changed.
    /// </summary>
    public async Task<bool> DisjoinAccount(ServiceProviderEnum provider)
    {
        var data = await GetAccountLoginData(provider);
        var request = new DisjoinAccountRequest { Provider = provider, ProviderAccessToken = data.ProviderAccessToken, AccountId = Account.AccountId };
        return await InvokeApiWithProgressAsync<KolBaseResponse>(request, "DisjoinAccount") is not null;
    }

    public async Task<bool> UndoDisjoinAccount() => await InvokeApiWithProgressAsync<KolBaseResponse>(new UndoDisjoinAccountRequest(), "UndoDisjoinAccount") is not null;

    public async Task<bool> ChangeNickname(string nickName) =>
        await InvokeApiWithProgressAsync<KolBaseResponse>(new ChangeNicknameRequest { Nickname = nickName }, "ChangeNickname") is not null;

    public Task<SelectProfileResponse> SelectProfile(string profileId) =>
        InvokeApiWithProgressAsync<SelectProfileResponse>(new SelectProfileRequest { ProfileId = profileId }, "SelectProfile", response =>
        {
            TakeProfile(response.ProfileId, response.ProfileType, response.Nickname, response.CreatedAt);
            // Has to follow TakeProfile, which makes SelectedProfile if there was none.
            Account.SelectedProfile.ChannelId = response.ChannelId;
        });

    public Task<CreateProfileResponse> CreateProfile(string channelId, string profileType) =>
        InvokeApiWithProgressAsync<CreateProfileResponse>(new CreateProfileRequest { ChannelId = channelId, ProfileType = profileType }, "CreateProfile",
            response => TakeProfile(response.ProfileId, response.ProfileType, response.Nickname, response.CreatedAt));

    public Task<GetProfileListResponse> GetProfileList() => InvokeApiWithProgressAsync<GetProfileListResponse>(new GetProfileListRequest(), "GetProfileList");

    /// <summary>
    /// Fills the profile that is there instead of replacing it, so whoever holds a reference to it
    /// sees the new values. ChannelId isn't touched.
    /// </summary>
    void TakeProfile(string id, string type, string nickname, DateTime createdAt)
    {
        var profile = Account.SelectedProfile ??= new SelectedProfile();
        (profile.ProfileId, profile.ProfileType, profile.Nickname, profile.CreatedAt) = (id, type, nickname, createdAt);
    }
}
