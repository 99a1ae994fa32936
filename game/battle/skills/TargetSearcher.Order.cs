// Who counts, and who comes first.
public partial class TargetSearcher
{
    static readonly List<float> s_Keys = [];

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

    /// <summary>Equal ones stay in the order in which they were gathered.</summary>
    void Sort()
    {
        if (TargetData.SortingType == SortingType.RANDOM) UtilRandom.Shuffle(m_Targets);
        if (TargetData.SortingType is SortingType.NONE or SortingType.RANDOM) return;

        // Smaller keys come first.
        var sign = TargetData.SortingMatch == SortingMatch.LESS ? 1 : -1;
        s_Keys.Clear();
        for (var i = 0; i < m_Targets.Count; i++)
        {
            var target = m_Targets[i];
            var key = KeyOf(target) * sign;
            var place = i;
            while (place > 0 && s_Keys[place - 1] > key) place--;
            s_Keys.Insert(place, key);
            m_Targets.RemoveAt(i);
            m_Targets.Insert(place, target);
        }
    }

    float KeyOf(Creature creature) => TargetData.SortingType switch
    {
        SortingType.STAT => creature.StatSystem.GetValue(m_SortingStat),
        SortingType.DISTANCE => Owner.SqrDistance(creature),
        _ => creature.HealthRate,
    };
}
