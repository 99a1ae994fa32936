using Vantor;

/// <summary>Hears what the player does and tells the quests.</summary>
public class TaskManager : Singleton<TaskManager>
{
    public void Initialize() { }

    public void ReportArtifactLvUp(ArtifactData artifact, int count) { }

    public void ReportOnDailyStart(DateTime time) { }
    public void ReportOnWeeklyStart(DateTime time) { }
    public void ReportOnMonthlyStart(DateTime time) { }
}
