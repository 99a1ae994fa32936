/*
 * Holds the requests and responses of the mailbox. A list request fetches messages page by page, a
 * detail request fetches one, and the two status requests mark or delete messages and can ask for
 * their rewards in the same call. Both status responses implement IKolGameRuleDataUpdatedResponse,
 * so code that handles changed game data can treat them alike.
 */
using System.Runtime.Serialization;

namespace KOL.Base;

[DataContract]
public class GetMessageDetailRequest : KolRequest<GetMessageDetailResponse>
{
    [DataMember(Order = 2)] public string MessageId { get; set; }
}

[DataContract]
public class GetMessageDetailResponse : KolResponse
{
    [DataMember(Order = 2)] public RecvMessage Message { get; set; }
}

[DataContract]
public class GetMessageListRequest : KolRequest<GetMessageListResponse>
{
    /// <summary>
    /// True unless switched off; a caller that lists without bodies can get a single message
    /// through GetMessageDetailRequest.
    /// </summary>
    [DataMember(Order = 2)] public bool IncludeBody { get; set; } = true;
    [DataMember(Order = 3)] public int MaxCountPerPage { get; set; } = 100;
    /// <summary>
    /// Goes with NextPageMessageId in the response: hand that value back here to go on, and leave
    /// it null for the first page.
    /// </summary>
    [DataMember(Order = 4)] public string PagingMessageId { get; set; }
    [DataMember(Order = 5)] public string NewstMessageId { get; set; }
}

[DataContract]
public class GetMessageListResponse : KolResponse
{
    [DataMember(Order = 2)] public List<RecvMessage> Messages { get; set; }
    [DataMember(Order = 3)] public string NextPageMessageId { get; set; }
}

[DataContract]
public class UpdateMessageStatusRequest : KolRequest<UpdateMessageStatusResponse>
{
    /// <summary>
    /// An unset value is 0, which is Unread, so a request that forgets it does not ask for Read.
    /// </summary>
    [DataMember(Order = 2)] public MessageUpdateType UType { get; set; }
    /// <summary>
    /// Separate from UType: setting the status to Read does not set this flag.
    /// </summary>
    [DataMember(Order = 3)] public bool RecieveReward { get; set; }
    [DataMember(Order = 4)] public string MessageId { get; set; }
}

[DataContract]
public class UpdateMessageStatusResponse : KolResponse, IKolGameRuleDataUpdatedResponse
{
    [DataMember(Order = 2)] public string UpdatedMessageId { get; set; }
    [DataMember(Order = 3)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

[DataContract]
public class UpdateMessageListStatusRequest : KolRequest<UpdateMessageListStatusResponse>
{
    [DataMember(Order = 2)] public MessageUpdateType UType { get; set; }
    [DataMember(Order = 3)] public bool RecieveReward { get; set; }
    [DataMember(Order = 4)] public string[] MessageIds { get; set; }
}

[DataContract]
public class UpdateMessageListStatusResponse : KolResponse, IKolGameRuleDataUpdatedResponse
{
    /// <summary>
    /// Compare these with the MessageIds that were sent instead of taking it that all of them were
    /// updated.
    /// </summary>
    [DataMember(Order = 2)] public string[] UpdatedMessageIds { get; set; }
    [DataMember(Order = 3)] public List<GameRuleDataUpdated> GameRuleDataUpdated { get; set; }
}

[DataContract]
public class SendMessageRequest : KolRequest<SendMessageResponse>
{
    [DataMember(Order = 2)] public List<SendMessage> Messages { get; set; }
}

[DataContract]
public class SendMessageResponse : KolResponse
{
    [DataMember(Order = 2)] public string[] MessageIds { get; set; }
}

[DataContract]
public class CancelMessageRequest : KolRequest<CancelMessageResponse>
{
    [DataMember(Order = 2)] public string MessageId { get; set; }
}

[DataContract]
public class CancelMessageResponse : KolResponse;

public enum MessageUpdateType
{
    /// <summary>
    /// Explicit numbers keep their meaning when members are added or moved.
    /// </summary>
    Unread = 0,
    Read = 1,
    Delete = 2,
}

public enum EDeletionType
{
    UserDeleted = 0,
    Cancelled = 1,
    Expired = 2,
}

public class MessageBoxWebPolicy : DefaultWebPolicy;
