using KOL.Vantor.Table;

namespace Tools.Battles;

/// <summary>Creatures as players have them.</summary>
static class Fighters
{
    /// <summary>Whom players can have.</summary>
    public static List<TableCreatureData> All => Table.Creature.Values.FindAll(static creature => !creature.boss);

    /// <summary>Halfway through its rank, ascended as one usually is by then, with the skills that this has unlocked.</summary>
    public static UnitInfo Grown(TableCreatureData creature, int rank) => Grown(creature, rank, Table.CreatureRank.GetData(rank).maxLevel / 2, rank - 1);

    public static UnitInfo Grown(TableCreatureData creature, int rank, int level, int ascend)
    {
        var unlocked = Enumerable.Range(0, ascend + 1).Select(step => Table.CreatureAscend.GetData(step).GetSkill(creature.rarity)).Where(place => place.Length > 0).Select(creature.GetPassive).ToHashSet();
        return new UnitInfo
        {
            guid = Guid.NewGuid().ToString(),
            key = creature.Key,
            level = level,
            rank = rank,
            ascend = ascend,
            skillLevels = [.. creature.TableSkillDatas.Select(skill => skill.isInnate || unlocked.Contains(skill.Key) ? 1 : 0)],
        };
    }

    /// <summary>At that level, of the lowest rank that allows it.</summary>
    public static UnitInfo AtLevel(TableCreatureData creature, int level)
    {
        var rank = Table.CreatureRank.Values.First(row => row.maxLevel >= level).rank;
        return Grown(creature, rank, level, rank - 1);
    }

    /// <summary>Fresh from the field, with that much experience. Rarer ones start at a higher rank.</summary>
    public static UnitInfo Caught(string key, int experience)
    {
        var creature = new CreatureData(key);
        return Grown(creature.TableCreatureData, creature.RankUp.Level, 1 + GrowthUtility.LevelUp.GetLevelUpCount(creature, experience, 1), ascend: 0);
    }

    /// <summary>"Fernip" or one of its later forms, or "Creature_10002"; "Fernip:4" has another rank than the others.</summary>
    public static UnitInfo Parse(string text, int rank)
    {
        var parts = text.Trim().Split(':');
        return Grown(Find(parts[0]), parts.Length > 1 ? int.Parse(parts[1]) : rank);
    }

    /// <summary>Those who can take most stand in front.</summary>
    public static IEnumerable<UnitInfo> LineUp(IEnumerable<UnitInfo> fighters) =>
        fighters.OrderByDescending(static fighter => Sturdiness(Table.Creature.GetData(fighter.key).GetBaseStat(fighter.ascend)));

    /// <summary>How much damage it takes to the end.</summary>
    public static float Sturdiness(BaseStat stats) => stats.healthPoint / Cmath.DefenseDamageReduction(stats.defense);

    public static string NameOf(string creature) => Localize.Get(Table.CreatureEvo.GetDataByAscend(creature, 0).name);

    static TableCreatureData Find(string name) => Table.Creature.FindByName(name) ?? throw new ArgumentException($"No creature is named {name}.");
}
