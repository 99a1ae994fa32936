/*
 * Checks that a gain carried a creature across a level, by working back from the level it has now
 * to the one before the gain.
 */
using System.Globalization;

/// <summary>Holds for the gain that reaches the level, not for those above it.</summary>
public class CreatureLvConditionProcessor(Func<TaskData, int> m_ValueExtractor) : IConditionProcessor
{
    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData)
    {
        if (operatorType == TaskConditionOperatorType.Max || !int.TryParse(conditionValue, NumberStyles.Integer, CultureInfo.InvariantCulture, out var expected)) return false;
        var level = m_ValueExtractor(taskData);
        // From 8 to 10 with 9 expected, 8 < 9 holds; the next gain starts at 10 and fails.
        var before = level - taskData.value;
        return before < expected && IntConditionProcessor.ValidateIntComparison(level, expected, int.MaxValue, operatorType);
    }
}
