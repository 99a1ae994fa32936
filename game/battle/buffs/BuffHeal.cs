/// <summary>Heals by a share of the maximum health.</summary>
public class BuffHeal(Creature target, Creature source, string key) : BuffTick(target, source, key)
{
    public override float GetValue() => Data.healFactor;

    protected override void Tick() => Target.TakeHeal(Source, Target.StatSystem.HealthPoint * Data.healFactor, false);
}
