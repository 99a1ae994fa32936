/// <summary>Attack and health, and what the next level adds.</summary>
public partial class UICreatureStat : Component
{
    /// <summary>
    /// Current and Next are reused: each Refresh calculates them anew, and Text reads them
    /// afterwards.
    /// </summary>
    public readonly UnitStatSystem Current = new();
    public readonly UnitStatSystem Next = new();

    [MayBeMissing] public UIText textCp;
    public UIText textAd;
    public UIText textHp;

    public CreatureData CreatureData { get; private set; }

    /// <summary>
    /// Null is stored but not shown. Refresh reads the creature at once, so it must not be called
    /// until there is one.
    /// </summary>
    public void Initialize(CreatureData creatureData)
    {
        CreatureData = creatureData;
        if (creatureData is not null) Refresh();
    }

    public void Release() { }

    public void Refresh()
    {
        var (level, rank) = (CreatureData.Level.Level, CreatureData.RankUp.Level);
        CreatureUtility.CalcTotalStat(Current, CreatureData.Key, level, rank, CreatureData.Ascend.Level, null);
        // Only the level differs from Current, so the difference is what one level adds.
        CreatureUtility.CalcTotalStat(Next, CreatureData.Key, level + 1, rank, CreatureData.Ascend.Level, null);
        textAd.text = Text(StatType.AttackDamage);
        textHp.text = Text(StatType.HealthPoint);
    }

    string Text(StatType type)
    {
        var (now, then) = (Current.GetValue(type), Next.GetValue(type));
        var text = StatUtility.Format(now, StatFormat.Flat, 0);
        // Growth from 120 to 126 reads "120 +6". It disappears only when rank and level are both
        // at their maximum.
        var isGrownUp = CreatureData.RankUp.IsMaxLevel() && CreatureData.Level.IsMaxLevel();
        return isGrownUp ? text : $"{text} <color=\"green\">+{StatUtility.Format(then - now, StatFormat.Flat, 0)}</color>";
    }
}
