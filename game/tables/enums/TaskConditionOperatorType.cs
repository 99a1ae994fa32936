/// <summary>
/// Names the ways to compare a task's value in its condition.
/// </summary>
public enum TaskConditionOperatorType
{
    None = 0,
    Equal = 1,
    Greater = 2,
    GreaterEqual = 3,
    Less = 4,
    LessEqual = 5,
    Max = 6,
    Any = 7,
    ModuloEqual = 8,
}
