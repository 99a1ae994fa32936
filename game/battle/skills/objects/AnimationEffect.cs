/*
 * Carries a skill's effects in a spawned object whose clip sets the timing. Initialize has to come
 * first, as it supplies the owner, skill, action and targets that the rest reads. The clip's
 * events then call OnAnimationEffectApplied, which passes each valid target to the skill with this
 * object as spawner, and OnAnimationEffectFinished, which despawns it.
 */
using KOL.Vantor.Table;

/// <summary>An effect with a clip of its own, which says when it hits and when it is over.</summary>
public class AnimationEffect : Component, ISkillSpawnable
{
    readonly List<Creature> m_Targets = [];
    List<Skeleton> m_Skeletons;

    public Creature Owner { get; private set; }
    public Skill Skill { get; private set; }
    public SkillAction Action { get; private set; }
    public TableSkillActionData ActionData => Action.Data;

    public Vector3 Position => Transform.Position;

    public void Initialize(Creature owner, Skill skill, SkillAction action, IReadOnlyList<Creature> targets)
    {
        (Owner, Skill, Action) = (owner, skill, action);
        // The targets are copied, so later changes to the caller's list don't matter, and clearing
        // lets the object be initialized again without hitting earlier targets.
        m_Targets.Clear();
        m_Targets.AddRange(targets);
    }

    public void Initialize(Creature owner, Skill skill, SkillAction action, Creature target)
    {
        (Owner, Skill, Action) = (owner, skill, action);
        m_Targets.Clear();
        m_Targets.Add(target);
    }

    /// <summary>Called by its clip.</summary>
    public void OnAnimationEffectApplied() => ApplyEffects(m_Targets);

    /// <summary>The end of its clip.</summary>
    public void OnAnimationEffectFinished() => Despawn();

    public void ApplyEffects(IReadOnlyList<Creature> targets)
    {
        for (var i = 0; i < targets.Count; i++) ApplyEffects(targets[i]);
    }

    public void ApplyEffects(Creature target)
    {
        // Checked at the moment of the hit, since a target may have become invalid after
        // Initialize.
        if (Unit.IsValid(target)) Skill.ApplyEffects(Owner, target, Action, this, 0);
    }

    public void Cancel()
    {
        // Otherwise the clip plays on and can still hit.
        if (ActionData.destroyOnCancel) Despawn();
    }

    public void Despawn() => ObjectManager.Skill.Despawn(this);

    protected override void WhenCreated()
    {
        m_Skeletons = SceneObject.AllInChildren<Skeleton>(inactive: true);
        // Only the end event is added here; the hit event has to come from the clip itself.
        // Without a default clip no end event is set.
        if (Get<ClipPlayer>()?.Default is { } clip) clip.Event(clip.Length, nameof(OnAnimationEffectFinished));
    }

    protected override void WhenEnabled()
    {
        // Starts each skeleton's current clip again whenever the object is enabled.
        foreach (var skeleton in m_Skeletons) skeleton.Play(skeleton.Playing()?.Clip.Name);
    }
}
