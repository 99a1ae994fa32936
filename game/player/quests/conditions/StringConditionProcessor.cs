/// <summary>
/// Matches a text of the task with the condition's, ignoring case; a null text or an operator other
/// than Equal fails, so extractors return null for "doesn't apply".
/// </summary>
public class StringConditionProcessor(Func<TaskData, string> m_ValueExtractor) : IConditionProcessor
{
    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData) =>
        ValidateStringComparison(m_ValueExtractor(taskData), conditionValue, operatorType);

    public static bool ValidateStringComparison(string actual, string expected, TaskConditionOperatorType operatorType) =>
        operatorType == TaskConditionOperatorType.Equal && actual is not null && actual.Equals(expected, StringComparison.OrdinalIgnoreCase);
}
