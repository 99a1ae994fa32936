/*
 * Records and enums for signing in, signing out and checking a login. LoginRequest names the
 * provider, its token and the device, and LoginResponse answers with the access token and the
 * state of the account. Members are matched by their order numbers or names, so existing ones must
 * keep both.
 */
using System.Runtime.Serialization;

namespace KOL.Base
{
    /// <summary>Who vouches for the player.</summary>
    public enum ServiceProviderEnum
    {
        /// <summary>
        /// Being 0, this is also what a request gets when it never sets its provider.
        /// </summary>
        Guest = 0,
        Google = 1,
        Apple = 2,
        Facebook = 3,
    }
}

namespace KOL.Auth
{
    public enum LoginType
    {
        /// <summary>
        /// The default of a LoginRequest whose Type is left unset.
        /// </summary>
        Auto = 0,
        SignIn = 1,
        SignUp = 2,
    }

    public enum AccountStatus
    {
        /// <summary>
        /// As the zero value it is also what a LoginResponse starts with, so code that fills one
        /// must set every other status explicitly.
        /// </summary>
        Valid = 0,
        Banned = 1,
        DisJoined = 2,
        Verifying = 3,
    }

    public class LoginRequest : KolRequest<LoginResponse>
    {
        [DataMember(Order = 2)] public ServiceProviderEnum ServiceProvider { get; set; }
        [DataMember(Order = 3)] public string ProviderAccessToken { get; set; }
        [DataMember(Order = 4)] public LoginType Type { get; set; }
        [DataMember(Order = 5)] public string DeviceId { get; set; }
        [DataMember(Order = 6)] public string DeviceOs { get; set; }
        [DataMember(Order = 7)] public string DeviceOsVer { get; set; }
        [DataMember(Order = 8)] public string MarketId { get; set; }
        [DataMember(Order = 9)] public string GameClientVer { get; set; }
        [DataMember(Order = 10)] public string GameProvisionVer { get; set; }
        [DataMember(Order = 11)] public string GameDataVer { get; set; }
        [DataMember(Order = 12)] public string LangCode { get; set; }
        [DataMember(Order = 13)] public string PushToken { get; set; }
    }

    public class LoginResponse : KolResponse
    {
        /// <summary>The signed token that every later call carries.</summary>
        [DataMember(Order = 2)] public string AccessToken { get; set; }
        [DataMember(Order = 3)] public List<ServiceProviderEnum> LinkedServiceProviders { get; set; }
        [DataMember(Order = 4)] public bool IsNewAccount { get; set; }
        [DataMember(Order = 5)] public SelectedProfile SelectedProfile { get; set; }
        [DataMember(Order = 6)] public DateTime JoinedAt { get; set; }
        /// <summary>
        /// Null can stand for an account that has not left, where JoinedAt has no such empty state
        /// and would read as the year 1.
        /// </summary>
        [DataMember(Order = 7)] public DateTime? DisJoinedAt { get; set; }
        [DataMember(Order = 8)] public AccountStatus Status { get; set; }
        /// <summary>Never travels: the token names the account.</summary>
        public string AccountId { get; set; }
    }

    public class LogoutRequest : KolRequest<KolBaseResponse>;

    public class CheckLoginRequest : KolRequest<CheckLoginResponse>;

    /// <summary>
    /// Brings a profile token, which is a separate member from the AccessToken of LoginResponse.
    /// </summary>
    public class CheckLoginResponse : KolResponse
    {
        [DataMember(Order = 2)] public string ProfileToken { get; set; }
    }
}
