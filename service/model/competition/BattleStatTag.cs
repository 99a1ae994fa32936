using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>How the statistics of a player change, by their keys.</summary>
[DataContract]
public class BasicBattleStatTag : IBasicBattleStatTag
{
    [DataMember(Order = 1)] public Dictionary<string, long> Add { get; set; } = [];
}

/// <summary>Applied in the order of its members.</summary>
[DataContract]
public class BattleStatTag : IBasicBattleStatTag
{
    [DataMember(Order = 1)] public Dictionary<string, long> Add { get; set; } = [];
    [DataMember(Order = 2)] public Dictionary<string, long> Set { get; set; } = [];
    /// <summary>Only counts where it is more than what is known.</summary>
    [DataMember(Order = 3)] public Dictionary<string, long> Higher { get; set; } = [];
    /// <summary>Only counts where it is less.</summary>
    [DataMember(Order = 4)] public Dictionary<string, long> Lower { get; set; } = [];
}

/// <summary>The battle that a score came from.</summary>
[DataContract]
public class BattleInfo
{
    [DataMember(Order = 1)] public UserBattleResultType ResultType { get; set; }
    [DataMember(Order = 2)] public string OpponentProfileId { get; set; }
    [DataMember(Order = 3)] public long OpponentScoreInc { get; set; }
    [DataMember(Order = 4)] public string[] OpponentTags { get; set; }
    [DataMember(Order = 5)] public BasicBattleStatTag OpponentStatParam { get; set; }
}

public interface IBasicBattleStatTag
{
    Dictionary<string, long> Add { get; set; }
}
