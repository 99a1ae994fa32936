using KOL.Vantor.Table;

/// <summary>One step of a skill: it plays its clip and does its work at each event of it, or at once when it has none.</summary>
public abstract class SkillAction
{
    /// <summary>Slower attackers rest as if they were this fast.</summary>
    const float SlowestAttackSpeed = 10;

    readonly List<SkillEffect> m_SkillEffects = [];
    readonly Action<SkeletonRun, SkeletonEvent> m_OnEvent;

    /// <summary>What has to be played through before the next action begins, or null.</summary>
    protected SkeletonRun m_TrackEntry;

    protected SkillAction(Skill skill, TableSkillActionData data)
    {
        Skill = skill;
        Data = data;
        m_OnEvent = (_, _) => Apply();
        foreach (var effect in data.effects) m_SkillEffects.Add(TableClient.Client(Table.SkillEffect.GetData(effect)).Create(skill));
        ActionTargetSearcher = new TargetSearcher();
        ActionTargetSearcher.Initialize(skill, data.TableSkillTargetData);
    }

    public Skill Skill { get; }
    public TableSkillActionData Data { get; }
    /// <summary>An action that an effect sets off aims with the searcher of the skill's first one.</summary>
    public TargetSearcher ActionTargetSearcher { get; set; }
    public IReadOnlyList<SkillEffect> SkillEffects => m_SkillEffects;
    protected Creature Owner => Skill.Owner;

    public virtual void Start()
    {
        if (string.IsNullOrEmpty(Data.animation)) Apply();
        else SetAnimation(Data.animation, false);
    }

    public virtual void End() { }

    public virtual void Apply() => SoundManager.Instance.OnPlay(Data.sound, 0, false);

    public virtual bool IsComplete() => m_TrackEntry is null or { PlayedThrough: true };

    public virtual void Cancel() { }

    public virtual void Release() { }

    public virtual void SetAnimation(string animationName, bool loop) => PlayReady(() => Play(animationName, loop));

    /// <summary>Plays the wind-up, if there is one, and then does what comes next.</summary>
    protected SkeletonRun PlayReady(Action next)
    {
        m_TrackEntry = Owner.Skeleton?.Play(Data.animationReady);
        if (m_TrackEntry is null) next();
        else m_TrackEntry.Completed = _ => next();
        return m_TrackEntry;
    }

    /// <summary>Where things start from that start from whoever uses the skill.</summary>
    protected Vector3 SpawnSocketPosition()
    {
        if (Skill.Spawner is not Creature creature) return Skill.Spawner.Position;
        creature.UpdateSocketPosition(Data.spawnSocket);
        return creature.GetSocketPosition(Data.spawnSocket);
    }

    void Play(string animationName, bool loop)
    {
        m_TrackEntry = Owner.SetAnimation(animationName, loop, m_OnEvent);
        if (m_TrackEntry is null) return;
        // Before the zero step: an event at the very start may already leave this state.
        var run = m_TrackEntry;
        run.Speed = SkillSystem.CalcAnimationTimeScale(Skill) * App.TimeScale;
        Skill.AnimationDuration = run.Clip.Length / run.Speed;
        Skill.SkillActionDuration = 100 / Rmath.Max(Owner.StatSystem.AttackSpeed, SlowestAttackSpeed) - Skill.AnimationDuration;
        Owner.OnUpdateSkeleton(0);
    }
}
