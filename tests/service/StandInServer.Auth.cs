using System.Text;
using KOL.Auth;
using KOL.Base;
using Newtonsoft.Json;

namespace Tests;

public sealed partial class StandInServer
{
    public AccountStatus Status { get; set; }

    /// <summary>When tokens begin to count.</summary>
    public DateTime TokensCountFrom { get; set; } = FirstDay;

    void AnswerAuth()
    {
        // Any status but Valid comes without a token.
        Answer("/auth/api/login/", call => new LoginResponse
        {
            Status = Status,
            AccessToken = Status == AccountStatus.Valid ? Token((string)call.Json["ProviderAccessToken"]) : null,
            LinkedServiceProviders = [ServiceProviderEnum.Guest],
            SelectedProfile = new SelectedProfile { ChannelId = "one", ProfileId = "p1", Nickname = "Mira" },
            JoinedAt = FirstDay,
        });
        Answer("/auth/api/link/", call => new LinkResponse { LinkedServiceProviders = [ServiceProviderEnum.Guest, (ServiceProviderEnum)(int)call.Json["ServiceProvider"]] });
        Answer("/auth/api/selectprofile/", call => new SelectProfileResponse { ChannelId = "two", ProfileId = (string)call.Json["ProfileId"], Nickname = "Bo" });
    }

    /// <summary>
    /// The id is made from the provider's token, so "Mira" and "Bo" become two accounts.
    /// </summary>
    string Token(string player) => "e30." + Base64Url(JsonConvert.SerializeObject(new { id = "account of " + player, rol = "player", nbf = TokensCountFrom.ToUnixTimestamp() })) + ".signature";

    /// <summary>
    /// Base64 for URLs: no padding, and - and _ in place of + and /.
    /// </summary>
    static string Base64Url(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text)).TrimEnd('=').Replace('+', '-').Replace('/', '_');
}
