using Newtonsoft.Json;

namespace qo.Service;

/// <summary>Turns notices into calls on the game's handler.</summary>
public class KolServiceUserNotificationManager(IKolServiceUserNotificationHandler handler)
{
    public void Run(KolServiceUserNotice userNotice)
    {
        switch (userNotice.NoticeType)
        {
            case KolServiceNoticeType.MessageBox_NewMailArrived:
                if (Read<KolMailReceivedUserNotification>(userNotice) is { } mail) handler.MailArrived(mail.AddedCount);
                break;
            case KolServiceNoticeType.NeedReboot:
                handler.NeedReboot();
                break;
            // Missions have no type of their own.
            case KolServiceNoticeType.NotSet:
                if (Read<KolMissionAchievedUserNotification>(userNotice) is { MissionId: not null } mission) handler.MissionAchieved(mission.MissionId, mission.Progress);
                break;
        }
    }

    static T Read<T>(KolServiceUserNotice notice) where T : class, IKolServiceUserNotification
    {
        try
        {
            if (JsonConvert.DeserializeObject<T>(notice.JsonData ?? "") is { } content) return content;
        }
        catch (JsonException) { }
        Log.W($"The notice {notice.NoticeId} of the type {notice.NoticeType} can't be read.");
        return null;
    }
}
