/// <summary>
/// Tests an artifact's part type as a set of flags: the text of the condition is parsed into such a
/// set, and the operator decides how much of it has to match.
/// </summary>
public class ArtifactPartTypeConditionProcessor(Func<TaskData, ArtifactPartType> m_ValueExtractor) : IConditionProcessor
{
    public bool Validate(string conditionValue, TaskConditionOperatorType operatorType, TaskData taskData)
    {
        if (!Enum.TryParse<ArtifactPartType>(conditionValue, ignoreCase: true, out var expected))
        {
            EngineLog.Warning("[Quest] Wrong ConditionValue, Check Table ConditionValue About ArtifactPartType : " + conditionValue);
            return false;
        }
        var actual = m_ValueExtractor(taskData);
        // Any needs one shared bit, Equal the same bits: 2 against 6 passes Any but not Equal.
        return operatorType switch
        {
            TaskConditionOperatorType.Any => (actual & expected) != 0,
            TaskConditionOperatorType.Equal => actual == expected,
            _ => false,
        };
    }
}
