using System.Runtime.Serialization;

namespace KOL.Base;

[DataContract]
public class MessageReceiver
{
    [DataMember(Order = 1)] public MessageReceiverType Type { get; set; }
    /// <summary>Of profiles, groups or channels.</summary>
    [DataMember(Order = 2)] public string[] Ids { get; set; }
}

[DataContract]
public class LocalizedText
{
    [DataMember(Order = 1)] public string DefaultText { get; set; }
    /// <summary>By language.</summary>
    [DataMember(Order = 2)] public Dictionary<string, string> LocalizedTextDictionary { get; set; }
}

/// <summary>A mail to players.</summary>
public class UserProfileMessageData
{
    public MessageReceiver Receiver { get; set; }
    public string Category { get; set; }
    public string MessageType { get; set; }
    public LocalizedText Title { get; set; }
    public LocalizedText Body { get; set; }
    public Dictionary<string, string> Data { get; set; }
    public DateTime ExpireAt { get; set; }
    public KolItemUpdate[] Rewards { get; set; }
    public DateTime NotValidBefore { get; set; }
}

/// <summary>The mail that items are delivered in.</summary>
public class SendViaMessageBoxInfo
{
    public string Category { get; set; }
    public string MessageType { get; set; }
    public LocalizedText Title { get; set; }
    public LocalizedText Body { get; set; }
    public Dictionary<string, string> Data { get; set; }
    public DateTime ExpireAt { get; set; }
    public DateTime NotValidBefore { get; set; }
}

public enum MessageReceiverType
{
    Profile = 0,
    Group = 1,
    Channel = 2,
    All = 3,
}
