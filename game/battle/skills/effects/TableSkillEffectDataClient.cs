/*
 * Turns a table row into the kind of SkillEffect that its effectType names. The constructor of
 * SkillAction calls Create for each effect its row lists, so an effect lives as long as its action
 * and serves that action's targets one after another. A type without a case throws, which also
 * stops the action from being built.
 */
using KOL.Vantor.Table;

/// <summary>Makes the effect of a row.</summary>
public class TableSkillEffectDataClient : TableDataClient<TableSkillEffectData>
{
    /// <summary>
    /// Constructors called from here must not build further actions themselves: rows that lead back
    /// to each other would then recurse without end. None is a valid type and gives an effect with
    /// only sound and visuals, while Dash has no case and throws.
    /// </summary>
    public SkillEffect Create(Skill skill) => Data.effectType switch
    {
        SkillEffectType.None => new NullEffect(skill, Data),
        SkillEffectType.Damage => new DamageEffect(skill, Data),
        SkillEffectType.Heal => new HealEffect(skill, Data),
        SkillEffectType.Buff => new BuffEffect(skill, Data),
        SkillEffectType.Skill => new UseSkillEffect(skill, Data),
        SkillEffectType.Teleport => new TeleportEffect(skill, Data),
        SkillEffectType.Lifesteal => new LifestealEffect(skill, Data),
        SkillEffectType.Stat => new StatEffect(skill, Data),
        SkillEffectType.Revive => new ReviveEffect(skill, Data),
        SkillEffectType.State => new StateEffect(skill, Data),
        SkillEffectType.AddEnergy => new AddEnergyEffect(skill, Data),
        SkillEffectType.SubEnergy => new SubEnergyEffect(skill, Data),
        SkillEffectType.Kill => new KillEffect(skill, Data),
        SkillEffectType.Status => new StatusEffect(skill, Data),
        SkillEffectType.Shield => new ShieldEffect(skill, Data),
        SkillEffectType.TribePower => new TribePowerEffect(skill, Data),
        SkillEffectType.BuffControl => new BuffControlEffect(skill, Data),
        SkillEffectType.Summon => new SummonEffect(skill, Data),
        SkillEffectType.Iceshield => new IceshieldEffect(skill, Data),
        _ => throw new NotImplementedException($"{Data.Key} has the effectType {Data.effectType}, which no effect can be made of."),
    };
}

public class TableSkillEffectClient : TableClient<TableSkillEffect>;
