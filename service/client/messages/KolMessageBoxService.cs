namespace qo.Service.MessageBox;

/// <summary>The player's mailbox. Rewards are in the player's data before the answer comes back.</summary>
public class KolMessageBoxService(KolAccount account, KolApiClient api) : KolService(account, api)
{
    public override string GetServiceName() => "MessageBox";

    public Task<GetMessageDetailResponse> GetMessageDetail(string messageId) =>
        InvokeApiWithProgressAsync<GetMessageDetailResponse>(new GetMessageDetailRequest { MessageId = messageId }, nameof(GetMessageDetail));

    public Task<GetMessageListResponse> GetMessageList(bool includeBody = false, int MaxCountPerPage = 100, string PagingMessageId = null, string NewstMessageId = null) =>
        InvokeApiWithProgressAsync<GetMessageListResponse>(new GetMessageListRequest
        {
            IncludeBody = includeBody,
            MaxCountPerPage = MaxCountPerPage,
            PagingMessageId = PagingMessageId,
            NewstMessageId = NewstMessageId,
        }, nameof(GetMessageList));

    public async Task<UpdateMessageStatusResponse> UpdateMessageStatus(MessageUpdateType UType = MessageUpdateType.Read, string messageId = null, bool receiveReward = true)
    {
        if (string.IsNullOrEmpty(messageId))
        {
            Log.E("MessageId Must Not be null or empty");
            return null;
        }
        return await InvokeApiWithProgressAsync<UpdateMessageStatusResponse>(
            new UpdateMessageStatusRequest { MessageId = messageId, UType = UType, RecieveReward = receiveReward }, nameof(UpdateMessageStatus));
    }

    public Task<UpdateMessageListStatusResponse> UpdateMessageListStatus(MessageUpdateType UType, bool receiveReward, string[] messageIds) =>
        InvokeApiWithProgressAsync<UpdateMessageListStatusResponse>(
            new UpdateMessageListStatusRequest { MessageIds = messageIds, UType = UType, RecieveReward = receiveReward }, nameof(UpdateMessageListStatus));
}
