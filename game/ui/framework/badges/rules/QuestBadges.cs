/// <summary>A reward waits in one kind of quests.</summary>
public abstract class QuestKindBadge(MissionKind kind) : DotBadge
{
    /// <summary>
    /// The kind comes from the subclass, which has to keep a constructor without arguments because
    /// NotificationBadge creates the rules that way.
    /// </summary>
    protected override bool HasNews => User.Quest.HasNotification(kind);
}

/// <summary>
/// Neither a marker nor a counter, so GetMark goes on to the badges below it and gives a dot as
/// soon as one of them has a mark.
/// </summary>
[Notification(BadgeType.Quest)]
public class QuestBadge : INoticeBadge;

[Notification(BadgeType.QuestDaily)]
public class QuestDailyBadge() : QuestKindBadge(MissionKind.Daily);

[Notification(BadgeType.QuestWeekly)]
public class QuestWeeklyBadge() : QuestKindBadge(MissionKind.Weekly);

[Notification(BadgeType.QuestMonthly)]
public class QuestMonthlyBadge() : QuestKindBadge(MissionKind.Monthly);

[Notification(BadgeType.ChallengeCreature)]
public class ChallengeCreatureBadge() : QuestKindBadge(MissionKind.Creature);

/// <summary>
/// Asks for the kind Rune, although the badge is called an artifact one.
/// </summary>
[Notification(BadgeType.ChallengeArtifact)]
public class ChallengeArtifactBadge() : QuestKindBadge(MissionKind.Rune);

[Notification(BadgeType.ChallengeDungeon)]
public class ChallengeDungeonBadge() : QuestKindBadge(MissionKind.Dungeon);

/// <summary>
/// Takes its dot from below, as QuestBadge does.
/// </summary>
[Notification(BadgeType.Mission)]
public class MissionBadge : INoticeBadge;

[Notification(BadgeType.MissionRabolt)]
public class MissionRaboltBadge : DotBadge
{
    /// <summary>
    /// Asks HasMissionNotification, not the HasNotification that QuestKindBadge uses.
    /// </summary>
    protected override bool HasNews => User.Quest.HasMissionNotification(MissionKind.Beginner);
}

/// <summary>The second line begins when the first is done.</summary>
[Notification(BadgeType.MissionMarius)]
public class MissionMariusBadge : DotBadge
{
    /// <summary>
    /// The order matters: until the Beginner milestone is claimed the second question isn't asked,
    /// and the badge stays dark whatever Intermediate has.
    /// </summary>
    protected override bool HasNews =>
        User.Quest.GetQuestContainer(MissionKind.Beginner).IsMilestoneClaimed() && User.Quest.HasMissionNotification(MissionKind.Intermediate);
}
