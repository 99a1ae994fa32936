/// <summary>The formulas of combat, over the values of stats.</summary>
public static class Cmath
{
    public const float MAX_DEBUFF_PROB = 0.97f;
    public const float MIN_DEBUFF_PROB = 0.03f;
    public const float ADV_BASE_PROB = 0.9254f;
    public const float ADV_SCALING_FACTOR = 0.0446f;
    public const float ADV_DECAY_RATE = 0.0598f;
    public const float DISADV_BASE_PROB = 0.03f;
    public const float DISADV_SCALING_FACTOR = 0.8954f;
    public const float DISADV_DECAY_RATE = 0.0258f;
    /// <summary>The defence that removes half of the damage.</summary>
    public const float DEFENSE_BALANCE_COEFFICIENT = 1500;

    /// <summary>How likely an effect lands: the attacker's accuracy against the target's resistance.</summary>
    public static float DebuffChance(float acc, float res) => acc >= res
        ? Rmath.Min(ADV_BASE_PROB + ADV_SCALING_FACTOR * (1 - Rmath.Exp(-ADV_DECAY_RATE * (acc - res))), MAX_DEBUFF_PROB)
        : Rmath.Max(DISADV_BASE_PROB + DISADV_SCALING_FACTOR * Rmath.Exp(-DISADV_DECAY_RATE * (res - acc)), MIN_DEBUFF_PROB);

    /// <summary>How likely a hit misses: only what precision is ahead of evasion hits.</summary>
    public static float EvasionChance(float pre, float eva) => 1 - Rmath.Max(0, pre - eva);

    public static float DefenseDamageReduction(float def) => 1 - def / (def + DEFENSE_BALANCE_COEFFICIENT);

    public static float DamageTakenIncrease(float dtm) => 1 + dtm;

    /// <summary>The stat is the multiplier.</summary>
    public static float CriticalDamage(float cdmg) => cdmg;

    public static float HealReceivedIncrease(float hr) => 1 + hr;
}
