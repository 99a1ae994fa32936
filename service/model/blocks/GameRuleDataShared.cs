/*
 * Carries blocks by family and then block key, in the same shape as GameRuleData, but with a list
 * of events beside each block's content.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>Another player's blocks.</summary>
[DataContract]
public class GameRuleDataShared : IGameRuleData<GameRuleDataBlockWithEvent>
{
    [DataMember(Order = 1)] public Dictionary<KolDataType, Dictionary<string, GameRuleDataBlockWithEvent>> Data { get; set; }
}

/// <summary>With the events that changed it.</summary>
[DataContract]
public class GameRuleDataBlockWithEvent : IGameRuleDataBlock
{
    [DataMember(Order = 1)] public byte[] Value { get; set; }
    [DataMember(Order = 2)] public string Hash { get; set; }
    [DataMember(Order = 3)] public int Revision { get; set; }
    [DataMember(Order = 4)] public DateTime ModifiedAt { get; set; }
    /// <summary>
    /// Takes number 5, which in GameRuleDataBlockUpdate is the update type: the two serialized
    /// forms differ from there on.
    /// </summary>
    [DataMember(Order = 5)] public List<KolGameEventContext> ChangeEvents { get; set; }
}
