/*
 * Asks the current game mode for one creature of the row's summonKey at each listed position, and
 * summons nothing without a source or a mode.
 */
using KOL.Vantor.Table;

/// <summary>Calls further creatures into the fight.</summary>
public class SummonEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public override bool IsAccAffected() => false;

    public override void Apply(int index)
    {
        base.Apply(index);
        if (Source == null || GameMode.Current is not { } mode) return;
        foreach (var position in Data.summonPositions) Effect.ShowSummon(mode.Summon(Source, Data.summonKey, position));
    }
}
