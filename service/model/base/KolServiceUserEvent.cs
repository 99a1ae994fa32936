using System.Runtime.Serialization;

namespace KOL.Base;

/// <summary>What the server wants to tell the player along with any answer.</summary>
[DataContract]
public class KolServiceUserEvent
{
    [DataMember(Order = 1)] public KolServiceUserNotice[] Notices { get; set; }
}

[DataContract]
public class KolServiceUserNotice
{
    /// <summary>The next request sends it back, so that the server knows it was read.</summary>
    [DataMember(Order = 1)] public string NoticeId { get; set; }
    [DataMember(Order = 2)] public KolServiceType ServiceType { get; set; }
    [DataMember(Order = 3)] public KolServiceNoticeType NoticeType { get; set; }
    [DataMember(Order = 4)] public string OriginalDataId { get; set; }
    /// <summary>The <see cref="IKolServiceUserNotification"/> of the notice's type.</summary>
    [DataMember(Order = 5)] public string JsonData { get; set; }
}

public enum KolServiceNoticeType
{
    NotSet = 0,
    MessageBox_NewMailArrived = 10,
    NeedReboot = 30,
    GameProvisioning_Refresh = 40,
}
