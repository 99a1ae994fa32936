/// <summary>Whoever gave it takes a share of the target's damage.</summary>
public class BuffProtection(Creature target, Creature source, string key) : Buff(target, source, key)
{
    public override float GetValue() => Data.protectionFactor;

    public override void BeginBuff()
    {
        base.BeginBuff();
        Target.ProtectionTarget = Source;
    }

    public override void EndBuff()
    {
        base.EndBuff();
        Target.ProtectionTarget = null;
    }
}
