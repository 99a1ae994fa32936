public static partial class GrowthUtility
{
    /// <summary>How much experience the levels of a creature take. Its rank sets the curve.</summary>
    public static partial class LevelUp
    {
        public static int GetNeedExp(CreatureData creature, int level)
        {
            var rank = creature.RankUp.Data;
            return Rounded(rank.expBase * MathF.Pow(rank.expMultiplier, level - 1));
        }

        /// <summary>For the first so many levels together.</summary>
        public static int GetNeedTotalExp(CreatureData creature, int reachableLv)
        {
            if (reachableLv < 1) return 0;
            var rank = creature.RankUp.Data;
            double m = rank.expMultiplier;
            return Rounded((float)((Math.Pow(m, reachableLv) - 1) * rank.expBase / (m - 1)));
        }

        public static int GetCurLvToTargetLvExp(CreatureData creature, int curLevel, int targetLevel) =>
            curLevel >= targetLevel ? 0 : GetNeedTotalExp(creature, targetLevel - 1) - GetNeedTotalExp(creature, curLevel - 1);

        public static bool IsMaxLevel(CreatureData creature, int level) => level >= creature.RankUp.Data.maxLevel;

        public static bool CanLevelUp(CreatureData creature, int level, float exp) => !IsMaxLevel(creature, level) && exp >= GetNeedExp(creature, level);

        /// <summary>How many levels the experience pays for.</summary>
        public static int GetLevelUpCount(CreatureData creature, int totalExp, int lv)
        {
            var rank = creature.RankUp.Data;
            var m = rank.expMultiplier;
            var next = GetNeedTotalExp(creature, lv + 1) - GetNeedTotalExp(creature, lv);
            var y = (m - 1) * totalExp / (next / m) + 1;
            var count = Math.Min((int)MathF.Floor((float)Math.Log(y, m)), rank.maxLevel - lv);
            // Just below a boundary the logarithm is a level ahead of the rounded costs.
            return count > 0 && GetCurLvToTargetLvExp(creature, lv, lv + count) > totalExp ? count - 1 : count;
        }

        /// <summary>Experience of a battle, with what the boosts of the moment add.</summary>
        public static int ApplyExpBoost(int baseExp) => Rounded(Logic.Boost.GetBoostMultiplier(BoostType.CreatureXp) * baseExp);

        /// <summary>Turns the experience that a creature has into levels and leaves it the rest.</summary>
        public static void OnLevelUp(CreatureData creature)
        {
            var before = creature.Level.Level;
            var (level, exp) = Climb(creature, before, (int)creature.Level.Exp);
            if (level > before) Logic.Creature.LevelUp(creature, level - before, exp);
        }

        /// <summary>Level by level, at the price that the bar shows: the sums for many levels are rounded in another way.</summary>
        public static (int Level, int Exp) Climb(CreatureData creature, int level, int exp)
        {
            while (CanLevelUp(creature, level, exp)) exp -= GetNeedExp(creature, level++);
            return (level, exp);
        }

        static int Rounded(float value) => float.IsPositiveInfinity(value) ? int.MinValue : (int)MathF.Round(value);
    }
}
