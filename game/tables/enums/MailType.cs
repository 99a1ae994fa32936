/// <summary>Why a mail was sent.</summary>
public enum MailType
{
    ShopPurchase = 0,
    FreeReward = 1,
    QuestReward = 2,
    ReferralReward = 3,
    DailyReward = 4,
}
