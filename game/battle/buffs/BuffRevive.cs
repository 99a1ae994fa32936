/// <summary>Saves the target from its next death.</summary>
public class BuffRevive(Creature target, Creature source, string key) : Buff(target, source, key)
{
    public override float GetValue() => Data.revivalFactor;

    public override void BeginBuff()
    {
        base.BeginBuff();
        Target.OnDead += Revive;
    }

    public override void EndBuff()
    {
        base.EndBuff();
        Target.OnDead -= Revive;
    }

    void Revive(Creature killer)
    {
        // Another one may have been faster.
        if (!GameMode.InProgress || Target.IsAlive()) return;
        Target.Revive(Source, Data.revivalFactor);
        Target.RemoveBuff(Key);
    }
}
