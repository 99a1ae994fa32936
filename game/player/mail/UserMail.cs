using Newtonsoft.Json;

/// <summary>The player's mailbox.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserMail : BaseUser
{
    [JsonProperty] internal readonly List<MailData> _mails = [];

    /// <summary>The player has opened the link to it.</summary>
    [JsonProperty] public bool isCompleteSurvey;

    /// <summary>Came since the start of the game and the player hasn't seen them.</summary>
    readonly HashSet<MailData> newMails = [];

    /// <summary>To the red dots, the button of the mailbox, and the mailbox itself.</summary>
    public static void TellOfChange()
    {
        NotificationBadge.Notify(BadgeType.Mail);
        EventManager.UI.Send(EventName.Mail.Receive);
    }

    public int MaxCount => Table.Define.STORAGE_LIMIT_COUNT_MAIL;

    /// <summary>When the box is full, the mail that would expire first makes room.</summary>
    public void OnReceiveMail(RewardData rewardData, MailType type)
    {
        if (_mails.Count >= MaxCount && _mails.Where(mail => !mail.IsExpired()).MinBy(mail => mail.expireTime) is { } soonest) _mails.Remove(soonest);
        rewardData.Unpack();
        var mail = new MailData(Table.Mail.GetKey(type)) { rewardData = rewardData, createdAt = FixedDateTime.UtcNow };
        _mails.Add(mail);
        newMails.Add(mail);
    }

    /// <summary>The mail leaves first: claiming saves, and a save that still had it would pay twice.</summary>
    /// <param name="from">Where the player sees the present.</param>
    public void OnClaim(MailData mail, Vector3? from = null)
    {
        if (_mails.Remove(mail)) mail.OnClaim(from);
    }

    /// <summary>Whether there were any.</summary>
    public bool OnCheckExpiredMail() => _mails.RemoveAll(mail => mail.IsExpired()) > 0;

    public void OnExpiredMail(MailData mail) => _mails.Remove(mail);

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<MailData> GetMailDatas() => _mails;

    /// <summary>By the time at which they expire.</summary>
    public List<MailData> GetMailDatas(bool ascending) =>
        [.. ascending ? _mails.OrderBy(mail => mail.expireTime) : _mails.OrderByDescending(mail => mail.expireTime)];

    public bool HasMail() => _mails.Count > 0;

    /// <summary>What has expired doesn't call for the player. It stays until the mailbox opens, because the clock may be wrong today.</summary>
    public bool IsMailWaiting() => _mails.Exists(static mail => !mail.IsExpired());

    public bool IsNewMail(MailData mail) => newMails.Contains(mail);

    public void ClearNewMails() => newMails.Clear();

    public void OnClickSurvey() => isCompleteSurvey = true;
}
