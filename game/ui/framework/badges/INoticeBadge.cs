/// <summary>The rule of a badge. One that is nothing more stands for those below it.</summary>
public interface INoticeBadge;

public interface INoticeBadgeMarker : INoticeBadge
{
    BadgeMarkType GetMark();
}

public interface INoticeBadgeCounter : INoticeBadge
{
    int GetCount();
}

/// <summary>Says which badge the rule is for. A class with it is found without any further entry.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NotificationAttribute(BadgeType badge) : Attribute
{
    public readonly BadgeType badge = badge;
}

/// <summary>A dot as long as something waits.</summary>
public abstract class DotBadge : INoticeBadgeMarker
{
    protected abstract bool HasNews { get; }

    public BadgeMarkType GetMark() => HasNews ? BadgeMarkType.Dot : BadgeMarkType.None;
}

/// <summary>Nothing waits behind what is still closed.</summary>
public abstract class UnlockedDotBadge(string unlockKey) : INoticeBadgeMarker
{
    protected abstract bool HasNews { get; }

    public BadgeMarkType GetMark() => UnlockManager.IsUnlock(unlockKey) && HasNews ? BadgeMarkType.Dot : BadgeMarkType.None;
}
