/// <summary>One change of a stat. The source tells who made it, so that exactly this can be undone.</summary>
public struct StatModifier(float value, StatModType type, string source) : IEquatable<StatModifier>, IComparable<StatModifier>
{
    public float value = value;
    public StatModType type = type;
    public string source = source;

    public readonly bool Equals(StatModifier other) => value == other.value && type == other.type && source == other.source;

    public override readonly bool Equals(object other) => other is StatModifier modifier && Equals(modifier);

    public override readonly int GetHashCode() => HashCode.Combine(value, type, source);

    /// <summary>In the order in which they act.</summary>
    public readonly int CompareTo(StatModifier other) => Comparison(this, other);

    public static int Comparison(StatModifier lhs, StatModifier rhs) => ((int)lhs.type).CompareTo((int)rhs.type);
}
