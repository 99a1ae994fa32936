using KOL.Vantor.Table;

/// <summary>A creature at its highest level can rise in rank, and then learn more levels.</summary>
public class RankUpData : GrowthData<TableCreatureRankData>
{
    /// <summary>Rarer creatures start higher.</summary>
    public RankUpData(Rarity rarity) => Level = (int)rarity + 1;

    public override TableCreatureRankData Data => Table.CreatureRank.GetData(Level);

    public override int GetMinLevel() => (int)CreatureData.Rarity + 1;

    public override int GetMaxLevel() => Table.CreatureRank.MaxRank;

    public override bool IsMaxLevel() => Level >= GetMaxLevel();

    public override bool CanLevelUp() => !IsMaxLevel() && CreatureData.Level.IsMaxLevel();

    public bool CanLevelUpWithMaxLevel() => CanLevelUp() && CreatureData.Level.IsMaxLevel();
}
