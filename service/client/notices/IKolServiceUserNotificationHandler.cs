/// <summary>What a game does with the notices that come along with answers.</summary>
public interface IKolServiceUserNotificationHandler
{
    void MailArrived(int addedCount);
    void MissionAchieved(string missionId, long progress);
    /// <summary>The game has to start again.</summary>
    void NeedReboot();
}

public class DefaultNotificationHandler : IKolServiceUserNotificationHandler
{
    public void MailArrived(int addedCount) { }
    public void MissionAchieved(string missionId, long progress) { }
    public void NeedReboot() { }
}

/// <summary>A start for a game's own.</summary>
public class MygameNotificationHandler : IKolServiceUserNotificationHandler
{
    public void MailArrived(int addedCount) { }
    public void MissionAchieved(string missionId, long progress) { }
    public void NeedReboot() { }
}
