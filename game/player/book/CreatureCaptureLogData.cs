/// <summary>
/// Keeps one capture for the log: when and at which stage level it happened and what reward it
/// brought, under the key of the creature.
/// </summary>
public enum CaptureEventTier
{
    Excellent = 0,
    Good = 1,
    Nice = 2,
    Unlucky = 3,
}

/// <summary>A creature that was captured, and what it brought.</summary>
public class CreatureCaptureLogData(string key) : BaseData(key)
{
    public DateTime capturedAt;
    public RewardData rewardData;
    public int stageLevel;

    public CaptureEventTier GetTier() => CaptureEventTier.Excellent;

    public string GetDescription() => throw new NotImplementedException("Captures have no description.");
}
