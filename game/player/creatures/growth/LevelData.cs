using KOL.Vantor.Table;

/// <summary>Experience makes levels, as far as the rank allows.</summary>
public class LevelData : GrowthData<TableCreatureLevelData>
{
    /// <summary>Gathered for the next level.</summary>
    public float Exp;

    public LevelData() => Level = 1;

    public override TableCreatureLevelData Data => Table.CreatureLevel.GetData(Level);

    public override int GetMinLevel() => 1;

    public override int GetMaxLevel() => CreatureData.RankUp.Data.maxLevel;

    public override bool IsMaxLevel() => GrowthUtility.LevelUp.IsMaxLevel(CreatureData, Level);

    public override bool CanLevelUp() => GrowthUtility.LevelUp.CanLevelUp(CreatureData, Level, Exp);

    /// <summary>Levels up as often as the experience suffices.</summary>
    public void AddXp(float exp)
    {
        Exp += IsMaxLevel() ? 0 : exp;
        GrowthUtility.LevelUp.OnLevelUp(CreatureData);
    }

    public void SetRemainExp(float exp) => Exp = IsMaxLevel() ? 0 : exp;

    public bool CanLimitBreakAndMaxLevel() => CreatureData.RankUp.CanLevelUp() && IsMaxLevel();
}
