/// <summary>A shield of a share of the maximum health. With it all shield goes that the target has.</summary>
public class BuffShield(Creature target, Creature source, string key) : Buff(target, source, key)
{
    public override float GetValue() => Target.ShieldPoint;

    public override void BeginBuff()
    {
        base.BeginBuff();
        Target.ShieldPoint += Target.StatSystem.HealthPoint * Data.shieldFactor;
        Target.OnShieldPointChanged += Watch;
    }

    public override void EndBuff()
    {
        base.EndBuff();
        Target.OnShieldPointChanged -= Watch;
        Target.ShieldPoint = 0;
    }

    void Watch(Creature target, Creature source, float before, float now)
    {
        if (now <= 0) EndBuff();
    }
}
