using System.Runtime.Serialization;

namespace KOL.GameProvisioning;

public interface IGameData;
public interface IGameDataList;
public interface IGameDataChannel : IGameData;

[DataContract]
public class GameTitleData : IGameData
{
    [DataMember(Order = 1)] public string Name { get; set; }
    [DataMember(Order = 2)] public DateTime CreatedAt { get; set; }
    [DataMember(Order = 3)] public List<string> Region { get; set; }
}

[DataContract]
public class GameChannelConfigData : IGameData
{
    [DataMember(Order = 1)] public string DefaultChannelId { get; set; }
    [DataMember(Order = 2)] public bool ForceAssignChannelId { get; set; }
}

[DataContract]
public class GameAccountConfigData : IGameData
{
    [DataMember(Order = 1)] public List<ServiceProviderEnum> AllowedServiceProviders { get; set; }
    [DataMember(Order = 2)] public bool AllowUnlinkServiceProviderAccount { get; set; }
    [DataMember(Order = 3)] public bool AllowMultiProfileOnChannel { get; set; }
    [DataMember(Order = 4)] public bool ProfileTypeUniqueness { get; set; }
    [DataMember(Order = 5)] public string DefaultNicknamePrefix { get; set; }
    [DataMember(Order = 6)] public string DefaultNicknameSpecialChar { get; set; }
    [DataMember(Order = 7)] public long NicknameChangePeriodSecond { get; set; }
    [DataMember(Order = 8)] public int UndoDisjoinAccountTermMin { get; set; }
    [DataMember(Order = 9)] public int RejoinAccountAfterCompleteDisjoinTermMin { get; set; }
}

[DataContract]
public class GameChannelData : IGameDataChannel, IGameDataList
{
    [DataMember(Order = 1)] public string ChannelId { get; set; }
    [DataMember(Order = 2)] public string Name { get; set; }
    [DataMember(Order = 3)] public string LocalTextKey { get; set; }
    [DataMember(Order = 4)] public int ChannelUserMax { get; set; }
    [DataMember(Order = 5)] public DateTime OpenAt { get; set; }
    [DataMember(Order = 6)] public DateTime CloseAt { get; set; }
}

/// <summary>Something that happens once in each season.</summary>
[DataContract]
public class ScheduleData : IGameDataList
{
    [DataMember(Order = 1)] public string ScheduleId { get; set; }
    [DataMember(Order = 2)] public string Description { get; set; }
    [DataMember(Order = 3)] public SeasonSettingInfo SeasonSetting { get; set; }
}

/// <summary>Which set of tables a profile gets.</summary>
[DataContract]
public class DatatableSetData
{
    [DataMember(Order = 1)] public EFields FieldName { get; set; }
    [DataMember(Order = 2)] public string TargetValue { get; set; }
    [DataMember(Order = 3)] public string DatasetName { get; set; }
}

public enum EFields
{
    PROFILE_ID = 0,
    PROFILE_ID_MOD2 = 1,
    PROFILE_ID_MOD3 = 2,
}
