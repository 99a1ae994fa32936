/*
 * Compares a fractional value of the task with a number in the condition, leaving room for
 * rounding.
 */
using System.Globalization;

public class FloatConditionProcessor(Func<TaskData, float?> m_ValueExtractor) : IConditionProcessor
{
    /// <summary>
    /// Widens the operators that include equality and narrows the strict ones: against 0.5, a value
    /// of 0.5005 is Equal and GreaterEqual, but not Greater.
    /// </summary>
    const float Tolerance = 0.001f;

    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData) =>
        float.TryParse(conditionValue, NumberStyles.Float, CultureInfo.InvariantCulture, out var expected) && m_ValueExtractor(taskData) is { } actual
        && operatorType switch
        {
            TaskConditionOperatorType.Equal => Math.Abs(actual - expected) < Tolerance,
            TaskConditionOperatorType.Greater => actual > expected + Tolerance,
            TaskConditionOperatorType.GreaterEqual => actual >= expected - Tolerance,
            TaskConditionOperatorType.Less => actual < expected - Tolerance,
            TaskConditionOperatorType.LessEqual => actual <= expected + Tolerance,
            _ => false,
        };
}
