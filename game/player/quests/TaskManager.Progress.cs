public partial class TaskManager
{
    /// <summary>
    /// Clearing a stage 3 times at once can be one report with a count of 3.
    /// </summary>
    public void ReportDungeonClear(string dungeonKey, int count) => _Report(TaskData.Create(TaskType.DungeonClear, count).InsertDungeonKey(dungeonKey));

    /// <param name="fieldLv">The field that comes next.</param>
    public void ReportFieldClear(int fieldLv) => _Report(TaskData.Create(TaskType.FieldClear, 1).InsertFiledLv(fieldLv));

    public void ReportFieldBattle() => Report(TaskType.FieldBattle);

    /// <summary>
    /// ClaimReward sends this while the quest is still unclaimed. ValidateTask turns away such
    /// quests, so a quest can't count its own completion.
    /// </summary>
    public void ReportQuestClear(string questKey) => _Report(TaskData.Create(TaskType.QuestClear, 1).InsertQuestKey(questKey));

    /// <summary>
    /// Sends 1 whatever the level; the level reached travels beside it for the conditions.
    /// </summary>
    public void ReportTamerLvUp(int postLevel) => _Report(TaskData.Create(TaskType.TamerLvUp, 1).InsertTamerLv(postLevel));

    public void ReportOnDailyStart(DateTime now) => ReportMoment(TaskType.Daily, now);
    public void ReportOnWeeklyStart(DateTime now) => ReportMoment(TaskType.Weekly, now);
    public void ReportOnMonthlyStart(DateTime now) => ReportMoment(TaskType.Monthly, now);

    /// <summary>Now and then, while the player is in the field.</summary>
    public void ReportOnTime(DateTime now) => ReportMoment(TaskType.OnTime, now);

    /// <summary>
    /// The caller's time goes along, so handlers can judge by that moment instead of reading a
    /// clock.
    /// </summary>
    void ReportMoment(TaskType type, DateTime now) => _Report(TaskData.Create(type, 1).InsertDateTime(now));
}
