/// <summary>A base value and what changes it. Reading it after a change folds all into its layers.</summary>
public class Stat
{
    /// <summary>
    /// Starts true, so that the first read fills the layers even if nothing was set or added.
    /// </summary>
    bool m_isDirty = true;
    readonly List<StatModifier> m_statModifiers = [];
    /// <summary>
    /// One slot for each StatLayer, with the enum value as its index. Base is the only slot that
    /// Calc reads as input; it overwrites the other five.
    /// </summary>
    readonly float[] m_layerValues = new float[(int)StatLayer.Buff + 1];

    public IReadOnlyList<StatModifier> StatModifiers => m_statModifiers;

    public float this[StatLayer layer]
    {
        get
        {
            // Changes only raise the flag, so many in a row cost a single Calc at the next read,
            // whichever layer is asked for.
            if (m_isDirty)
            {
                Calc();
                m_isDirty = false;
            }
            return m_layerValues[(int)layer];
        }
    }

    public float Value => this[StatLayer.Final];
    public float BaseValue => this[StatLayer.Base];
    public float CreatureValue => this[StatLayer.Creature];
    public float ArtifactValue => this[StatLayer.Artifact];

    public void SetBaseValue(float value)
    {
        m_layerValues[(int)StatLayer.Base] = value;
        m_isDirty = true;
    }

    public void Add(StatModifier mod)
    {
        m_statModifiers.Add(mod);
        m_isDirty = true;
    }

    /// <summary>Takes away one of its kind.</summary>
    public bool Remove(StatModifier mod)
    {
        // Equality goes by value, type and source, so of two equal modifiers one stays.
        var removed = m_statModifiers.Remove(mod);
        m_isDirty |= removed;
        return removed;
    }

    /// <summary>Changes the first modifier of the source.</summary>
    public void ChangeValue(float value, string source)
    {
        for (var i = 0; i < m_statModifiers.Count; i++)
        {
            var mod = m_statModifiers[i];
            if (mod.source != source) continue;
            // The list holds structs, so a changed copy has to be written back. Type and source
            // stay as they were, and a source without a modifier changes nothing.
            m_statModifiers[i] = mod with { value = value };
            m_isDirty = true;
            return;
        }
    }

    public void RemoveAll()
    {
        m_statModifiers.Clear();
        m_isDirty = true;
    }

    public bool RemoveAll(string source)
    {
        var removed = false;
        // Runs from the end, because RemoveAt shifts the later entries down and a forward loop
        // would skip one.
        for (var i = m_statModifiers.Count - 1; i >= 0; i--)
        {
            if (m_statModifiers[i].source != source) continue;
            m_statModifiers.RemoveAt(i);
            removed = true;
        }
        // Or-ing keeps a change that is still waiting to be folded, even when nothing was removed
        // here.
        m_isDirty |= removed;
        return removed;
    }

    /// <summary>Folds base value and modifiers into the layers and answers the whole.</summary>
    public float Calc()
    {
        // Sorts the list itself by type, so the order of adding doesn't decide which kind acts
        // first. Equal types may swap places, but within one type the steps only add up or only
        // multiply, so the result is the same but for rounding.
        m_statModifiers.Sort(StatModifier.Comparison);
        var value = m_layerValues[(int)StatLayer.Base];
        var creature = value;
        float artifact = 0, symbol = 0, buff = 0;
        foreach (var mod in m_statModifiers)
        {
            switch (mod.type)
            {
                case StatModType.RankLevel:
                    // The smallest type value, so creature is settled before any share is taken
                    // from it. Several of these multiply: 2 and 1.5 make 3.
                    value = creature = value * mod.value;
                    break;
                case StatModType.ArtifactPer:
                    // Shares come from creature, not from the running value, so they don't
                    // compound. Base 100 with RankLevel 2 gives 200; ArtifactPer 0.1 adds 20,
                    // ArtifactFlat 30 makes 250, and AreaSymbol 0.1 adds 20 again, for 270.
                    value += creature * mod.value;
                    artifact += creature * mod.value;
                    break;
                case StatModType.ArtifactFlat:
                    value += mod.value;
                    artifact += mod.value;
                    break;
                case StatModType.AreaSymbol:
                    value += creature * mod.value;
                    symbol += creature * mod.value;
                    break;
                case StatModType.Add:
                    value += mod.value;
                    break;
                case StatModType.Sub:
                    value -= mod.value;
                    break;
                case StatModType.Mul:
                    // Acts on all that was summed before it, and several compound: 0.5 twice gives
                    // 2.25 times the value, not 2.
                    value *= 1 + mod.value;
                    break;
                case StatModType.Div:
                    value *= 1 - mod.value;
                    break;
                case StatModType.BuffStat:
                    buff += mod.value;
                    break;
            }
        }
        m_layerValues[(int)StatLayer.Creature] = creature;
        m_layerValues[(int)StatLayer.Artifact] = artifact;
        m_layerValues[(int)StatLayer.Symbol] = symbol;
        m_layerValues[(int)StatLayer.Buff] = buff;
        // Buffs were only summed, so 0.1 and 0.2 turn 270 into 1.3 * 270 = 351.
        return m_layerValues[(int)StatLayer.Final] = (1 + buff) * value;
    }

    /// <summary>Stats bring themselves up to date when they are read.</summary>
    public void ExplicitUpdate() { }

    public static implicit operator float(Stat stat) => stat.Value;

    public override string ToString() => Value.ToString();
}
