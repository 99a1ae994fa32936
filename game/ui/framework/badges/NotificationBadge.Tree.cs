// Which badge stands below which.
public static partial class NotificationBadge
{
    /// <summary>
    /// Holds None for a badge that the settings list without a parent, and GetValueOrDefault gives
    /// None for one they don't list.
    /// </summary>
    static readonly Dictionary<BadgeType, BadgeType> s_ParentRelations = [];
    static readonly Dictionary<BadgeType, List<BadgeType>> s_ChildRelations = [];

    /// <summary>
    /// Shared by all badges with nothing below them, so whoever calls Below must only read the
    /// list; GetChildren hands out a copy.
    /// </summary>
    static readonly List<BadgeType> none = [];

    /// <summary>
    /// Field initializers run before this body, so the dictionaries exist when Load fills them.
    /// </summary>
    static NotificationBadge() => Load(NoticeIconConfig.Instance);

    /// <summary>A copy, in the order of the settings.</summary>
    public static List<BadgeType> GetChildren(BadgeType badge) => [.. Below(badge)];

    /// <summary>None for one that stands alone.</summary>
    public static BadgeType GetParent(BadgeType badge) => s_ParentRelations.GetValueOrDefault(badge);

    static List<BadgeType> Below(BadgeType badge) => s_ChildRelations.GetValueOrDefault(badge, none);

    /// <summary>Without settings each badge stands alone.</summary>
    internal static void Load(NoticeIconConfig config)
    {
        // Without clearing both, a second Load would add each child to its parent's list again.
        s_ParentRelations.Clear();
        s_ChildRelations.Clear();
        if (config is null) return;
        foreach (var relation in config.Relations) Put(relation.Type, relation.ParentType);
    }

    static void Put(BadgeType badge, BadgeType parent)
    {
        // Climbs from the new parent before anything is stored. With B already below A, putting A
        // below B climbs from B to A and throws. Notify and GetMark rely on this to come to an
        // end.
        for (var above = parent; above != BadgeType.None; above = GetParent(above))
            if (above == badge) throw new InvalidOperationException($"NoticeIconConfig puts the badge {badge} below itself, by way of {parent}.");
        s_ParentRelations[badge] = parent;
        if (parent == BadgeType.None) return;
        if (!s_ChildRelations.TryGetValue(parent, out var children)) s_ChildRelations.Add(parent, children = []);
        children.Add(badge);
    }
}
