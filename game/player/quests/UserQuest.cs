using Newtonsoft.Json;

/// <summary>The quests of the player.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class UserQuest : BaseUser, IDay
{
    [JsonProperty]
    readonly Dictionary<MissionKind, QuestContainer> m_Quests = new()
    {
        [MissionKind.Daily] = new(),
        [MissionKind.Weekly] = new(),
        [MissionKind.Monthly] = new(),
        [MissionKind.Creature] = new(),
        [MissionKind.Rune] = new(),
        [MissionKind.Dungeon] = new(),
        [MissionKind.Beginner] = new(),
        [MissionKind.Intermediate] = new(),
    };

    public IReadOnlyDictionary<MissionKind, QuestContainer> Quests => m_Quests;

    public override void Initialize()
    {
        foreach (var (kind, container) in m_Quests) container.Import(kind);
    }

    public override void Start()
    {
        foreach (var (kind, container) in m_Quests) container.Start(kind);
    }

    internal void FitTables()
    {
        foreach (var container in m_Quests.Values) container.m_Datas.RemoveLost(static quest => quest.Key, static quest => quest.TableQuestData);
    }

    /// <summary>Weekly and monthly quests come back when their milestone is claimed instead.</summary>
    public void StartDay()
    {
        foreach (var quest in GetQuestDatas(MissionKind.Daily)) quest.Reset();
    }

    public QuestContainer GetQuestContainer(MissionKind kind) => m_Quests[kind];

    public IEnumerable<QuestData> GetQuestDatas(MissionKind kind) => m_Quests[kind].Datas.Values;

    public IEnumerable<QuestData> GetAllQuestDatas() => m_Quests.Values.SelectMany(container => container.Datas.Values);

    public int GetTier(MissionKind kind) => m_Quests[kind].Tier;

    public int GetCurrentStep(MissionKind kind) => m_Quests[kind].Step;

    public void SetQuestClaimed(QuestData questData) => questData.OnClaim();

    /// <summary>The milestone's reward was taken.</summary>
    public bool IsClear(MissionKind kind) => m_Quests[kind].IsMilestoneClaimed();

    /// <summary>Beginners first. None when both lines are done.</summary>
    public MissionKind GetCurProgressingMissionKind() =>
        !IsClear(MissionKind.Beginner) ? MissionKind.Beginner : !IsClear(MissionKind.Intermediate) ? MissionKind.Intermediate : MissionKind.None;

    /// <summary>Behind the last step it is the one for the whole line. Null when there is none.</summary>
    public QuestData GetCurProgressingMissionData() => ProgressingIn(GetCurrentMissionContainer());

    /// <summary>Null when both lines are done.</summary>
    public QuestContainer GetCurrentMissionContainer() => m_Quests.GetValueOrDefault(GetCurProgressingMissionKind());

    public bool IsAllMissionsCompleted() => IsFirstClaimed(MissionKind.Beginner) && IsFirstClaimed(MissionKind.Intermediate);

    public bool HasMissionNotification() => HasMissionNotification(MissionKind.Beginner) || HasMissionNotification(MissionKind.Intermediate);

    public bool HasMissionNotification(MissionKind missionKind) => ProgressingIn(m_Quests.GetValueOrDefault(missionKind))?.IsClearAndNotClaimed() ?? false;

    /// <summary>A reward waits in one of the kinds.</summary>
    public bool HasNotification(MissionKind kind)
    {
        foreach (var (each, container) in m_Quests)
            if ((each & kind) != 0 && container.Datas.Values.Any(quest => quest.IsClearAndNotClaimed())) return true;
        return false;
    }

    /// <summary>What the player does counts only for missions that have been reached.</summary>
    public bool IsIncrementalProgressable(QuestData questData)
    {
        var row = questData.TableQuestData;
        return !QuestUtil.IsMission(row.kind) || row.index <= GetCurrentStep(row.kind);
    }

    public bool IsStepMatch(MissionKind kind, int targetStep) => GetCurrentStep(kind) >= targetStep;

    static QuestData ProgressingIn(QuestContainer mission) => mission?.Current ?? mission?.MilestoneQuest;

    bool IsFirstClaimed(MissionKind kind) => GetQuestDatas(kind).FirstOrDefault()?.IsClaimed() ?? false;
}
