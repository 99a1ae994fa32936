/*
 * Revives a dead target with the row's revivalHp while the fight is in progress, unless a status
 * blocks it. The common sound and visuals come first, even if no revival follows.
 */
using KOL.Vantor.Table;

/// <summary>Brings the dead back into a running fight.</summary>
public class ReviveEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override EffectProbResult GetProbResult(Creature target) => EffectProbResult.Passed;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (GameMode.InProgress && Target.IsDead() && !Target.HasStatus(Status.BlockRevive)) Target.Revive(Source, Data.revivalHp);
    }
}
