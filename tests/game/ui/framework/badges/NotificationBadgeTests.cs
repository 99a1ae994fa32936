/*
 * Checks the notification badges: the tree that carries a mark from a badge to its parents, and
 * the widgets that show it. Load replaces the tree, a counter tells how much waits, and Notify or
 * NotifyAll makes widgets read it again. Until then a widget keeps what it last showed. The tree
 * and the parcel count are static, so each test starts and ends by setting them back.
 */
namespace Tests;

public class NotificationBadgeTests : PlayerTests
{
    /// <summary>
    /// Static because the game makes the counter below by itself, so a test has no instance to hand
    /// a number to.
    /// </summary>
    static int parcels;

    public NotificationBadgeTests() => parcels = 0;

    public override void Dispose()
    {
        // Load replaced the tree for everybody, so the one of the game is put back for the tests
        // that follow.
        NotificationBadge.Load(NoticeIconConfig.Instance);
        base.Dispose();
    }

    [Fact]
    public void MenusHaveADotWhenSomethingWaitsBelowThem()
    {
        // Quest stands above Mail and Mission, and Mission above OfflineReward. Challenge has no
        // relation and must stay dark.
        NotificationBadge.Load(Tree((BadgeType.OfflineReward, BadgeType.Mission), (BadgeType.Mission, BadgeType.Quest), (BadgeType.Mail, BadgeType.Quest)));
        var (parcel, mission, quest, other) = (Place(BadgeType.OfflineReward), Place(BadgeType.Mission), Place(BadgeType.Quest), Place(BadgeType.Challenge));
        Assert.Equal("- - - -", Shown(parcel, mission, quest, other));

        parcels = 3;
        NotificationBadge.Notify(BadgeType.OfflineReward);
        // The number is shown at the badge that counts; the parents on the way up get a dot
        // without one.
        Assert.Equal("3 ! ! -", Shown(parcel, mission, quest, other));

        parcels = 0;
        NotificationBadge.Notify(BadgeType.Mail);
        // Notify goes from Mail up to Quest, which counts again and finds nothing. OfflineReward
        // and Mission aren't on that way and still show the old state.
        Assert.Equal("3 ! - -", Shown(parcel, mission, quest, other));
        NotificationBadge.NotifyAll(BadgeType.Quest);
        // From Quest downwards the parcels are read again, but Mission in between keeps its dot
        // until everything is notified.
        Assert.Equal("- ! - -", Shown(parcel, mission, quest, other));
        NotificationBadge.NotifyAll();
        Assert.Equal("- - - -", Shown(parcel, mission, quest, other));
    }

    [Fact]
    public void ADotFollowsTheSaveWhileItIsShown()
    {
        var mail = Place(BadgeType.Mail);
        // A widget that is switched off doesn't react to Notify. It catches up when it is switched
        // on, without another call.
        mail.SceneObject.Active = false;
        User.Mail.OnReceiveMail(RewardData.Create("Item_Gold", 5), MailType.QuestReward);
        NotificationBadge.Notify(BadgeType.Mail);
        Assert.Equal("-", Shown(mail));
        mail.SceneObject.Active = true;
        Assert.Equal("!", Shown(mail));

        User.Mail.OnClaim(User.Mail.GetMailDatas()[0]);
        // Claiming the mail empties the count, and the dot goes with this call.
        NotificationBadge.Notify(BadgeType.Mail);
        Assert.Equal("-", Shown(mail));
    }

    /// <summary>Its tree has no end, so the game would hang.</summary>
    [Fact]
    public void ABadgeBelowItselfIsRefused() => Assert.Throws<InvalidOperationException>(() =>
        NotificationBadge.Load(Tree((BadgeType.Mail, BadgeType.Quest), (BadgeType.Quest, BadgeType.Shop), (BadgeType.Shop, BadgeType.Mail))));

    /// <summary>For each badge of the game, on the tree that it ships with.</summary>
    [Fact]
    public void ANewPlayerIsCalledToWhatThereIs()
    {
        // Without basic eggs, the one premium egg is the sole reason for a mark, and it lights
        // Gacha too. A badge that starts to call new players fails the test.
        User.Currency.SetValue("Currency_Egg_Basic", 0);
        User.Currency.SetValue("Currency_Egg_Premium", 1);
        var called = Enum.GetValues<BadgeType>().Where(badge => NotificationBadge.GetMark(badge) != BadgeMarkType.None);
        Assert.Equal([BadgeType.Gacha, BadgeType.GachaPremium], called);
    }

    static NoticeIconConfig Tree(params (BadgeType Type, BadgeType Parent)[] relations) =>
        new() { Relations = [.. relations.Select(relation => new NoticeIconConfig.NoticeIconRelation { Type = relation.Type, ParentType = relation.Parent })] };

    /// <summary>
    /// Builds the least that the widget needs: a dot to switch on and off and a label for the
    /// number.
    /// </summary>
    static UINotificationBadge Place(BadgeType type)
    {
        var widget = new UINotificationBadge { badgeType = type, uiObject = new SceneObject("Dot"), textCount = new Label() };
        new SceneObject("Badge") { widget, widget.uiObject, new SceneObject("Count", Engine.Place.Fill) { widget.textCount } }.Place();
        return widget;
    }

    /// <summary>
    /// One sign for each widget: "-" for a hidden dot, "!" for a dot without a number, otherwise
    /// the number.
    /// </summary>
    static string Shown(params UINotificationBadge[] widgets) =>
        string.Join(' ', widgets.Select(widget => !widget.uiObject.Active ? "-" : string.IsNullOrEmpty(widget.textCount.Text) ? "!" : widget.textCount.Text));

    /// <summary>
    /// The attribute ties the counter to its badge; nothing here registers it.
    /// </summary>
    [Notification(BadgeType.OfflineReward)]
    class Parcels : INoticeBadgeCounter
    {
        public int GetCount() => parcels;
    }
}
