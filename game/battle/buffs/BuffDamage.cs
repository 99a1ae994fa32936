/// <summary>Hurts by a share of the maximum health, whatever the defence.</summary>
public class BuffDamage(Creature target, Creature source, string key) : BuffTick(target, source, key)
{
    public override float GetValue() => Data.damageFactor;

    protected override void Tick() => Target.TakeDamage(Source, Target.StatSystem.HealthPoint * Data.damageFactor, new DamageInfo
    {
        damageType = DamageType.IgnoreDef,
        damageCap = Data.damageCap,
        damageSource = DamageSource.Buff,
        damageSourceGroupKey = Data.group,
    }, Data.ToString());
}
