using Vantor;

// Who counts, and who comes first.
public partial class TargetSearcher
{
    public bool Filter(Creature x)
    {
        var passes = TargetData.FilterType switch
        {
            FilterType.BUFF => TargetFilter.FilterBuff(x, TargetData.FilterValue),
            FilterType.STATUS => TargetFilter.FilterStatus(x, TargetData.FilterValue),
            _ => true,
        };
        return passes == (TargetData.FilterMatch == FilterMatch.Include);
    }

    /// <summary>Below 0 when x comes first, 0 when both are equal.</summary>
    public int Sort(Creature x, Creature y)
    {
        var order = TargetData.SortingType switch
        {
            SortingType.STAT => TargetCompare.CompareStat(TargetData.SortingValue, x, y),
            SortingType.DISTANCE => TargetCompare.CompareDistance(Owner, x, y),
            SortingType.CUR_HEALTH_RATE => TargetCompare.CompareCurHealthRate(x, y),
            SortingType.RANDOM => TargetCompare.CompareRandom(x, y),
            _ => 0,
        };
        return TargetData.SortingMatch == SortingMatch.LESS ? order : -order;
    }

    /// <summary>Puts the first ones in order and drops the rest. Equal ones stay in the order in which they were gathered.</summary>
    void KeepFirst(int most)
    {
        if (TargetData.SortingType == SortingType.RANDOM) UtilRandom.Shuffle(m_Targets);
        else if (TargetData.SortingType != SortingType.NONE)
        {
            // Those in order fill the list from its start: never more than have been read.
            var sorted = 0;
            for (var i = 0; i < m_Targets.Count; i++)
            {
                var target = m_Targets[i];
                var place = sorted;
                while (place > 0 && Sort(target, m_Targets[place - 1]) < 0) place--;
                if (place == most) continue;
                if (sorted < most) sorted++;
                for (var j = sorted - 1; j > place; j--) m_Targets[j] = m_Targets[j - 1];
                m_Targets[place] = target;
            }
        }
        if (most < m_Targets.Count) m_Targets.RemoveRange(most, m_Targets.Count - most);
    }

    public static class TargetFilter
    {
        public static bool FilterBuff(Creature x, string filterValue) => x.HasBuff(filterValue);

        /// <summary>A text that names no status asks whether the creature has none at all.</summary>
        public static bool FilterStatus(Creature x, string filterValue) => x.HasStatus(Util.ParseEnum<Status>(filterValue));
    }

    /// <summary>Below 0 when the left one has less.</summary>
    public static class TargetCompare
    {
        public static int CompareStat(string statKey, Creature lhs, Creature rhs)
        {
            var stat = Table.Stat.GetData(statKey).type;
            return lhs.StatSystem.GetValue(stat).CompareTo(rhs.StatSystem.GetValue(stat));
        }

        public static int CompareDistance(Creature owner, Creature lhs, Creature rhs) => owner.SqrDistance(lhs).CompareTo(owner.SqrDistance(rhs));

        public static int CompareCurHealthRate(Creature lhs, Creature rhs) => lhs.HealthRate.CompareTo(rhs.HealthRate);

        public static int CompareRandom(Creature lhs, Creature rhs) => UtilRandom.NegativeOneOrPositiveOne;
    }
}
