/// <summary>What an effect does with the buffs that somebody carries.</summary>
public enum BuffControlType
{
    None = 0,
    Extend = 1,
    ExtendDebuff = 2,
    /// <summary>Takes buffs away.</summary>
    Dispel = 3,
    /// <summary>Takes debuffs away.</summary>
    Purify = 4,
    /// <summary>The caster gets the target's buffs.</summary>
    Steal = 5,
    /// <summary>The target gets the caster's debuffs.</summary>
    Transfer = 6,
}
