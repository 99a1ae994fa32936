using System.Globalization;

public class FloatConditionProcessor(Func<TaskData, float?> m_ValueExtractor) : IConditionProcessor
{
    const float Tolerance = 0.001f;

    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData) =>
        float.TryParse(conditionValue, NumberStyles.Float, CultureInfo.InvariantCulture, out var expected) && m_ValueExtractor(taskData) is { } actual
        && ConditionOrder.Holds(Math.Abs(actual - expected) < Tolerance ? 0 : actual.CompareTo(expected), operatorType);
}
