using KOL.Auth;

namespace qo;

/// <summary>Who is signed in. All services share one.</summary>
public class KolAccount
{
    public bool IsAuthorized;
    public string AccountId;
    public string AccessToken;
    /// <summary>The login made the account.</summary>
    public bool IsNewAccount;
    public string role;
    public SelectedProfile SelectedProfile;
    /// <summary>What the server handed out last. Commands draw their random numbers from it.</summary>
    public long seed;
    public List<ServiceProviderEnum> ServiceProviders;
    public DateTime JoinedAt;
}
