/// <summary>The mails that the player wants to see, in the order that they like.</summary>
public class SortingMailData
{
    /// <summary>
    /// The order counts, because SetRewardType casts a plain number: 0 is All, 2 is Shop. The
    /// entries of the dropdown in UIInboxPopup have to follow it.
    /// </summary>
    public enum MailRewardType { All, Creatures, Shop, Artifacts, Currency }

    public enum MailRewardDate { RecivedData, ExpiryDate }

    List<MailData> m_Datas;
    MailRewardType m_RewardType;
    MailRewardDate m_RewardDate;
    bool m_IsDescending;

    /// <summary>
    /// Sorts at once, so the list is there before anyone asks for it.
    /// </summary>
    public SortingMailData() => SetMailData();

    public bool IsDescending => m_IsDescending;

    public void SetMailData() => SortingData();

    /// <summary>
    /// The number isn't checked here. One outside the enum makes the sorting throw at the first
    /// mail that isn't a purchase.
    /// </summary>
    public void SetRewardType(int type)
    {
        m_RewardType = (MailRewardType)type;
        SortingData();
    }

    public void SetRewardDate(int date)
    {
        m_RewardDate = (MailRewardDate)date;
        SortingData();
    }

    public void OnToggleDescending()
    {
        m_IsDescending = !m_IsDescending;
        SortingData();
    }

    /// <summary>
    /// Hands out the list itself, as of the last sorting. Each sorting makes a new one, so ask
    /// again and don't keep it.
    /// </summary>
    public List<MailData> GetDatas() => m_Datas;

    /// <summary>Purchases have a place of their own, whatever is in them.</summary>
    public static IEnumerable<MailData> GetDatas(MailRewardType type) => User.Mail.GetMailDatas().Where(mail => type switch
    {
        MailRewardType.All => true,
        MailRewardType.Shop => IsPurchase(mail),
        _ when IsPurchase(mail) => false,
        MailRewardType.Creatures => mail.rewardData.TableItemData.type == ItemType.Creature,
        MailRewardType.Artifacts => mail.rewardData.GetArtifact() is not null,
        MailRewardType.Currency => mail.rewardData.TableItemData.type == ItemType.Currency,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "There is no such kind of mail."),
    });

    /// <summary>
    /// Filters the player's mails anew and replaces the list, which is how new and claimed mails
    /// get noticed.
    /// </summary>
    public List<MailData> SortingData()
    {
        var mails = GetDatas(m_RewardType);
        // With the flag off, the newest mail or the one that expires soonest comes first; with it
        // on, the oldest or the one that lasts longest. Mails with equal times keep the order they
        // have in User.Mail. The filter is lazy and runs only here, as the list is built.
        return m_Datas = m_RewardDate == MailRewardDate.RecivedData
            ? [.. m_IsDescending ? mails.OrderBy(mail => mail.createdAt) : mails.OrderByDescending(mail => mail.createdAt)]
            : [.. m_IsDescending ? mails.OrderByDescending(mail => mail.expireTime) : mails.OrderBy(mail => mail.expireTime)];
    }

    /// <summary>
    /// Told by the kind of mail and not by its reward, so a bought creature counts under Shop only.
    /// </summary>
    static bool IsPurchase(MailData mail) => mail.TableMailData.mailType == MailType.ShopPurchase;
}
