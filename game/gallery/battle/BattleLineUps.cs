/*
 * Makes line-ups for the battle pages, either drawn at random or from names. Both ways end in the
 * private Of, which numbers the slots in the order the creatures come and leaves out those beyond
 * MAX_SLOT.
 */
using KOL.Vantor.Table;

namespace Gallery;

static class BattleLineUps
{
    /// <summary>Five different creatures of the tables, grown alike.</summary>
    public static FormationData Draw(int level = 30)
    {
        var creatures = Table.Creature.Values.FindAll(static creature => !creature.boss);
        // Of takes from the front, so this order decides who is in the team.
        UtilRandom.Shuffle(creatures);
        return Of(creatures, level);
    }

    /// <summary>"Fernip,Cindle".</summary>
    public static FormationData Of(string names, int level = 30) => Of(names.Split(',').Select(Table.Creature.FindByName), level);

    public static bool Knows(string names) => Array.TrueForAll(names.Split(','), static name => Table.Creature.FindByName(name) is not null);

    static FormationData Of(IEnumerable<TableCreatureData> creatures, int level) =>
        new("gallery", [.. creatures.Take(FormationData.MAX_SLOT).Select((creature, slot) => new SlotInfo(slot, Grown(creature, level)))]);

    /// <summary>
    /// Rank follows from the level by whole division: level 1 gives rank 1, level 30 gives rank 4.
    /// The new guid tells apart two creatures of the same key.
    /// </summary>
    public static UnitInfo Grown(TableCreatureData creature, int level) => new()
    {
        guid = Guid.NewGuid().ToString(),
        key = creature.Key,
        level = level,
        rank = 1 + level / 10,
        ascend = UtilRandom.Range(0, 7),
        skillLevels = creature.DefaultSkillLevels,
    };
}
