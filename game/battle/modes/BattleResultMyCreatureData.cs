/// <summary>What the result says about one of the player's creatures.</summary>
public class BattleResultMyCreatureData : BaseData<string>
{
    public BattleResultMyCreatureData(IPvEStageData pveStageData, bool isVictory, bool isSuperRaid, CreatureData creatureData) : base(creatureData.Guid)
    {
        (PvEStageData, IsVictory, IsSuperRaid, CreatureData) = (pveStageData, isVictory, isSuperRaid, creatureData);
        CreatureStatisticsData = GameMode.Current?.GameStats?.GetStatData(creatureData.Guid);
        BattleXpData = new BattleXpData(creatureData.Guid);
        BattleXpData.SetXp(Logic.Dungeon.GetUnitXp(pveStageData, isVictory, isSuperRaid));
    }

    public IPvEStageData PvEStageData { get; }
    public bool IsVictory { get; }
    public bool IsSuperRaid { get; }
    /// <summary>With the experience of the battle.</summary>
    public CreatureData CreatureData { get; }
    public BattleXpData BattleXpData { get; }
    /// <summary>Null when nothing was noted about it.</summary>
    public UnitStatisticsData CreatureStatisticsData { get; }
}
