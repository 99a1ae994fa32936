/*
 * Records for changing an existing account: linking another provider, renaming, leaving and taking
 * the leaving back. Their order numbers begin at 2 because the base records use 1 for BaseData and
 * Event.
 */
using System.Runtime.Serialization;

namespace KOL.Auth;

public class LinkRequest : KolRequest<LinkResponse>
{
    [DataMember(Order = 2)] public ServiceProviderEnum ServiceProvider { get; set; }
    [DataMember(Order = 3)] public string ProviderAccessToken { get; set; }
}

public class LinkResponse : KolResponse
{
    [DataMember(Order = 2)] public List<ServiceProviderEnum> LinkedServiceProviders { get; set; }
}

public class ChangeNicknameRequest : KolRequest<KolBaseResponse>
{
    [DataMember(Order = 2)] public string Nickname { get; set; }
}

/// <summary>The player leaves the game.</summary>
public class DisjoinAccountRequest : KolRequest<KolBaseResponse>
{
    [DataMember(Order = 2)] public ServiceProviderEnum Provider { get; set; }
    [DataMember(Order = 3)] public string ProviderAccessToken { get; set; }
    [DataMember(Order = 4)] public string AccountId { get; set; }
}

/// <summary>
/// Unlike the request it reverses, it has no account id; the access token names the account.
/// </summary>
public class UndoDisjoinAccountRequest : KolRequest<KolBaseResponse>;
