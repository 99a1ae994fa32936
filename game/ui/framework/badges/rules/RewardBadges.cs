/// <summary>
/// Lights badges for waiting mail, idle rewards and claimable progress rewards by asking the
/// player's data. TamerInfo has no mark and shows what the badges below it have.
/// </summary>
[Notification(BadgeType.Mail)]
public class MailBadge : DotBadge
{
    protected override bool HasNews => User.Mail.IsMailWaiting();
}

[Notification(BadgeType.IdleReward)]
public class IdleRewardBadge : DotBadge
{
    protected override bool HasNews => User.IdleReward.HasAnyReward();
}

[Notification(BadgeType.TamerInfo)]
public class TamerInfoBadge : INoticeBadge;

[Notification(BadgeType.TamerInfoProgressReward)]
public class TamerInfoProgressRewardBadge : DotBadge
{
    protected override bool HasNews => User.ProgressReward.HasClaimableReward();
}
