/*
 * Covers rewards that find no room and wait in the mail. The constructor fills the storage for
 * heart stones, so one more of them cannot be taken in. One test moves the clock to see the menu
 * button follow the mail as it expires, the other tries to receive a stone that still does not
 * fit.
 */
namespace Tests;

public class InboxTests : LobbyWidgetTests
{
    public InboxTests()
    {
        while (!Logic.Artifact.HasMaxArtifact(ArtifactPartType.Heart)) User.Artifact.Add(Heart());
    }

    static ArtifactData Heart() => Logic.Artifact.CreateArtifact(ArtifactPartType.Heart, ArtifactSetType.ATK, TribeType.None);

    /// <summary>As the market sells them.</summary>
    static RewardData OneMore()
    {
        // The stone is made beforehand and set into the reward, which therefore carries one
        // definite heart.
        var reward = new ArtifactRewardData("Item_DynamicArtifact", 1);
        reward.SetArtifact(Heart());
        return reward;
    }

    [Fact]
    public void TheButtonCallsAsLongAsThereIsMail()
    {
        var button = Show(new UIMenuMail());
        button.Initialize();
        Assert.False(button.toggler._Toggle);
        // The storage is full, so receiving this reward turns it into mail.
        RewardManager.Instance.ClearRewards().AddReward(OneMore()).Receive(RSN.Market, "");
        Assert.True(button.toggler._Toggle);

        // A hundred days is longer than the mail lasts.
        Wait(TimeSpan.FromDays(100));
        Loop.RunFrame();
        Assert.False(button.toggler._Toggle);
        // A wrong clock takes nothing away before the mailbox opens.
        Wait(TimeSpan.FromDays(-100));
        Loop.RunFrame();
        Assert.True(button.toggler._Toggle);

        Wait(TimeSpan.FromDays(100));
        // No frame runs after the clock has moved, so opening the inbox must itself put the button
        // out.
        Popups.OpenPopup<UIInboxPopup>();
        Assert.False(button.toggler._Toggle);
        button.Release();
    }

    [Fact]
    public void AStoneWithoutRoomStaysInItsMail()
    {
        User.Mail.OnReceiveMail(OneMore(), MailType.FreeReward);
        var mail = User.Mail.GetMailDatas()[0];
        var inbox = Popups.OpenPopup<UIInboxPopup>();
        Loop.RunFrame();
        inbox.SceneObject.InChildren<UIInboxCellView>().OnReceive();
        // The very same mail must remain, not a new one sent in its place.
        Assert.Same(mail, Assert.Single(User.Mail.GetMailDatas()));
        Assert.False(Popups.IsOpen<UIRewardPopup>());
    }
}
