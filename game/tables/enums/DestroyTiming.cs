/// <summary>What ends a skill object.</summary>
public enum DestroyTiming
{
    None = 0,
    EffectApplied = 1,
    DurationEnded = 2,
    AnimationFinished = 3,
}
