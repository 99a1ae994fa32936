/*
 * Holds the messages for applying waiting events to a player and for sending events to profiles.
 * Classes built on KolRequest or KolResponse number their own members from 2, the plain ones from
 * 1. A new member needs a number that its class doesn't use yet.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>Lets the server apply what happened to the player from outside.</summary>
[DataContract]
public class ApplyPlayDataEventRequest : KolRequest<ApplyPlayDataEventResponse>
{
    [DataMember(Order = 2)] public string[] CategoryIds { get; set; }
}

/// <summary>
/// Through IKolGameRuleDataUpdatedResponse the changes can be read without knowing this class.
/// </summary>
[DataContract]
public class ApplyPlayDataEventResponse : KolResponse, IKolGameRuleDataUpdatedResponse
{
    [DataMember(Order = 2)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

[DataContract]
public class SendEventToProfileRequest : KolRequest<SendEventToProfileResponse>
{
    [DataMember(Order = 2)] public SendEventToProfileItem[] Events { get; set; }
}

/// <summary>
/// ContentId, CategoryId and EventType are the same three names by which GameEventAttribute marks
/// an event class. Data stays bytes, so this record needn't know that class.
/// </summary>
[DataContract]
public class SendEventToProfileItem
{
    [DataMember(Order = 1)] public string ContentId { get; set; }
    [DataMember(Order = 2)] public string CategoryId { get; set; }
    [DataMember(Order = 3)] public string EventType { get; set; }
    [DataMember(Order = 4)] public byte[] Data { get; set; }
    [DataMember(Order = 5)] public string SenderProfileId { get; set; }
    /// <summary>The event that it answers.</summary>
    [DataMember(Order = 6)] public string BaseEventId { get; set; }
    [DataMember(Order = 7)] public string Message { get; set; }
    [DataMember(Order = 8)] public DateTime CreatedAt { get; set; }
}

/// <summary>
/// Adds nothing to KolResponse, so it has no field for the outcome of each single event.
/// </summary>
[DataContract]
public class SendEventToProfileResponse : KolResponse;

/// <summary>A content of a service.</summary>
[DataContract]
public class ByContent
{
    [DataMember(Order = 1)] public KolServiceType ServiceType { get; set; }
    [DataMember(Order = 2)] public string ContentId { get; set; }
}

public class GameRuleWebPolicy : DefaultWebPolicy;
