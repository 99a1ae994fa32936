/*
 * Decides which creature badges have news by asking the player's artifacts, creatures and creature
 * index. NotificationBadge finds these classes by their attribute, which must name a different
 * badge for each rule, and creates them without arguments. They keep no state of their own, so
 * someone has to call Notify after the data changes.
 */
using KOL.Vantor.Table;

/// <summary>New artifacts that the player hasn't looked at.</summary>
[Notification(BadgeType.Creature)]
public class CreatureBadge() : UnlockedDotBadge(UnlockKey.Unlock_CreatureInfo)
{
    protected override bool HasNews => User.Artifact.HasNewItemData(ArtifactPartType.All);
}

[Notification(BadgeType.CreatureLevel)]
public class CreatureLevelBadge : DotBadge
{
    protected override bool HasNews => User.Creature.IsLevelUpNotification();
}

[Notification(BadgeType.CreatureLimitBreak)]
public class CreatureLimitBreakBadge : DotBadge
{
    protected override bool HasNews => User.Creature.IsLimitBreakNotification();
}

[Notification(BadgeType.CreatureEvo)]
public class CreatureEvoBadge : DotBadge
{
    protected override bool HasNews => User.Creature.IsEvolveNotification();
}

[Notification(BadgeType.CreatureIndex)]
public class CreatureIndexBadge : DotBadge
{
    protected override bool HasNews => User.CreatureIndex.IsNotification();
}
