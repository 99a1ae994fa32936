/*
 * Holds the requests and responses of the simple leaderboard, which is picked by content and board
 * tag and knows no season or division. Reading looks at one sub view, while adding score can name
 * several and gets back one pair of scores and a dictionary of rank changes. The remaining pair
 * stores a summary, and its response adds nothing to KolResponse.
 */
using System.Runtime.Serialization;

namespace KOL.LeaderBoard;

[DataContract]
public class GetSimpleLeaderBoardRequest : KolRequest<GetSimpleLeaderBoardResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string BoardTag { get; set; }
    [DataMember(Order = 4)] public bool TopRankers { get; set; }
    [DataMember(Order = 5)] public Nearby NearbyGet { get; set; }
    /// <summary>
    /// The initializer covers requests that leave this out; setting it to null explicitly still
    /// overrides the default.
    /// </summary>
    [DataMember(Order = 6)] public string SubViewId { get; set; } = SimpleDefines.DefaultSubViewName;
}

[DataContract]
public class GetSimpleLeaderBoardResponse : KolResponse
{
    [DataMember(Order = 2)] public long MyScore { get; set; }
    [DataMember(Order = 3)] public long MyRank { get; set; }
    [DataMember(Order = 4)] public List<SimpleLeaderBoardUserContext> Top { get; set; }
    [DataMember(Order = 5)] public List<SimpleLeaderBoardUserContext> Nearby { get; set; }
    [DataMember(Order = 6)] public ContentUsageStat Stats { get; set; }
    [DataMember(Order = 7)] public long NumberOfRankers { get; set; }
}

/// <summary>A row of the board.</summary>
[DataContract]
public class SimpleLeaderBoardUserContext
{
    /// <summary>
    /// An int, though MyRank and the ranks in RankInfo are long.
    /// </summary>
    [DataMember(Order = 1)] public int Rank { get; set; }
    /// <summary>
    /// Text, though MyScore and the added scores are long. Parse it before comparing, since as text
    /// "9" comes after "10".
    /// </summary>
    [DataMember(Order = 2)] public string Score { get; set; }
    [DataMember(Order = 3)] public ProfileMetadata ProfileMetadata { get; set; }
    [DataMember(Order = 4)] public DateTime UpdatedAt { get; set; }
}

[DataContract]
public class AddSimpleLeaderBoardScoreRequest : KolRequest<AddSimpleLeaderBoardScoreResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string BoardTag { get; set; }
    [DataMember(Order = 4)] public long MyScoreInc { get; set; }
    /// <summary>
    /// Has no default, unlike SubViewId in the read request, and is null when the caller does not
    /// set it.
    /// </summary>
    [DataMember(Order = 5)] public string[] SubViewIds { get; set; }
    [DataMember(Order = 6)] public BattleStatTag StatParam { get; set; }
}

[DataContract]
public class AddSimpleLeaderBoardScoreResponse : KolResponse
{
    [DataMember(Order = 2)] public long ScoreOld { get; set; }
    [DataMember(Order = 3)] public long ScoreNew { get; set; }
    /// <summary>
    /// Ranks differ by key, so each key has its own old and new rank, while ScoreOld and ScoreNew
    /// stand once for the whole answer.
    /// </summary>
    [DataMember(Order = 4)] public Dictionary<string, RankInfo> Ranks { get; set; }
    [DataMember(Order = 5)] public ContentUsageStat Stats { get; set; }
    [DataMember(Order = 6)] public long NumberOfRankers { get; set; }
}

[DataContract]
public class RankInfo
{
    [DataMember(Order = 1)] public long RankOld { get; set; }
    [DataMember(Order = 2)] public long RankNew { get; set; }
}

[DataContract]
public class SetSimpleLeaderBoardSummaryRequest : KolRequest<SetSimpleLeaderBoardSummaryResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string SummaryData { get; set; }
}

[DataContract]
public class SetSimpleLeaderBoardSummaryResponse : KolResponse;

public static class SimpleDefines
{
    /// <summary>
    /// Being a const, it is compiled into the assemblies that use it; after a change they have to
    /// be rebuilt or they keep the old value.
    /// </summary>
    public const string DefaultSubViewName = "Default";
}
