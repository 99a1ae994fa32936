/// <summary>Opens a list of quests at one kind.</summary>
public abstract class QuestKindParam(MissionKind kind)
{
    public readonly MissionKind kind = kind;
}

public class UIQuestPopupParam(MissionKind kind) : QuestKindParam(kind);

public class UIChallengePopupParam(MissionKind kind) : QuestKindParam(kind);

public class UIMissionPopupParam(MissionKind kind) : QuestKindParam(kind);
