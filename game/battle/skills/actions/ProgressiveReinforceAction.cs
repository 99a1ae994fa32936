/*
 * Runs a timer over frames that adds the same prebuilt modifier, keyed by the row, to the owner at
 * each full interval and ends once the owner is dead.
 */
using KOL.Vantor.Table;

/// <summary>Makes the caster's attacks stronger every half minute, for as long as it lives.</summary>
public class ProgressiveReinforceAction : SkillProceduralAction
{
    const float REUSE_COOLDOWN = 30;
    const float ATTACK_DAMAGE_RATE = 0.2f;

    readonly StatModifiers<StatType> m_StatModifiers = new();

    public ProgressiveReinforceAction(Skill skill, TableSkillActionData data) : base(skill, data) =>
        m_StatModifiers.Add(StatType.AttackDamage, new StatModifier(ATTACK_DAMAGE_RATE, StatModType.Mul, data.Key));

    public override IEnumerator<Wait> ApplyAsync()
    {
        for (var t = 0f; !Owner.IsDead();)
        {
            t += App.DeltaTime;
            if (t >= REUSE_COOLDOWN)
            {
                // Keeping the overshoot holds the beat steady: at 30.02 the next interval starts
                // from 0.02, not 0.
                t -= REUSE_COOLDOWN;
                Owner.AddStatsModifier(m_StatModifiers);
            }
            yield return Wait.Frame;
        }
    }
}
