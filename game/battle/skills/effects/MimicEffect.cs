using KOL.Vantor.Table;

/// <summary>Does at once what the target's own special move does, with the strength of whoever copies it.</summary>
public class MimicEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Target?.SkillSystem.ActiveSkills.Find(CanCopy) is not { } seen) return;
        foreach (var action in seen.Data.actions) Copy(Table.SkillAction.GetData(action)).Apply();
    }

    /// <summary>Whoever copies stays where it is, so what the other one runs up for happens at once.</summary>
    SkillAction Copy(TableSkillActionData action) =>
        action.actionType is SkillActionType.Object or SkillActionType.AnimationEffect or SkillActionType.HitChain
            ? TableClient.Client(action).Create(Skill)
            : new InstantAction(Skill, action);

    /// <summary>Nobody copies a copy, or what only bosses may do.</summary>
    static bool CanCopy(Skill special) => special.SkillActions.All(static action => action.SkillEffects.All(static effect =>
        effect is not MimicEffect && effect.EffectType is not (SkillEffectType.Summon or SkillEffectType.Kill)));
}
