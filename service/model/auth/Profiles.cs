/*
 * Records for creating, choosing and listing the profiles of an account. A list answer nests
 * profiles inside channels, while the answers to creating and selecting describe a single profile
 * flatly. The requests and responses number their members from 2, after the one in their base
 * record; the plain data classes have no such base and begin at 1.
 */
using System.Runtime.Serialization;

namespace KOL.Auth;

/// <summary>
/// Travels inside LoginResponse, not as an answer itself, so it needs its own DataContract.
/// </summary>
[DataContract]
public class SelectedProfile
{
    [DataMember(Order = 1)] public string ChannelId { get; set; }
    [DataMember(Order = 2)] public string ProfileId { get; set; }
    [DataMember(Order = 3)] public string ProfileType { get; set; }
    [DataMember(Order = 4)] public string Nickname { get; set; }
    [DataMember(Order = 5)] public DateTime CreatedAt { get; set; }
}

public class CreateProfileRequest : KolRequest<CreateProfileResponse>
{
    [DataMember(Order = 2)] public string ChannelId { get; set; }
    [DataMember(Order = 3)] public string ProfileType { get; set; }
}

/// <summary>
/// Leaves out the channel, so a caller that needs it must keep the ChannelId it sent.
/// </summary>
public class CreateProfileResponse : KolResponse
{
    [DataMember(Order = 2)] public string ProfileId { get; set; }
    [DataMember(Order = 3)] public string ProfileType { get; set; }
    [DataMember(Order = 4)] public string Nickname { get; set; }
    /// <summary>
    /// Nullable, so that a nickname without a change can be told from one with a date.
    /// </summary>
    [DataMember(Order = 5)] public DateTime? NicknameChangedAt { get; set; }
    [DataMember(Order = 6)] public DateTime CreatedAt { get; set; }
}

public class SelectProfileRequest : KolRequest<SelectProfileResponse>
{
    /// <summary>
    /// The id alone picks the profile; its channel comes back in the answer.
    /// </summary>
    [DataMember(Order = 2)] public string ProfileId { get; set; }
}

public class SelectProfileResponse : KolResponse
{
    [DataMember(Order = 2)] public string ChannelId { get; set; }
    [DataMember(Order = 3)] public string ProfileId { get; set; }
    [DataMember(Order = 4)] public string ProfileType { get; set; }
    [DataMember(Order = 5)] public string Nickname { get; set; }
    [DataMember(Order = 6)] public DateTime? NicknameChangedAt { get; set; }
    [DataMember(Order = 7)] public DateTime CreatedAt { get; set; }
}

public class GetProfileListRequest : KolRequest<GetProfileListResponse>;

public class GetProfileListResponse : KolResponse
{
    [DataMember(Order = 2)] public List<Channel> Channels { get; set; }
}

/// <summary>One channel of an account.</summary>
[DataContract]
public class Channel
{
    [DataMember(Order = 1)] public string ChannelId { get; set; }
    [DataMember(Order = 2)] public List<Profile> Profiles { get; set; }
}

/// <summary>
/// Shorter than SelectedProfile: it has no creation time, and its channel is known only from the
/// Channel that holds it.
/// </summary>
[DataContract]
public class Profile
{
    [DataMember(Order = 1)] public string ProfileId { get; set; }
    [DataMember(Order = 2)] public string ProfileType { get; set; }
    [DataMember(Order = 3)] public string Nickname { get; set; }
}
