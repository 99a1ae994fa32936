/// <summary>Makes the target attack whoever taunts it.</summary>
public class BuffTaunt(Creature target, Creature source, string key) : Buff(target, source, key)
{
    public override float GetValue() => 1;

    public override void BeginBuff()
    {
        base.BeginBuff();
        Target.ChasingTarget = Target.ForceTarget = Source;
        // The status comes from the buff's data, not fixed as Status.Taunt, so EndBuff must take
        // off the same one.
        Target.AddStatus(Data.status);
        Target.SkillSystem.CancelSkill(SkillCancelTiming.CC);
    }

    public override void EndBuff()
    {
        base.EndBuff();
        Target.RemoveStatus(Data.status);
        // BeginBuff keeps no earlier targets, so both become null instead of going back.
        Target.ChasingTarget = Target.ForceTarget = null;
    }
}
