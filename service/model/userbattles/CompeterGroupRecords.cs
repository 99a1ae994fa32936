/*
 * Describes the messages that find a player's battle group and load the game data of opponents.
 * GetMyCompeterGroup answers with a hint made of group point ranges and tags.
 * GetUserBattleGameData takes opponents by profile id, points and tags and answers with their game
 * data and rewards. A hint names no profiles, so the ids for the second request have to come from
 * elsewhere.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

[DataContract]
public class GetMyCompeterGroupRequest : KolRequest<GetMyCompeterGroupResponse>
{
    [DataMember(Order = 2)] public KolServiceType ServiceType { get; set; }
    [DataMember(Order = 3)] public string ContentId { get; set; }
    /// <summary>An ICompeterGroupParamter as JSON.</summary>
    [DataMember(Order = 4)] public string Parameter { get; set; }
}

[DataContract]
public class GetMyCompeterGroupResponse : KolResponse
{
    /// <summary>
    /// CompeterGroupData has no DataMember, so a receiver finds neither GroupId nor GroupPoint in
    /// it.
    /// </summary>
    [DataMember(Order = 2)] public CompeterGroupData Group { get; set; }
    [DataMember(Order = 3)] public CompeterSelectionHint CompeterSelectionHint { get; set; }
}

/// <summary>Where the server looks for opponents.</summary>
[DataContract]
public class CompeterSelectionHint
{
    /// <summary>
    /// Stands on the hint and not on its items, so one hint can't mix percentages with other
    /// ranges.
    /// </summary>
    [DataMember(Order = 1)] public bool IsPercentage { get; set; }
    [DataMember(Order = 2)] public CompeterSelectionItem[] Competers { get; set; }
}

[DataContract]
public class CompeterSelectionItem
{
    [DataMember(Order = 1)] public long GroupPointMin { get; set; }
    [DataMember(Order = 2)] public long GroupPointMax { get; set; }
    /// <summary>
    /// An item made with new has an empty array, while Tags of UserBattleGameDataOpponent are null
    /// until set.
    /// </summary>
    [DataMember(Order = 3)] public string[] Tags { get; set; } = [];
}

[DataContract]
public class GetUserBattleGameDataRequest : KolRequest<GetUserBattleGameDataResponse>
{
    [DataMember(Order = 2)] public KolServiceType ServiceType { get; set; }
    [DataMember(Order = 3)] public string ContentId { get; set; }
    [DataMember(Order = 4)] public long MyGroupPoint { get; set; }
    [DataMember(Order = 5)] public UserBattleGameDataOpponent[] Opponents { get; set; }
}

[DataContract]
public class UserBattleGameDataOpponent
{
    [DataMember(Order = 1)] public string ProfileId { get; set; }
    [DataMember(Order = 2)] public long GroupPoint { get; set; }
    [DataMember(Order = 3)] public string[] Tags { get; set; }
}

[DataContract]
public class GetUserBattleGameDataResponse : KolResponse
{
    [DataMember(Order = 2)] public OpponentGameDataWithReward[] OpponentData { get; set; }
}

/// <summary>Stays on the server: nothing of it travels.</summary>
[DataContract]
public class CompeterGroupData
{
    public string GroupId { get; set; }
    public long GroupPoint { get; set; }
}
