/// <summary>Hears of every task and decides what gets on by it.</summary>
public abstract class BaseTaskManager
{
    /// <summary>First for what looks at what the player has, then for what counts what the player does.</summary>
    public void Handle(TaskData taskData)
    {
        Report(taskData, CountingType.Static);
        Report(taskData, CountingType.Incremental);
    }

    public abstract void Report(TaskData taskData, CountingType countingType);
    public abstract void Accept(ITaskUserData userTaskData, TaskData taskData);
    public abstract bool ValidateTask(ITaskUserData userTaskData, TaskData taskData);
    public virtual void OnClearProcess(ITaskUserData userTaskData) { }
    public virtual void ChangeTaskProcess(ITaskUserData userTaskData) { }
}
