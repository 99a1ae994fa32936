using KOL.Vantor.Table;

/// <summary>What a unit has done in a battle.</summary>
public class UnitStatisticsData(UnitInfo unitInfo) : BaseData(unitInfo.guid)
{
    public float totalDamageGiven;
    public float totalDamageReceived;
    public float totalHealingGiven;

    public UnitInfo UnitInfo { get; } = unitInfo;

    /// <summary>Null when the table doesn't know the creature.</summary>
    public TableCreatureData Data => Table.Creature.GetData(UnitInfo.key);
}
