public enum DamageSource
{
    /// <summary>A skill effect.</summary>
    Default = 0,
    /// <summary>Damage over time, or a reflected hit.</summary>
    Buff = 1,
}
