using System.Collections;

/// <summary>Modifiers by the stat that they change, handed over as one. Stats copy them, so the set can be used again.</summary>
public class StatModifiers<T> : IEnumerable<KeyValuePair<T, List<StatModifier>>> where T : struct, Enum
{
    static readonly StatModifiers<T> s_None = new();

    readonly Dictionary<T, List<StatModifier>> m_modifiers = [];

    /// <summary>Shared by all: nobody adds to it.</summary>
    public static StatModifiers<T> None => s_None;

    /// <summary>How many stats have a list, empty ones included.</summary>
    public int Count => m_modifiers.Count;

    /// <summary>Makes the list when there is none.</summary>
    public List<StatModifier> this[T type]
    {
        get
        {
            if (!m_modifiers.TryGetValue(type, out var mods)) m_modifiers.Add(type, mods = []);
            return mods;
        }
    }

    public void Add(T type, StatModifier mod) => this[type].Add(mod);

    /// <summary>With validation, a modifier of 0 is left out.</summary>
    public void Add(T type, StatModifier mod, bool validation)
    {
        if (!validation || mod.value != 0) Add(type, mod);
    }

    public void Add(T type, IReadOnlyList<StatModifier> mods) => this[type].AddRange(mods);

    public StatModifiers<T> Add(StatModifiers<T> other)
    {
        foreach (var (type, mods) in other.m_modifiers) Add(type, mods);
        return this;
    }

    public StatModifiers<T> Add(IReadOnlyList<StatModifiers<T>> sets)
    {
        foreach (var set in sets) Add(set);
        return this;
    }

    public bool Contains(T type) => m_modifiers.ContainsKey(type);

    public void Clear() => m_modifiers.Clear();

    public Dictionary<T, List<StatModifier>>.Enumerator GetEnumerator() => m_modifiers.GetEnumerator();

    IEnumerator<KeyValuePair<T, List<StatModifier>>> IEnumerable<KeyValuePair<T, List<StatModifier>>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
