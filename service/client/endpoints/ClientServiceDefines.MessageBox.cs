/*
 * Registers the message box requests, each sent by POST with the access token. The class's static
 * constructor runs the method here once, before the first lookup, so the table is complete by the
 * time anybody reads it.
 */
namespace qo;

public static partial class ClientServiceDefines
{
    const string MESSAGEBOXPORT = "/messagebox/";
    /// <summary>
    /// The pieces are joined as they stand, so "getmessagelist/" ends up as
    /// /messagebox/api/getmessagelist/.
    /// </summary>
    const string MESSAGEBOXROUTE = MESSAGEBOXPORT + "api/";

    public const string PATHGETMESSAGEDETAIL = MESSAGEBOXROUTE + "getmessagedetail/";
    public const string PATHGETMESSAGELIST = MESSAGEBOXROUTE + "getmessagelist/";
    public const string PATHUPDATEMESSAGELISTSTATUS = MESSAGEBOXROUTE + "updatemessageliststatus/";
    public const string PATHUPDATEMESSAGESTATUS = MESSAGEBOXROUTE + "updatemessagestatus/";

    static void AddMessageBoxEndpoints()
    {
        Add<GetMessageDetailRequest>(PATHGETMESSAGEDETAIL, HttpMethod.Post, token: true);
        Add<GetMessageListRequest>(PATHGETMESSAGELIST, HttpMethod.Post, token: true);
        Add<UpdateMessageListStatusRequest>(PATHUPDATEMESSAGELISTSTATUS, HttpMethod.Post, token: true);
        Add<UpdateMessageStatusRequest>(PATHUPDATEMESSAGESTATUS, HttpMethod.Post, token: true);
    }
}
