/*
 * Describes a mail in its two forms, as it is sent and as the player gets it. IMessage holds what
 * both share, so code can handle either one. The received form adds an id, a status and whether
 * the reward was taken; the sent form adds a start time and a push flag.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>A mail as the player gets it.</summary>
[DataContract]
public class RecvMessage : IMessage
{
    /// <summary>
    /// The id takes number 1, so the shared members stand one higher than in SendMessage: Title is
    /// 6 here and 5 there. Data written as one class therefore cannot be read as the other by
    /// number.
    /// </summary>
    [DataMember(Order = 1)] public string MessageId { get; set; }
    [DataMember(Order = 2)] public string SenderId { get; set; }
    [DataMember(Order = 3)] public MessageReceiver Receiver { get; set; }
    [DataMember(Order = 4)] public string Category { get; set; }
    [DataMember(Order = 5)] public string MessageType { get; set; }
    [DataMember(Order = 6)] public LocalizedText Title { get; set; }
    [DataMember(Order = 7)] public LocalizedText Body { get; set; }
    [DataMember(Order = 8)] public Dictionary<string, string> Data { get; set; }
    [DataMember(Order = 9)] public DateTime ExpireAt { get; set; }
    [DataMember(Order = 10)] public KolItemUpdate[] Rewards { get; set; }
    [DataMember(Order = 11)] public MessageStatus Status { get; set; }
    [DataMember(Order = 12)] public bool RewardReceived { get; set; }
}

[DataContract]
public class SendMessage : IMessage
{
    [DataMember(Order = 1)] public string SenderId { get; set; }
    [DataMember(Order = 2)] public MessageReceiver Receiver { get; set; }
    [DataMember(Order = 3)] public string Category { get; set; } = "";
    [DataMember(Order = 4)] public string MessageType { get; set; } = "";
    [DataMember(Order = 5)] public LocalizedText Title { get; set; }
    [DataMember(Order = 6)] public LocalizedText Body { get; set; }
    [DataMember(Order = 7)] public Dictionary<string, string> Data { get; set; }
    /// <summary>
    /// Not nullable: left unset it is DateTime.MinValue, which lies in the past. NotValidBefore can
    /// be null and so can say that there is no such limit.
    /// </summary>
    [DataMember(Order = 8)] public DateTime ExpireAt { get; set; }
    [DataMember(Order = 9)] public KolItemUpdate[] Rewards { get; set; }
    [DataMember(Order = 10)] public DateTime? NotValidBefore { get; set; }
    [DataMember(Order = 11)] public bool SendPush { get; set; }
}

[DataContract]
public class MessageStatus
{
    [DataMember(Order = 1)] public DateTime CreatedAt { get; set; }
    /// <summary>
    /// Null until it has happened, as with RewardedAt, whereas CreatedAt has to have a value.
    /// </summary>
    [DataMember(Order = 2)] public DateTime? ReadAt { get; set; }
    [DataMember(Order = 3)] public DateTime? RewardedAt { get; set; }
}

/// <summary>
/// A member added here has to be added to both classes, each with its own free Order number.
/// </summary>
public interface IMessage
{
    string SenderId { get; set; }
    MessageReceiver Receiver { get; set; }
    string Category { get; set; }
    string MessageType { get; set; }
    LocalizedText Title { get; set; }
    LocalizedText Body { get; set; }
    Dictionary<string, string> Data { get; set; }
    DateTime ExpireAt { get; set; }
    KolItemUpdate[] Rewards { get; set; }
}
