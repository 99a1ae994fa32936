/*
 * Decides which parts of the shop call for the player. Shop and ShopGroup have no mark and take
 * theirs from the badges below them, while the others answer from market or shop logic, or stay
 * silent.
 */
using KOL.Vantor.Table;

[Notification(BadgeType.Shop)]
public class ShopBadge : INoticeBadge;

[Notification(BadgeType.ShopGroup)]
public class ShopGroupBadge : INoticeBadge;

/// <summary>New goods that the player hasn't seen.</summary>
[Notification(BadgeType.ShopMarket)]
public class ShopMarketBadge() : UnlockedDotBadge(UnlockKey.Unlock_Shop)
{
    protected override bool HasNews => User.Market.isNotification;
}

/// <summary>Something is free.</summary>
[Notification(BadgeType.ShopGroupPacks)]
public class ShopGroupPacksBadge() : UnlockedDotBadge(UnlockKey.Unlock_Shop)
{
    protected override bool HasNews => Logic.Shop.IsNotification(ShopType.Package);
}

[Notification(BadgeType.ShopGroupProgress)]
public class ShopGroupProgressBadge() : UnlockedDotBadge(UnlockKey.Unlock_Shop)
{
    protected override bool HasNews => Logic.Shop.CheckProgressPackageNotify();
}

/// <summary>What only money buys never calls for the player.</summary>
public abstract class SilentBadge : INoticeBadgeMarker
{
    /// <summary>
    /// None from a marker is final: GetMark returns it without looking at the badges below. A plain
    /// INoticeBadge would pass their marks on, so the two can't be swapped.
    /// </summary>
    public BadgeMarkType GetMark() => BadgeMarkType.None;
}

[Notification(BadgeType.ShopGroupBank)]
public class ShopGroupBankBadge : SilentBadge;

[Notification(BadgeType.ShopGroupGem)]
public class ShopGroupGemBadge : SilentBadge;

[Notification(BadgeType.ShopGroupLimited)]
public class ShopGroupLimitedBadge : SilentBadge;
