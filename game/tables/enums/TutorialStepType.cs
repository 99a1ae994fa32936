public enum TutorialStepType
{
    /// <summary>The topic is played in its turn.</summary>
    Sequence = 0,
    /// <summary>The topic waits for its start condition.</summary>
    Condition = 1,
}
