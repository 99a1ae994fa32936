/// <summary>What has to hold for a task to count. The form of the value depends on the type.</summary>
public struct TaskConditionInfo(TaskConditionType type, TaskConditionOperatorType op, string value)
{
    public TaskConditionType Type = type;
    public TaskConditionOperatorType Operator = op;
    public string Value = value;

    /// <summary>Those of a row that are set.</summary>
    public static List<TaskConditionInfo> Collect(params ReadOnlySpan<TaskConditionInfo> conditions)
    {
        var set = new List<TaskConditionInfo>();
        foreach (var condition in conditions)
            if (condition.Type != TaskConditionType.None) set.Add(condition);
        return set;
    }
}
