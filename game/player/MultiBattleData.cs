/// <summary>One series of repeated battles.</summary>
public partial class MultiBattleData(IPvEStageData pveStageData, IReadOnlyList<CreatureData> participants, bool superRaid, bool continueMaxLv, bool continueLose, bool useGem, int targetCount)
{
    readonly IReadOnlyList<CreatureData> m_Participants = participants;

    public IPvEStageData PvEStageData { get; } = pveStageData;
    /// <summary>Go on when no creature can grow any more.</summary>
    public bool ContinueMaxLv { get; } = continueMaxLv;
    public bool ContinueLose { get; } = continueLose;
    /// <summary>Buy energy with gems when it runs out.</summary>
    public bool UseGem { get; } = useGem;
    public int TargetCount { get; private set; } = targetCount;
    public bool SuperRaid { get; } = superRaid;
    public int CurrentAttempt { get; private set; }
}
