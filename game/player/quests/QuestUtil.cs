/// <summary>
/// Sorts kinds into groups by shared flag bits, so a combined kind may match several.
/// </summary>
public static class QuestUtil
{
    public static bool IsQuest(MissionKind kind) => (kind & MissionKind.Quest) != 0;
    public static bool IsChallenge(MissionKind kind) => (kind & MissionKind.Challenge) != 0;
    public static bool IsMission(MissionKind kind) => (kind & MissionKind.Mission) != 0;
}
