/// <summary>Opens the list of quests at one kind.</summary>
public class UIQuestPopupParam(MissionKind kind)
{
    public readonly MissionKind kind = kind;
}

public class UIChallengePopupParam(MissionKind kind)
{
    public readonly MissionKind kind = kind;
}

public class UIMissionPopupParam(MissionKind kind)
{
    public readonly MissionKind kind = kind;
}
