/// <summary>
/// Chooses between a limited number of targets and all of them.
/// </summary>
public enum TargetCountType
{
    COUNT = 0,
    ALL = 1,
}
