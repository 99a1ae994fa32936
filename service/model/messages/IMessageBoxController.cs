/*
 * Declares the mailbox calls for sending messages, listing them, reading one and changing the
 * status of one or several, each answering with a Result around its response.
 */
namespace KOL.Base;

/// <summary>What the server offers.</summary>
public interface IMessageBoxController : IGrpcServiceBase
{
    Task<Result<SendMessageResponse>> SendMessage(SendMessageRequest request);
    Task<Result<GetMessageListResponse>> GetMessageList(GetMessageListRequest request);
    Task<Result<UpdateMessageStatusResponse>> UpdateMessageStatus(UpdateMessageStatusRequest request);
    Task<Result<UpdateMessageListStatusResponse>> UpdateMessageListStatus(UpdateMessageListStatusRequest request);
    Task<Result<GetMessageDetailResponse>> GetMessageDetail(GetMessageDetailRequest request);
}
