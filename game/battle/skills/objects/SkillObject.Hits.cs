// Whom it reaches: by touch, again and again, at the end of its arc, or when its clip says so.
public partial class SkillObject
{
    public static class Constants
    {
        public const string kAnimationFinished = "Finish";
        public const string kHitEvent = "Hit";
    }

    const float ArcHitRadius = 0.2f;

    readonly List<Creature> m_Targets = [];
    Collider m_Collider;
    /// <summary>Seconds since it last hit all who stand in it. It also grows while nobody does.</summary>
    float m_Cycle;

    PrimaryTargetGroup Group => Action.ActionTargetSearcher.TargetData.PrimaryTargetGroup;

    public void TouchBegan(Collider other)
    {
        if (!IsTouched(other, out var creature)) return;
        m_Targets.Add(creature);
        if (ActionData.effectTiming == EffectTiming.OnEnter) ApplyEffects(creature);
        else if (ActionData.effectTiming == EffectTiming.OnUpdate && IsStartFrame) ApplyEffects(m_Targets);
    }

    public void TouchEnded(Collider other)
    {
        if (!IsTouched(other, out var creature)) return;
        if (ActionData.effectTiming == EffectTiming.OnEnter && ActionData.cancelOnExit) CancelEffects(creature);
        else if (ActionData.effectTiming == EffectTiming.OnUpdate) m_Targets.Remove(creature);
    }

    public void ApplyEffects(Creature creature)
    {
        if (Unit.IsInvalid(creature)) return;
        var action = Action;
        Skill.ApplyEffects(Owner, creature, action, this, 0);
        EndWhenApplied(action);
    }

    public void ApplyEffects(List<Creature> creatures)
    {
        // A list and names of its own: what it does to one may bring others in or out, and end it.
        using var lease = Buffers<Creature>.Rent(out var all);
        all.AddRange(creatures);
        var (owner, skill, action) = (Owner, Skill, Action);
        foreach (var creature in all)
            if (Unit.IsValid(creature)) skill.ApplyEffects(owner, creature, action, this, 0);
        EndWhenApplied(action);
    }

    /// <summary>Cancels what the action did last, whoever left.</summary>
    public void CancelEffects(Creature creature) => Skill.CancelEffects(Action);

    public void CancelEffects(List<Creature> creatures)
    {
        foreach (var creature in creatures) CancelEffects(creature);
    }

    public void ApplyLaser() => ApplyEffects(Target);

    /// <summary>Hits whoever is where the arc ends; without anybody there, the effects look for their own targets.</summary>
    public void ApplyCurved()
    {
        var action = Action;
        CollisionUtility.OverlapCircleNonAlloc(End, ArcHitRadius, LayerMasks.Entity, m_Targets, IsAim);
        Skill.ApplyEffects(Owner, m_Targets.Count > 0 ? m_Targets[0] : null, action, this, 0);
        EndWhenApplied(action);
    }

    /// <summary>Called by its clip.</summary>
    public void OnAnimationEvent(string msg)
    {
        if (Action is null) return;
        if (msg == Constants.kAnimationFinished && ObjectData.destroyTiming == DestroyTiming.AnimationFinished) Despawn();
        else if (msg == Constants.kHitEvent && ActionData.effectTiming == EffectTiming.OnAnimationHit)
        {
            m_Collider.Enabled = true;
            CollisionUtility.Overlap(m_Collider, m_Targets, IsOfAimedTeam);
            ApplyEffects(m_Targets);
        }
    }

    void ListenToClip()
    {
        if (Get<ClipPlayer>()?.Default is { } clip) clip.Event(clip.Length, nameof(OnAnimationEvent), Constants.kAnimationFinished);
    }

    void ApplyPeriodically()
    {
        if (Action is null || m_Targets.Count == 0 || ActionData.effectTiming != EffectTiming.OnUpdate || m_Cycle < ActionData.effectCycle) return;
        m_Cycle = Rmath.Max(0, m_Cycle - ActionData.effectCycle);
        ApplyEffects(m_Targets);
    }

    /// <summary>Its hit may have ended it already, and then it may fly for somebody else.</summary>
    void EndWhenApplied(SkillAction action)
    {
        if (IsOf(action) && ObjectData.destroyTiming == DestroyTiming.EffectApplied) Despawn();
    }

    bool IsTouched(Collider other, out Creature creature)
    {
        creature = null;
        return Action is not null && ActionData.objectType != SkillObjectType.Laser && ActionData.effectTiming != EffectTiming.OnAnimationHit
            && CollisionUtility.HasCreature(other, out creature) && TeamSystem.ValidateTarget(Action, Owner, creature);
    }

    bool IsAim(Creature creature) =>
        creature.IsTargetable(Owner) && (creature != Owner || Group.Has(PrimaryTargetGroup.ALLY)) && IsOfAimedTeam(creature);

    bool IsOfAimedTeam(Creature creature) => TeamSystem.IsTarget(Action, Owner, creature);
}
