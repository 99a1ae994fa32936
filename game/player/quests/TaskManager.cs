using Vantor;

/// <summary>Where the rules of the game tell what the player just did. Those who care hear it before the report returns.</summary>
public partial class TaskManager : Singleton<TaskManager>
{
    readonly QuestTaskManager m_QuestTaskManager = new();
    readonly PackageTaskManager m_PackageTaskManager = new();

    /// <summary>In the order in which they hear of it.</summary>
    public List<BaseTaskManager> Handlers { get; }

    public TaskManager() => Handlers = [m_QuestTaskManager, m_PackageTaskManager];

    /// <summary>Whenever the lobby begins.</summary>
    public void Initialize() => UpdateStaticQuest();

    /// <summary>Looks again at what the player has.</summary>
    public void UpdateStaticQuest() => m_QuestTaskManager.UpdateStaticQuest();

    public void _Report(TaskData taskData)
    {
        foreach (var handler in Handlers) handler.Handle(taskData);
    }

    void Report(TaskType type, int value = 1) => _Report(TaskData.Create(type, value));
}
