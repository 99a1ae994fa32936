/// <summary>
/// Compares a moment of the task with one parsed from the condition's text; text of the wrong
/// format fails the condition.
/// </summary>
public class DateTimeConditionProcessor(Func<TaskData, DateTime> m_ValueExtractor) : IConditionProcessor
{
    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData)
    {
        DateTime expected;
        try
        {
            expected = DateTimeUtility.ParseToUTC(conditionValue);
        }
        catch (FormatException)
        {
            return false;
        }
        return ValidateDateTimeComparison(m_ValueExtractor(taskData), expected, operatorType);
    }

    /// <summary>
    /// CompareTo looks at ticks and ignores the Kind, so both times have to be UTC already.
    /// </summary>
    public static bool ValidateDateTimeComparison(DateTime actual, DateTime expected, TaskConditionOperatorType operatorType) => ConditionOrder.Holds(actual.CompareTo(expected), operatorType);
}
