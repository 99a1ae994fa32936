using KOL.Vantor.Table;

/// <summary>What a skill does to a creature. One effect serves all targets of its action: it remembers only the latest.</summary>
public abstract class SkillEffect
{
    protected SkillEffect(Skill skill, TableSkillEffectData data)
    {
        Skill = skill;
        Data = data;
        EffectTargetSearcher = new TargetSearcher();
        EffectTargetSearcher.Initialize(skill, data.TableSkillTargetData);
    }

    public TargetSearcher EffectTargetSearcher { get; }
    public Skill Skill { get; }
    public TableSkillEffectData Data { get; }
    public Creature Source { get; private set; }
    public Creature Target { get; private set; }
    public ISkillSpawnable Spawner { get; private set; }

    public Creature Owner => Skill.Owner;
    public string Key => Data.Key;
    public SkillEffectType EffectType => Data.effectType;

    public void Start(Creature source, Creature target, ISkillSpawnable spawner, int index)
    {
        (Source, Target, Spawner) = (source, target, spawner);
        var result = GetProbResult(target);
        if (result != EffectProbResult.Passed)
        {
            OnProbFailed(target, result);
            return;
        }
        Apply(index);
        if (Data.visualEffect == "ShakeCamera") VisualEffectManager.Instance.PlayShake(0.3f, 1);
    }

    /// <summary>Whether enemies can resist it.</summary>
    public abstract bool IsAccAffected();

    public virtual EffectProbResult GetProbResult(Creature target) =>
        IsAccAffected() && TeamSystem.IsEnemy(Owner, target) ? GetAccResult(target) : EffectProbResult.Passed;

    public EffectProbResult GetAccResult(Creature target) =>
        UtilRandom.Exam(Cmath.DebuffChance(Owner.StatSystem.Accuracy, target.StatSystem.Resistance)) ? EffectProbResult.Passed : EffectProbResult.AccFailed;

    public virtual void OnProbFailed(Creature target, EffectProbResult result)
    {
        if (result is EffectProbResult.AccFailed or EffectProbResult.ImmuneFailed) FloatingText.Resistance(target);
    }

    /// <summary>The change itself. What all have in common is how it sounds and looks.</summary>
    /// <param name="index">Which hit of a series this is, from 0.</param>
    public virtual void Apply(int index)
    {
        if (Target == null) return;
        SoundManager.Instance.OnPlay(Data.soundApply, 0, false);
        ShowVFX(Target);
    }

    /// <summary>Takes back what it did to the latest target, where that can be done.</summary>
    public virtual void Cancel() { }

    public void ShowVFX(Creature target)
    {
        for (var i = 0; i < Data.applyEffects.Count; i++)
            if (!string.IsNullOrEmpty(Data.applyEffects[i])) Effect.SkillEffect(Data.applyEffects[i], target.GetSocket(Data.applyEffectSockets[i]));
        if (Table.SkillEffectVfx.GetData(Data.effectVfx) is { showVfx: true } look)
            Effect.SkillEffect(look.isNegative ? "HitEffect_Common_DebuffApply" : "HitEffect_Common_BuffApply", target.SocketFoot);
    }

    /// <summary>The stat that its value multiplies.</summary>
    public float GetStatFactor(Creature source, Creature target) => (Data.valueSource switch
    {
        SkillValueSource.User => source,
        SkillValueSource.Target => target,
        _ => throw new NotImplementedException($"{Key} has the unknown valueSource {Data.valueSource}."),
    }).StatSystem.GetValue(Data.valueType);

    protected float LevelFactor(SkillGrowthType growth) => Skill.Data.GetLevelFactor(Skill.Level, growth);
}
