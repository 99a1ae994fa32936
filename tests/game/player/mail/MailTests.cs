/*
 * Checks the mailbox: its limit, expiry, claiming, and boxes that are opened on arrival. Mail
 * enters through User.Mail.OnReceiveMail and leaves by being claimed, by expiring or by being
 * pushed out of a full box. The tests recognise a mail by its amount and move the clock with Wait.
 */
namespace Tests;

public class MailTests : PlayerTests
{
    static void Receive(int gems) => User.Mail.OnReceiveMail(RewardData.Create("Item_Gem", gems), MailType.FreeReward);

    [Fact]
    public void AFullBoxLosesWhatWouldExpireFirst()
    {
        for (var i = 1; i <= User.Mail.MaxCount; i++)
        {
            Receive(i);
            // A minute between mails gives each its own expiry, so it is clear which one would
            // expire first.
            Wait(TimeSpan.FromMinutes(1));
        }
        // One mail too many pushes out amount 1. Amount 2 is then the first in ascending order,
        // and the newcomer with 0 is the first in descending order.
        Receive(0);
        Assert.Equal((User.Mail.MaxCount, 2), (User.Mail.GetMailDatas().Count, User.Mail.GetMailDatas()[0].rewardData.Amount));
        Assert.Equal(0, User.Mail.GetMailDatas(ascending: false)[0].rewardData.Amount);
    }

    [Fact]
    public void MailExpiresOnTheSecond()
    {
        Receive(1);
        var mail = User.Mail.GetMailDatas()[0];
        // The limit is inclusive: one second before the end of the period the mail is valid, at
        // exactly the period it has expired.
        Wait(TimeSpan.FromSeconds(mail.TableMailData.validityPeriod - 1));
        Assert.False(User.Mail.OnCheckExpiredMail());
        Wait(TimeSpan.FromSeconds(1));
        Assert.True(mail.IsExpired());
        Assert.True(User.Mail.OnCheckExpiredMail());
        Assert.False(User.Mail.HasMail());
    }

    [Fact]
    public void ClaimedMailIsShownAndGone()
    {
        Receive(5);
        var mail = User.Mail.GetMailDatas()[0];
        User.Mail.OnClaim(mail);
        // The save that has the reward no longer has the mail, and a second press finds nothing.
        Assert.Empty(Vantor.LocalSaveFile.LoadJsonObject(DataFolder.File("user.dat"))["UserMail"]["_mails"]);
        User.Mail.OnClaim(mail);
        // The second claim adds nothing, or the gems would be 10, and it adds no second reward to
        // the popup.
        Assert.Equal((5, false), (User.Currency.Gem.Aggregate, User.Mail.HasMail()));
        Assert.Equal(5, Assert.Single(Popups.GetPopup<UIRewardPopup>().Param.RewardDatas).Amount);
    }

    [Fact]
    public void ChestsAreOpenedOnArrival()
    {
        var box = Table.Item.Values.First(item => item.type == ItemType.ArtifactBox);
        User.Mail.OnReceiveMail(RewardData.Create(box.Key, 1), MailType.ShopPurchase);
        // The artifact is rolled when the mail arrives and saved with it. Rolled later, it would
        // have another guid after loading.
        var guid = ArtifactOf(User.Mail).Guid;
        Assert.True(User.Mail.IsNewMail(User.Mail.GetMailDatas()[0]));

        var loaded = Reloaded(User.Mail);
        Assert.Equal(guid, ArtifactOf(loaded).Guid);
        // Being new isn't saved, so a mail that was loaded no longer counts as new.
        Assert.False(loaded.IsNewMail(loaded.GetMailDatas()[0]));

        static ArtifactData ArtifactOf(UserMail mail) => ((ArtifactBoxRewardData)mail.GetMailDatas()[0].rewardData).GetArtifact();
    }
}
