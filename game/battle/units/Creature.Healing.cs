public partial class Creature
{
    /// <summary>Once it has died, only a revival brings health back.</summary>
    /// <param name="isShieldConversion">What is more than full becomes shield.</param>
    public void TakeHeal(Creature source, float heal, bool isShieldConversion)
    {
        // Asks for the finished death, not for health at 0: a heal from a listener while it is
        // dying still works, and that is what saves it.
        if (m_IsDead) return;
        if (!Floats.AreClose(StatSystem.HealRecieved, 0)) heal *= Cmath.HealReceivedIncrease(StatSystem.HealRecieved);
        FloatingText.Heal(this, heal);
        Effect.ShowHeal(this);

        var before = healthPoint;
        // With a maximum of 100, health 90 and a heal of 30, 20 are excess and listeners hear of
        // 10 healed.
        var excess = before + heal - StatSystem.HealthPoint;
        if (excess > 0 && isShieldConversion) ShieldPoint += excess;
        healthPoint = Rmath.Min(before + heal, StatSystem.HealthPoint);
        OnHealTaken?.Invoke(this, source, healthPoint - before);
        OnHealthPointChanged?.Invoke(this, source, before, healthPoint);
    }

    public void TakeHeal(Creature source) => TakeHealRate(source, 1);

    public void TakeHealRate(Creature source, float rate) => TakeHeal(source, rate * StatSystem.HealthPoint, false);
}
