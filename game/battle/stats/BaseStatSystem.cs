/// <summary>The stats of somebody, by their type.</summary>
public class BaseStatSystem<T> where T : struct, Enum
{
    /// <summary>
    /// Holds the very Stat objects handed to AddStat, so a change made through another reference to
    /// one shows here too.
    /// </summary>
    readonly Dictionary<T, Stat> m_Stats = [];

    public int Count => m_Stats.Count;
    public IReadOnlyDictionary<T, Stat> Stats => m_Stats;

    public Stat this[T type] => m_Stats[type];

    /// <summary>
    /// Throws when the type is already there. The indexer, GetValue and Change throw when it is
    /// missing.
    /// </summary>
    public void AddStat(T type, Stat stat) => m_Stats.Add(type, stat);

    public float GetValue(T type) => m_Stats[type].Value;

    /// <summary>Changes of stats that this system lacks are left out.</summary>
    public void Add(StatModifiers<T> modifiers)
    {
        // Walks the stats of this system, not the set. Asking the set for a type it lacks puts an
        // empty list there, so its Count may grow.
        foreach (var (type, stat) in m_Stats)
            foreach (var mod in modifiers[type]) stat.Add(mod);
    }

    public void Add(IReadOnlyList<StatModifiers<T>> sets)
    {
        foreach (var set in sets) Add(set);
    }

    public void RemoveAll(string source)
    {
        foreach (var (_, stat) in m_Stats) stat.RemoveAll(source);
    }

    public void RemoveAll()
    {
        foreach (var (_, stat) in m_Stats) stat.RemoveAll();
    }

    public void Release() => RemoveAll();

    public void Clear() => RemoveAll();

    public void Change(T type, float value, string source) => m_Stats[type].ChangeValue(value, source);
}
