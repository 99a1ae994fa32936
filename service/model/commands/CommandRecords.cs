/*
 * Messages that carry commands which have run, together with the state of the blocks, and the
 * answers to them. There are three pairs: one command, a row of commands, and a row of scheduled
 * commands. Each request names its answer through the type argument of KolRequest, and both kinds
 * of rows share the same item classes.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>A command that has run on the device, with the blocks that it touched: as they were and as it left them.</summary>
[DataContract]
public class InvokeCustomCommandRequest : KolRequest<InvokeCustomCommandResponse>
{
    /// <summary>
    /// The input travels as text beside the type of the command, so the message doesn't depend on
    /// the game's own classes.
    /// </summary>
    [DataMember(Order = 2)] public string CommandType { get; set; }
    [DataMember(Order = 3)] public string InputParam { get; set; }
    [DataMember(Order = 4)] public GameRuleData SourceData { get; set; }
    [DataMember(Order = 5)] public GameRuleDataUpdated OutcomeData { get; set; }
}

/// <summary>
/// Has an outcome of its own beside the output, so the answer can be held against the OutcomeData
/// of the request.
/// </summary>
[DataContract]
public class InvokeCustomCommandResponse : KolResponse, IKolNewSeedResponse
{
    [DataMember(Order = 2)] public string CommandType { get; set; }
    [DataMember(Order = 3)] public string OutputParam { get; set; }
    [DataMember(Order = 4)] public long NewSeed { get; set; }
    [DataMember(Order = 5)] public GameRuleDataUpdated ServerOutcomeData { get; set; }
}

/// <summary>
/// Holds no blocks, because the request around it has them once for the whole row.
/// </summary>
[DataContract]
public class InvokeCustomCommandsReqItem
{
    [DataMember(Order = 1)] public string CommandType { get; set; }
    [DataMember(Order = 2)] public string InputParam { get; set; }
}

[DataContract]
public class InvokeCustomCommandsResItem
{
    [DataMember(Order = 1)] public string CommandType { get; set; }
    [DataMember(Order = 2)] public string OutputParam { get; set; }
}

/// <summary>
/// SourceData and OutcomeData stand once beside the array, so what the blocks were between two
/// commands is not in the message.
/// </summary>
[DataContract]
public class InvokeCustomCommandsRequest : KolRequest<InvokeCustomCommandsResponse>
{
    [DataMember(Order = 2)] public InvokeCustomCommandsReqItem[] CommandRequests { get; set; }
    [DataMember(Order = 3)] public GameRuleData SourceData { get; set; }
    [DataMember(Order = 4)] public GameRuleDataUpdated OutcomeData { get; set; }
}

/// <summary>
/// One new seed goes with the whole row, not one with each command.
/// </summary>
[DataContract]
public class InvokeCustomCommandsResponse : KolResponse, IKolNewSeedResponse
{
    [DataMember(Order = 2)] public InvokeCustomCommandsResItem[] CommandResponses { get; set; }
    [DataMember(Order = 3)] public long NewSeed { get; set; }
    [DataMember(Order = 4)] public GameRuleDataUpdated ServerOutcomeData { get; set; }
}

/// <summary>
/// Has the same members and order numbers as InvokeCustomCommandsRequest but is a type of its own,
/// so a member added there must be added here too if both rows need it.
/// </summary>
[DataContract]
public class InvokeScheduledCommandsRequest : KolRequest<InvokeScheduledCommandsResponse>
{
    [DataMember(Order = 2)] public InvokeCustomCommandsReqItem[] CommandRequests { get; set; }
    [DataMember(Order = 3)] public GameRuleData SourceData { get; set; }
    [DataMember(Order = 4)] public GameRuleDataUpdated OutcomeData { get; set; }
}

[DataContract]
public class InvokeScheduledCommandsResponse : KolResponse, IKolNewSeedResponse
{
    [DataMember(Order = 2)] public InvokeCustomCommandsResItem[] CommandResponses { get; set; }
    [DataMember(Order = 3)] public long NewSeed { get; set; }
    [DataMember(Order = 4)] public GameRuleDataUpdated ServerOutcomeData { get; set; }
}
