/// <summary>Whether an effect takes hold, and if not why.</summary>
public enum EffectProbResult
{
    Passed = 0,
    CannotUseFailed = 1,
    ProbFailed = 2,
    BuffFailed = 3,
    AccFailed = 4,
    ImmuneFailed = 5,
}
