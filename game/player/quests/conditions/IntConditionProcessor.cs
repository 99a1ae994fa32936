/*
 * Compares a whole number of the task with the condition's, and adds two operators to the usual
 * order: Max and ModuloEqual.
 */
using System.Globalization;

/// <param name="m_MaxValueExtractor">What the operator Max compares with.</param>
public class IntConditionProcessor(Func<TaskData, int?> m_ValueExtractor, Func<TaskData, int> m_MaxValueExtractor = null) : IConditionProcessor
{
    const int UsualMaximum = 999;

    /// <summary>
    /// The text has to parse even for Max, which then ignores the number. A null from the extractor
    /// fails under every operator.
    /// </summary>
    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData) =>
        int.TryParse(conditionValue, NumberStyles.Integer, CultureInfo.InvariantCulture, out var expected) && m_ValueExtractor(taskData) is { } actual
        && ValidateIntComparison(actual, expected, m_MaxValueExtractor?.Invoke(taskData) ?? UsualMaximum, operatorType);

    /// <summary>
    /// ModuloEqual looks at the last digit: 25 matches 5, while an expected 15 can't match.
    /// </summary>
    public static bool ValidateIntComparison(int actual, int expected, int maximum, TaskConditionOperatorType operatorType) => operatorType switch
    {
        TaskConditionOperatorType.Max => actual >= maximum,
        TaskConditionOperatorType.ModuloEqual => actual % 10 == expected,
        _ => ConditionOrder.Holds(actual.CompareTo(expected), operatorType),
    };
}
