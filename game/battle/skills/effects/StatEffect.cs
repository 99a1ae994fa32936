/*
 * Puts a single modifier on the target, sized by the row and, for some rows, by a count the owner
 * has gathered. The row's key marks the modifier, so both a new Apply and Cancel find the old one
 * by it.
 */
using KOL.Vantor.Table;

/// <summary>Changes a stat for good. Applied again it replaces its last change.</summary>
public class StatEffect(Skill skill, TableSkillEffectData data) : SkillEffect(skill, data)
{
    public StatModifiers<StatType> StatModifiers { get; } = new();

    public override bool IsAccAffected() => true;

    public override void Apply(int index)
    {
        base.Apply(index);
        StatModifiers.Clear();
        // The product is capped from above: 0.05 for each of 12 kills makes 0.6, and a maximum of
        // 0.5 leaves 0.5. A row with a positive value needs a positive maximum, or nothing is
        // gained.
        StatModifiers.Add(Data.statType, new StatModifier(Rmath.Min(Data.statValue * Counter(), Data.statValueMax), Data.statMod, Key));
        // Without this a repeated use would add to the last change. The key is the row's, so
        // another skill with the same row replaces it too.
        Target.RemoveStatsModifier(Key);
        Target.AddStatsModifier(StatModifiers);
        ShowText();
    }

    public override void Cancel()
    {
        if (Target != null) Target.RemoveStatsModifier(Key);
    }

    /// <summary>How many of the owner's side carry a buff.</summary>
    public int GetTeamBuffCount()
    {
        var count = 0;
        // A creature with several buffs still counts once.
        foreach (var creature in UnitManager.Instance.UnitsOf(Owner.Team))
            if (creature.HasBuff(BuffKind.Buff)) count++;
        return count;
    }

    public int GetEnemyCount()
    {
        var count = 0;
        foreach (var _ in UnitManager.Instance.UnitsOf(Owner.Enemy)) count++;
        return count;
    }

    /// <summary>
    /// Read only when the effect is applied, so later kills count from the next use on. Other
    /// sources give 1, which leaves the row's plain value.
    /// </summary>
    float Counter() => Data.statValueSource switch
    {
        SkillStatSource.KillCount => Owner.KillCount,
        SkillStatSource.CritDamageGivenCount => Owner.CritDamageGivenCount,
        SkillStatSource.DamageTakenCount => Owner.DamageTakenCount,
        SkillStatSource.ActiveSkillUsageCount => Owner.ActiveSkillUsageCount,
        _ => 1,
    };

    void ShowText()
    {
        // Rows without a matching visual entry change the stat silently.
        if (Table.SkillEffectVfx.GetData(Data.effectVfx) is not { } look) return;
        var (text, icon) = (Localize.Get(look.message), Table.Stat.GetData(Data.statType)?.icon);
        if (look.isNegative) FloatingText.Debuff(Target, text, icon);
        else FloatingText.Buff(Target, text, icon);
    }
}
