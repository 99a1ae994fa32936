/// <summary>Holds the target in a state in which it can do nothing.</summary>
public class BuffState(Creature target, Creature source, string key) : Buff(target, source, key)
{
    /// <summary>
    /// All states are equally strong, and AddBuff turns down only what is weaker, so a new state
    /// replaces an old one of its group.
    /// </summary>
    public override float GetValue() => 1;

    public override void BeginBuff()
    {
        base.BeginBuff();
        Target.SetState(Data.stateName switch
        {
            "Paralysis" => Target.FSM.PARALYSIS_STATE,
            "Exhaust" => Target.FSM.EXHAUST_STATE,
            _ => throw new NotImplementedException($"{Key} forces the unknown state \"{Data.stateName}\"."),
        }, null);
    }

    public override void EndBuff()
    {
        base.EndBuff();
        // A target that is no longer valid keeps its state; only the base's cleanup is done.
        if (Unit.IsInvalid(Target)) return;
        Target.ChasingTarget = null;
        Target.SetState(Target.FSM.CC_FINISHED_STATE, null);
    }
}
