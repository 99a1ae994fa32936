/*
 * Hands each table of steps to Follow with the number that its first row must have and a way to
 * read a row's number. Tables that hold several ladders are grouped by their key first, so that
 * each ladder starts anew. The rows are taken in the order of the table and not sorted, because
 * that order is what is checked.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Levels, ranks and the like have no gaps, and the last row is the highest: the game reads it as the end.</summary>
sealed class StepsStandInOrder : ContentRule
{
    protected override void Check()
    {
        Follow(Table.CreatureLevel.Values, "level", 1, row => row.level);
        Follow(Table.CreatureRank.Values, "rank", 1, row => row.rank);
        Follow(Table.CreatureAscend.Values, "ascendLevel", 0, row => row.ascendLevel);
        Follow(Table.CreatureSlot.Values, "step", 1, row => row.step);
        Follow(Table.TamerLevel.Values, "index", 1, row => row.index);
        Follow(Table.ArtifactLevel.Values, "level", 0, row => row.level);
        Follow(Table.ArtifactRank.Values, "grade", 1, row => row.grade);
        Follow(Table.Market.Values, "tier", 1, row => row.tier);
        Follow(Table.MarketSlot.Values, "slotNo", 1, row => row.slotNo);
        // Grouping keeps the order of rows within a group, and the groups may be mixed in the
        // sheet.
        foreach (var dungeon in Table.DungeonStage.Values.GroupBy(row => row.groupKey)) Follow(dungeon, "level", 1, row => row.level);
        foreach (var pack in Table.ShopProgressPack.Values.GroupBy(row => row.groupKey)) Follow(pack, "step", 1, row => row.step);
        foreach (var skill in Table.SkillLevel.Values.GroupBy(row => row.skill)) Follow(skill, "level", 1, row => row.level);
        foreach (var group in Table.CreatureStat.Values.GroupBy(row => row.groupKey)) Follow(group, "ascend", 0, row => row.ascend);
        foreach (var creature in Table.CreatureEvo.Values.GroupBy(row => row.creatureKey)) Follow(creature, "evoStep", 1, row => row.evoStep);

        // A creature begins at the rank of its rarity.
        if (Table.CreatureRank.MaxRank != Enum.GetValues<Rarity>().Length) Complain("CreatureRank", "each rarity needs the rank that its creatures begin with, and no more");
    }

    void Follow<T>(IEnumerable<T> rows, string column, int next, Func<T, int> step) where T : KolTableItem
    {
        foreach (var row in rows)
        {
            Require(step(row) == next, row, column, $"{step(row)} stands where {next} has to be");
            // Counting goes on from the row that was found, so one gap gives one complaint: 1, 2,
            // 4, 5 complains about 4 only.
            next = step(row) + 1;
        }
    }
}
