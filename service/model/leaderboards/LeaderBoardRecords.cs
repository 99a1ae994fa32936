/*
 * Holds the data contracts that are not tied to one kind of leaderboard: the limits for nearby
 * rows, the nickname call and the rank lookup for several profiles. Classes that derive from
 * KolRequest or KolResponse number their members from 2, the others from 1.
 */
using System.Runtime.Serialization;

namespace KOL.LeaderBoard;

/// <summary>How many rows above and below the player's own are wanted.</summary>
[DataContract]
public class Nearby
{
    [DataMember(Order = 1)] public int UpperLimit { get; set; }
    /// <summary>
    /// A new Nearby thus asks for 10 rows below and, as UpperLimit starts at 0, for none above.
    /// </summary>
    [DataMember(Order = 2)] public int LowerLimit { get; set; } = 10;
}

/// <summary>What an answer holds.</summary>
[DataContract]
public class GetLeaderboardOption
{
    [DataMember(Order = 1)] public bool GetMyRank { get; set; }
    [DataMember(Order = 2)] public bool GetTopRankers { get; set; }
    /// <summary>
    /// Null unless set; being an object, it brings its limits along where the two flags only say
    /// yes or no.
    /// </summary>
    [DataMember(Order = 3)] public Nearby GetNearbyRankers { get; set; }
}

[DataContract]
public class SetNicknameRequest : KolRequest<SetNicknameResponse>
{
    [DataMember(Order = 2)] public string Name { get; set; }
}

[DataContract]
public class SetNicknameResponse : KolResponse;

[DataContract]
public class GetLeaderBoardInfoRequest : KolRequest<GetLeaderBoardInfoResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SeasonId { get; set; }
    [DataMember(Order = 4)] public string[] ProfileIds { get; set; }
    [DataMember(Order = 5)] public LeaderBoardType Type { get; set; }
    [DataMember(Order = 6)] public UserTagType[] SeparateByUserTags { get; set; }
    [DataMember(Order = 7)] public string BoardTag { get; set; }
}

[DataContract]
public class GetLeaderBoardInfoResponse : KolResponse
{
    [DataMember(Order = 2)] public Dictionary<string, InfoRankInfo> RankInfos { get; set; }
}

[DataContract]
public class InfoRankInfo
{
    [DataMember(Order = 1)] public long Rank { get; set; }
    [DataMember(Order = 2)] public long Score { get; set; }
    [DataMember(Order = 3)] public long NumberOfRankers { get; set; }
}

public enum GetRankType
{
    /// <summary>
    /// The numbers are written out, so a member put in between does not shift the others.
    /// </summary>
    Global = 0,
    Region = 1,
    Tier = 2,
}

public class LeaderBoardWebPolicy : DefaultWebPolicy;
