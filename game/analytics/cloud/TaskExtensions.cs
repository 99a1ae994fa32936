namespace Vantor;

public enum TaskResult
{
    Unknown = 0,
    Canceled = 1,
    Faulted = 2,
    Completed = 3,
}

public static class TaskExtensions
{
    /// <summary>How a task ended; Unknown as long as it hasn't.</summary>
    public static TaskResult GetTaskResult(this Task task) =>
        task.IsCanceled ? TaskResult.Canceled : task.IsFaulted ? TaskResult.Faulted : task.IsCompleted ? TaskResult.Completed : TaskResult.Unknown;
}
