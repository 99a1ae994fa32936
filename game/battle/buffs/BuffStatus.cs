/// <summary>Gives the target a status.</summary>
public class BuffStatus(Creature target, Creature source, string key) : Buff(target, source, key)
{
    public override float GetValue() => 1;

    public override void BeginBuff()
    {
        base.BeginBuff();
        Target.AddStatus(Data.status);
        ResetFSM(begins: true);
    }

    public override void EndBuff()
    {
        base.EndBuff();
        if (Unit.IsInvalid(Target)) return;
        Target.RemoveStatus(Data.status);
        ResetFSM(begins: false);
    }

    /// <summary>The rooted stand, and the confused look anew for somebody to fight. Whoever comes to in the middle of a special move finishes it first.</summary>
    void ResetFSM(bool begins)
    {
        if (Unit.IsInvalid(Target)) return;
        if (Data.status == Status.Root) Target.Root(begins);
        if (Data.status != Status.Confusion || (!begins && Target.SkillSystem.UsingSkill is { SkillType: SkillType.Active })) return;
        // Cut off in the middle, a skill would go on with its second half.
        if (begins) Target.SkillSystem.CancelSkill(SkillCancelTiming.CC);
        Target.ChasingTarget = null;
        Target.SetState(Target.FSM.CC_FINISHED_STATE, null);
    }
}
