/// <summary>
/// Ranks rarities by the numbers behind the enum, so the values of Rarity have to rise with the
/// rank. Text that doesn't parse is logged and fails, and so do operators that ConditionOrder
/// doesn't know.
/// </summary>
public class RarityConditionProcessor(Func<TaskData, Rarity> m_ValueExtractor) : IConditionProcessor
{
    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData)
    {
        if (Enum.TryParse<Rarity>(conditionValue, ignoreCase: true, out var expected)) return ValidateIntComparison((int)m_ValueExtractor(taskData), (int)expected, operatorType);
        EngineLog.Warning("[Quest] Wrong ConditionValue, Check Table ConditionValue About Rarity : " + conditionValue);
        return false;
    }

    public static bool ValidateIntComparison(int actual, int expected, TaskConditionOperatorType operatorType) => ConditionOrder.Holds(actual.CompareTo(expected), operatorType);
}
