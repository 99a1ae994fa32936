/// <summary>How strong creatures are, as one number made of their stats outside of battles.</summary>
public static partial class CombatPower
{
    const int HP_COEF = 47;
    const int ATK_COEF = 700;
    const int DEF_COEF = 1280;
    const int SSPD_COEF = 1400;
    const int ASPD_COEF = 1400;
    const int CRATE_COEF = 10900;
    const int CDMG_COEF = 1500;
    const int RES_COEF = 8900;
    const int ACC_COEF = 2200;
    const int SCALE_FACTOR = 100;

    // Each rating fills it anew.
    static readonly UnitStatSystem s_statSystem = new();

    /// <summary>Creatures as they go into a battle, whoever owns them. Empty places count nothing.</summary>
    /// <param name="stage">Where they wait for the player; null for everybody else.</param>
    public static int GetEnemyPower(IEnumerable<UnitInfo> units, IPvEStageData stage = null) =>
        units?.Where(unit => !UnitInfo.IsNullOrEmpty(unit)).Sum(unit => stage is IDungeonStageData ? CalculateBossPower(stage) : CalculateUnitPower(unit, stage?.StatModifiers)) ?? 0;

    static int CalculateUnitPower(UnitInfo unit, StatModifiers<StatType> handicap) =>
        Table.Creature.GetData(unit.key) is { } row ? Calculate(row.GetBaseStat(unit.ascend), unit.rank, unit.level, unit.artifacts?.Values, DataManager.UserData, handicap) : 0;

    /// <summary>The stage says how strong it is, not the creature.</summary>
    static int CalculateBossPower(IPvEStageData dungeon)
    {
        s_statSystem.Initialize();
        s_statSystem.Base(dungeon.BossBaseStat);
        return CalculatePowerFromStats(s_statSystem);
    }

    static int CalculateCreaturePower(CreatureData creature, User owner) =>
        Calculate(creature.BaseStat, creature.RankUp.Level, creature.Level.Level, creature.equipArtifacts.Values, owner);

    static int Calculate(BaseStat baseStat, int rank, int level, IReadOnlyCollection<string> artifacts, User owner, StatModifiers<StatType> handicap = null)
    {
        s_statSystem.Initialize();
        s_statSystem.Base(baseStat);
        s_statSystem.Add(CreatureUtility.CalcGrowthStatModifiers(rank, level));
        if (artifacts is { Count: > 0 }) s_statSystem.Add(CreatureUtility.CalcArtifactStats(artifacts, owner));
        if (handicap is not null) s_statSystem.Add(handicap);
        return CalculatePowerFromStats(s_statSystem);
    }

    public static int CalculatePowerFromStats(UnitStatSystem stats) => unchecked(
        (int)(stats.HealthPoint * HP_COEF)
        + (int)(stats.AttackDamage * ATK_COEF)
        + (int)(stats.Defense * DEF_COEF)
        + (int)(stats.SkillChargeSpeed * SSPD_COEF)
        + (int)(stats.AttackSpeed * ASPD_COEF)
        + (int)(stats.CriticalRate * CRATE_COEF * 100)
        + (int)(stats.CriticalDamage * CDMG_COEF * 100)
        + (int)(stats.Resistance * RES_COEF)
        + (int)(stats.Accuracy * ACC_COEF)) / SCALE_FACTOR;
}
