/// <summary>Moves quests on, and says so when one is done.</summary>
public class QuestTaskManager : BaseTaskManager
{
    /// <summary>
    /// Checks the conditions of counting quests only; the calculator below has a validator of its
    /// own.
    /// </summary>
    readonly TaskConditionValidator _conditionValidators = new();
    readonly StaticQuestProgressCalculator _staticQuestCalculator = new();

    public override void Report(TaskData taskData, CountingType countingType)
    {
        // The sequence is lazy and reads the containers directly, so no quest may be added to them
        // while one of the loops below still walks it.
        var quests = User.Quest.GetAllQuestDatas();
        switch (countingType)
        {
            case CountingType.Static: ProcessStatic(quests, taskData.TaskType); break;
            case CountingType.Incremental: ProcessIncremental(quests, taskData); break;
            default: throw new ArgumentOutOfRangeException(nameof(countingType), countingType, "Quests can't count that way.");
        }
    }

    /// <summary>They look at what the player has now.</summary>
    public void ProcessStatic(IEnumerable<QuestData> datas, TaskType type)
    {
        // The report only chooses which quests to recount. Its value is not passed on, since the
        // progress is calculated from what the player has.
        foreach (var quest in datas)
            if (quest.IsStatic && quest.TableQuestData.taskType == type) UpdateStaticQuestProgressInternal(quest);
    }

    /// <summary>They count what the player does.</summary>
    public void ProcessIncremental(IEnumerable<QuestData> datas, TaskData taskData)
    {
        // A mission with index 3 gains nothing while its line is at step 2; the milestone, with
        // index 0, is let through at any step.
        foreach (var quest in datas)
            if (!quest.IsStatic && ValidateTask(quest, taskData) && User.Quest.IsIncrementalProgressable(quest)) Accept(quest, taskData);
    }

    /// <summary>
    /// A done quest takes no more until its reward is claimed. A claimed one passes again, but its
    /// progress stays capped at the destination.
    /// </summary>
    public override bool ValidateTask(ITaskUserData userTaskData, TaskData taskData) =>
        userTaskData is QuestData { TableQuestData: var row } quest && row.taskType == taskData.TaskType && !quest.IsClearAndNotClaimed()
        && _conditionValidators.ValidateConditions(row, taskData);

    public override void Accept(ITaskUserData userTaskData, TaskData taskData)
    {
        if (userTaskData is not QuestData quest) return;
        // For a static quest the value replaces the progress, for the others it is added, so a
        // static caller must pass the full count.
        quest.Accept(taskData);
        if (QuestUtil.IsMission(quest.TableQuestData.kind)) EventManager.Send(EventName.Quest.Refresh);
        // Checked after the progress has moved. Both callers keep done quests out, so completion
        // is announced just when the destination is reached.
        if (quest.IsClearAndNotClaimed()) OnQuestCompleted(quest);
    }

    public void OnQuestCompleted(QuestData questData)
    {
        EventManager.Send(EventName.Quest.Accept, questData);
        NotificationBadge.Notify(ToBadgeType(questData.TableQuestData.kind));
    }

    /// <summary>
    /// Arms compare the whole value, not single flags, so a combination without an arm of its own
    /// gets the general quest badge.
    /// </summary>
    public static BadgeType ToBadgeType(MissionKind kind) => kind switch
    {
        MissionKind.Daily => BadgeType.QuestDaily,
        MissionKind.Weekly => BadgeType.QuestWeekly,
        MissionKind.Monthly => BadgeType.QuestMonthly,
        MissionKind.Creature => BadgeType.ChallengeCreature,
        MissionKind.Rune => BadgeType.ChallengeArtifact,
        MissionKind.Dungeon => BadgeType.ChallengeDungeon,
        MissionKind.Challenge => BadgeType.Challenge,
        MissionKind.Beginner => BadgeType.MissionRabolt,
        MissionKind.Intermediate => BadgeType.MissionMarius,
        _ => BadgeType.Quest,
    };

    /// <summary>After anything may have changed.</summary>
    public void UpdateStaticQuest()
    {
        foreach (var quest in User.Quest.GetAllQuestDatas())
            if (quest.IsStatic) UpdateStaticQuestProgressInternal(quest);
    }

    /// <summary>The progress can fall again, until the quest has once been done.</summary>
    public void UpdateStaticQuestProgressInternal(QuestData questData)
    {
        if (questData.IsClaimed()) return;
        var row = questData.TableQuestData;
        var progress = _staticQuestCalculator.CalculateProgress(row);
        // With a destination of 5, progress may fall from 3 to 2; a count of 7 is stored as 5, and
        // a later count of 4 is ignored because the quest is already clear.
        if (progress != questData.Current && !questData.IsClear()) Accept(questData, TaskData.Create(row.taskType, progress));
    }
}
