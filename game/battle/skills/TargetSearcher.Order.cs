// Who counts, and who comes first.
public partial class TargetSearcher
{
    static float[] s_Keys = new float[16];

    // The row's texts, read once.
    Status m_FilterStatus;
    StatType m_SortingStat;

    public bool Filter(Creature creature)
    {
        var passes = TargetData.FilterType switch
        {
            FilterType.BUFF => creature.HasBuff(TargetData.FilterValue),
            FilterType.STATUS => creature.HasStatus(m_FilterStatus),
            _ => true,
        };
        return passes == (TargetData.FilterMatch == FilterMatch.Include);
    }

    /// <summary>Puts the first ones in order and drops the rest. Equal ones stay in the order in which they were gathered.</summary>
    void Sort(int most)
    {
        if (TargetData.SortingType == SortingType.RANDOM) UtilRandom.Shuffle(m_Targets);
        if (TargetData.SortingType is SortingType.NONE or SortingType.RANDOM) return;

        // Smaller keys come first. Those in order fill the list from its start: never more than have been read.
        var sign = TargetData.SortingMatch == SortingMatch.LESS ? 1 : -1;
        if (s_Keys.Length < m_Targets.Count) s_Keys = new float[m_Targets.Count * 2];
        var (sorted, from) = (0, Owner.Position);
        for (var i = 0; i < m_Targets.Count; i++)
        {
            var target = m_Targets[i];
            var key = KeyOf(target, from) * sign;
            var place = sorted;
            while (place > 0 && s_Keys[place - 1] > key) place--;
            if (place == most) continue;
            if (sorted < most) sorted++;
            for (var j = sorted - 1; j > place; j--) (m_Targets[j], s_Keys[j]) = (m_Targets[j - 1], s_Keys[j - 1]);
            (m_Targets[place], s_Keys[place]) = (target, key);
        }
        m_Targets.RemoveRange(sorted, m_Targets.Count - sorted);
    }

    float KeyOf(Creature creature, Vector3 from) => TargetData.SortingType switch
    {
        SortingType.STAT => creature.StatSystem.GetValue(m_SortingStat),
        SortingType.DISTANCE => Vector3.DistanceSquared(from, creature.Position),
        _ => creature.HealthRate,
    };
}
