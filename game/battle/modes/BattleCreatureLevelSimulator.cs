/// <summary>Replays the experience of a battle that a creature has got already, from the level at which it went in.</summary>
public class BattleCreatureLevelSimulator(CreatureData creatureData, int startLevel, float startExp)
{
    public CreatureData CreatureData { get; } = creatureData;
    public int StartLevel { get; } = startLevel;
    /// <summary>Gathered within the level.</summary>
    public int StartExp { get; } = (int)startExp;
    public int FinalLevel { get; private set; }
    public int FinalExp { get; private set; }

    /// <summary>Takes the experience back from where the creature stands now. It is never more than the creature can have had.</summary>
    public static BattleCreatureLevelSimulator Before(CreatureData creature, int xp)
    {
        var (level, exp) = (creature.Level.Level, creature.Level.Exp);
        if (exp >= xp) return new(creature, level, exp - xp);
        var left = (int)(xp - exp);
        while (--level >= 1)
        {
            var need = GrowthUtility.LevelUp.GetNeedExp(creature, level);
            if (left <= need) return new(creature, level, need - left);
            left -= need;
        }
        return new(creature, 1, 0);
    }

    public void SimulateExpGain(int expToAdd) => (FinalLevel, FinalExp) = After(expToAdd);

    /// <summary>How far the bar of the level is filled, from 0 to 1.</summary>
    public float GetInitialProgress() => GetExpProgressAtPoint(0);

    /// <param name="expPoint">How much of the experience has been counted so far.</param>
    public float GetExpProgressAtPoint(int expPoint)
    {
        var (level, exp) = After(expPoint);
        return IsMaxLevel(level) ? 1 : (float)exp / GrowthUtility.LevelUp.GetNeedExp(CreatureData, level);
    }

    public int GetLevelAtPoint(int expPoint) => After(expPoint).Level;

    (int Level, int Exp) After(int amount)
    {
        var (level, exp) = (StartLevel, StartExp);
        while (amount > 0 && !IsMaxLevel(level))
        {
            var gap = GrowthUtility.LevelUp.GetNeedExp(CreatureData, level) - exp;
            if (amount < gap) return (level, exp + amount);
            (level, exp) = (level + 1, 0);
            amount -= gap;
        }
        return (level, IsMaxLevel(level) ? 0 : exp);
    }

    bool IsMaxLevel(int level) => GrowthUtility.LevelUp.IsMaxLevel(CreatureData, level);
}
