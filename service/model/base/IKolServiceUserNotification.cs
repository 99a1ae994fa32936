/*
 * Contents that a notice can carry, and the mapping from the class of a content to the notice type
 * that announces it.
 */
namespace KOL.Base;

/// <summary>The content of a notice.</summary>
public interface IKolServiceUserNotification;

public class KolMailReceivedUserNotification : IKolServiceUserNotification
{
    /// <summary>How many new mails.</summary>
    public int AddedCount { get; set; }
}

public class KolNeedRebootUserNotification : IKolServiceUserNotification
{
    public string Msg { get; set; }
}

public class KolNeedGameProvisioningRefresh : IKolServiceUserNotification;

public class KolMissionAchievedUserNotification : IKolServiceUserNotification
{
    public string MissionId { get; set; }
    public long Progress { get; set; }
}

public static class KolServiceUserNotificationExtensions
{
    /// <summary>
    /// Compares exact classes, so a class derived from a listed one gets NotSet, as do null and
    /// KolMissionAchievedUserNotification. A new kind of notice needs both a branch here and a
    /// member in KolServiceNoticeType.
    /// </summary>
    public static KolServiceNoticeType GetNoticeType(this IKolServiceUserNotification notification)
    {
        var type = notification?.GetType();
        if (type == typeof(KolMailReceivedUserNotification)) return KolServiceNoticeType.MessageBox_NewMailArrived;
        if (type == typeof(KolNeedRebootUserNotification)) return KolServiceNoticeType.NeedReboot;
        if (type == typeof(KolNeedGameProvisioningRefresh)) return KolServiceNoticeType.GameProvisioning_Refresh;
        return KolServiceNoticeType.NotSet;
    }
}
