/// <summary>Compares something of a task with what a condition names.</summary>
public interface IConditionProcessor
{
    /// <summary>False also when the value can't be read, the task lacks what is asked for, or the operator makes no sense here.</summary>
    bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData);
}

static class ConditionOrder
{
    /// <param name="order">Below 0 when the actual value is smaller than the one of the condition.</param>
    public static bool Holds(int order, TaskConditionOperatorType operatorType) => operatorType switch
    {
        TaskConditionOperatorType.Equal => order == 0,
        TaskConditionOperatorType.Greater => order > 0,
        TaskConditionOperatorType.GreaterEqual => order >= 0,
        TaskConditionOperatorType.Less => order < 0,
        TaskConditionOperatorType.LessEqual => order <= 0,
        _ => false,
    };
}
