public enum EffectSource
{
    Primary = 0,
    /// <summary>A hit that follows from another hit: a protector's share or a reflection.</summary>
    Chain = 1,
}
