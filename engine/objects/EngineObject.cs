namespace Engine;

/// <summary>Something that can be destroyed while others still refer to it.</summary>
/// <remarks>
/// Once destroyed it compares equal to null. Only <c>==</c> and <c>!=</c> know that: <c>is null</c>, <c>?.</c>, <c>??</c>,
/// <c>ReferenceEquals</c> and comparisons in generic code of an unconstrained T see the bare reference.
/// </remarks>
public abstract class EngineObject
{
    internal bool Destroyed { get; private protected set; }

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (IsGone(a) && IsGone(b));

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    static bool IsGone(EngineObject? o) => o is null || o.Destroyed;
}
