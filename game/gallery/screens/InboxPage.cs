/*
 * Shows the inbox with five mails, each of another type, which Prepare sends to the player first.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class InboxPage : PopupPage<UIInboxPopup>
{
    protected override void Prepare()
    {
        foreach (var (item, amount, type) in new[]
        {
            (ItemKey.Item_Gold, 3000, MailType.DailyReward), (ItemKey.Item_EnergyDrink, 1, MailType.FreeReward), (ItemKey.Item_ArtifactBox_Z_2, 1, MailType.QuestReward),
            (ItemKey.Item_Egg_Advanced, 2, MailType.ShopPurchase), (ItemKey.Item_Gem, 50, MailType.ReferralReward),
        })
            User.Mail.OnReceiveMail(RewardData.Create(item, amount), type);
        // The first mail is made six and a half days old, so that the list holds an old one beside
        // the new.
        User.Mail.GetMailDatas()[0].createdAt = FixedDateTime.UtcNow.AddDays(-6.5f);
    }
}
