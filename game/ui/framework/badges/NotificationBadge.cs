using System.Reflection;

/// <summary>The red dots of the game. Whoever changes what the player has tells the badge that it concerns: <c>NotificationBadge.Notify(BadgeType.Mail)</c></summary>
public static partial class NotificationBadge
{
    static readonly List<UINotificationBadge> s_UINotificationBadges = [];

    static readonly Dictionary<BadgeType, INoticeBadge> s_Notifications = GameTypes.Of<INoticeBadge>()
        .Where(type => type.IsDefined(typeof(NotificationAttribute)))
        .ToDictionary(type => type.GetCustomAttribute<NotificationAttribute>().badge, type => (INoticeBadge)Activator.CreateInstance(type));

    /// <summary>Finds the rules, if nobody has asked for one yet.</summary>
    public static void Initialize() { }

    /// <summary>Null for a badge without a rule.</summary>
    public static INoticeBadge GetNotification(BadgeType badge) => s_Notifications.GetValueOrDefault(badge);

    /// <summary>A badge without a mark of its own has a dot when one below it has a mark.</summary>
    public static BadgeMarkType GetMark(BadgeType badge)
    {
        switch (GetNotification(badge))
        {
            case INoticeBadgeMarker marker: return marker.GetMark();
            case INoticeBadgeCounter counter: return counter.GetCount() == 0 ? BadgeMarkType.None : BadgeMarkType.Count;
        }
        foreach (var child in Below(badge))
            if (GetMark(child) != BadgeMarkType.None) return BadgeMarkType.Dot;
        return BadgeMarkType.None;
    }

    public static bool IsActive(BadgeType badge)
    {
        if (GetNotification(badge) is INoticeBadgeMarker marker) return marker.GetMark() == BadgeMarkType.Dot;
        foreach (var child in Below(badge))
            if (IsActive(child)) return true;
        return false;
    }

    public static int GetCount(BadgeType badge) => (GetNotification(badge) as INoticeBadgeCounter)?.GetCount() ?? 0;

    /// <summary>It is told at once how things stand.</summary>
    public static void AddListener(UINotificationBadge widget)
    {
        s_UINotificationBadges.Add(widget);
        widget.OnNotify(GetMark(widget.badgeType));
    }

    public static void RemoveListener(UINotificationBadge widget) => s_UINotificationBadges.Remove(widget);

    /// <summary>What the badge stands for may have changed: shows it, and all above it, anew.</summary>
    public static void Notify(BadgeType badgeType)
    {
        for (var badge = badgeType; badge != BadgeType.None; badge = GetParent(badge)) NotifySpecific(badge);
    }

    public static void NotifySpecific(BadgeType badgeType)
    {
        var mark = GetMark(badgeType);
        // A list of its own: a badge that shows itself may show or hide others.
        foreach (var widget in s_UINotificationBadges.FindAll(widget => widget.badgeType == badgeType)) widget.OnNotify(mark);
    }

    /// <summary>Those below it that have no others below them, and itself.</summary>
    public static void NotifyAll(BadgeType badgeType)
    {
        NotifyLeaves(badgeType);
        NotifySpecific(badgeType);
    }

    /// <summary>After something that may have changed anything, such as a new day.</summary>
    public static void NotifyAll()
    {
        foreach (var widget in s_UINotificationBadges.ToArray()) widget.OnNotify(GetMark(widget.badgeType));
    }

    static void NotifyLeaves(BadgeType badge)
    {
        var children = Below(badge);
        if (children.Count == 0) NotifySpecific(badge);
        foreach (var child in children) NotifyLeaves(child);
    }
}
