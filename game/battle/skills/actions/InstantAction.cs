using KOL.Vantor.Table;

/// <summary>Works on its targets at once, and again for as long as its row says.</summary>
public class InstantAction(Skill skill, TableSkillActionData data) : SkillProceduralAction(skill, data)
{
    public override void Apply()
    {
        if (Data.effectDuration > 0) base.Apply();
        else ApplyInternal();
    }

    public override IEnumerator<Wait> ApplyAsync()
    {
        for (var progress = 0f; progress < Data.effectDuration;)
        {
            progress += Data.effectCycle;
            ApplyInternal();
            yield return Wait.Seconds(Data.effectCycle);
        }
    }

    void ApplyInternal()
    {
        ActionTargetSearcher.Search(Skill.SearchTarget, Skill.EffectTarget, null);
        // A list of its own: what the effects set off may search with the same searcher.
        using var lease = Buffers<Creature>.Rent(out var targets);
        targets.AddRange(ActionTargetSearcher.Targets);
        foreach (var target in targets) Skill.ApplyEffects(Owner, target, this, Skill.Spawner, 0);
        if (targets.Count > 0 || !Skill.Data.cancelTiming.HasFlag(SkillCancelTiming.TargetDisappeared)) return;
        Skill.Cancel();
        Owner.SetState(Owner.FSM.IDLE_STATE, null);
    }
}
