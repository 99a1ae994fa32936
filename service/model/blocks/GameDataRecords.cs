/*
 * Defines the messages that fetch, create and change game data, with the records they carry. A
 * request names its response through the type argument of KolRequest, so the two are changed as a
 * pair. A player's own data and the changes to it travel as blocks by family and block key, not as
 * finished objects. The Order numbers belong to the serialized form, so both sides must keep the
 * same ones.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>Asks for all data of the player.</summary>
[DataContract]
public class GetMyGameDataRequest : KolRequest<GetMyGameDataResponse>;

/// <summary>
/// Own members of requests and responses are numbered from 2, while ScheduleDataInfo, which has no
/// base class, starts at 1. A further member takes a number that is still free: here that would be
/// 7.
/// </summary>
[DataContract]
public class GetMyGameDataResponse : KolResponse, IKolNewSeedResponse
{
    /// <summary>
    /// Block values are still UTF-8 bytes of JSON. KolInventoryJsonConvert and
    /// KolPlayDataJsonConvert take them as texts by block key.
    /// </summary>
    [DataMember(Order = 2)] public GameRuleData MyGameData { get; set; }
    [DataMember(Order = 3)] public long NewSeed { get; set; }
    [DataMember(Order = 4)] public string DTSegment { get; set; }
    [DataMember(Order = 5)] public ScheduleDataInfo[] ScheduleDatas { get; set; }
    /// <summary>What the server ran for seasons that had ended.</summary>
    [DataMember(Order = 6)] public InvokeCustomCommandsResItem[] ScheduleCmdReses { get; set; }
}

/// <summary>How far a schedule is.</summary>
[DataContract]
public class ScheduleDataInfo
{
    [DataMember(Order = 1)] public string ScheduleId { get; set; }
    [DataMember(Order = 2)] public int LastSeasonIdx { get; set; }
    [DataMember(Order = 3)] public DateTime LastUpdatedAt { get; set; }
}

[DataContract]
public class CreateMyGameDataRequest : KolRequest<CreateMyGameDataResponse>
{
    [DataMember(Order = 2)] public string ChannelId { get; set; }
    [DataMember(Order = 3)] public string ProfileType { get; set; }
    [DataMember(Order = 4)] public string Nickname { get; set; }
    [DataMember(Order = 5)] public string Parameter { get; set; }
}

[DataContract]
public class CreateMyGameDataResponse : KolResponse;

[DataContract]
public class GetUserGameDataListRequest : KolRequest<GetUserGameDataListResponse>
{
    [DataMember(Order = 2)] public string ContentId { get; set; }
    [DataMember(Order = 3)] public string[] CategoryIds { get; set; }
    [DataMember(Order = 4)] public string[] ProfileIds { get; set; }
}

[DataContract]
public class GetUserGameDataListResponse : KolResponse
{
    [DataMember(Order = 2)] public OpponentGameData[] Data { get; set; }
}

[DataContract]
public class UpdateMyItemsRequest : KolRequest<UpdateMyItemsResponse>
{
    [DataMember(Order = 2)] public KolUpdateItemType UpdateItemType { get; set; }
    [DataMember(Order = 3)] public string ContentId { get; set; }
    [DataMember(Order = 4)] public string Parameter { get; set; }
    /// <summary>Takes what there is instead of failing.</summary>
    [DataMember(Order = 5)] public bool IgnoreNotEnough { get; set; }
}

[DataContract]
public class UpdateMyItemsResponse : KolResponse, IKolGameRuleDataUpdatedResponse
{
    /// <summary>
    /// The order of the list matters when GameRuleDataUpdated.Join merges it: if two entries hold
    /// the same block with revisions 4 and 5, the later entry wins, not the higher revision.
    /// </summary>
    [DataMember(Order = 2)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}
