/// <summary>Whether a buff does its bearer good.</summary>
public enum BuffKind
{
    Neutral = 0,
    Buff = 1,
    Debuff = 2,
}
