/*
 * Checks the tables from which stones are made: boxes in CheckBox, then categories, parts and
 * levels in Check. ArtifactRank ties them together, since options, chances and the numbers of a
 * level are all given by rank, so a new rank asks for new entries in several tables.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Whatever a box draws, there is a stone like that, with options for each of its ranks.</summary>
sealed class StonesCanBeMade : ContentRule
{
    protected override void Check()
    {
        foreach (var box in Table.ArtifactBox.Values) CheckBox(box);
        foreach (var category in Table.ArtifactCategory.Values)
            Require(category.setRequireCount > 0 && (category.setType == ArtifactSetType.NONE || Table.Option.Contains(category.setOption)), category, "setRequireCount", "a set needs pieces and a bonus");
        foreach (var part in Table.ArtifactParts.Values)
        {
            Require(part.mainOptions.Count > 0, part, "mainOptions", "each stone has a main option");
            // Each sub option needs a row at each rank, with as many weights as values: five ranks
            // and eight options ask for forty rows.
            foreach (var rank in Table.ArtifactRank.Values)
                foreach (var option in part.subOptions)
                    Require(Table.ArtifactSubStat.GetData(rank.grade, option) is { tierValues: var values, tierWeights: var weights } && values.Count == weights.Count, part, "subOptions", $"ArtifactSubStat has no values for {option} at rank {rank.grade}");
        }
        foreach (var level in Table.ArtifactLevel.Values)
            Require(Lists(level).All(list => list == Table.ArtifactRank.Values.Count), level, "level", "each list has one number for each rank");
    }

    void CheckBox(TableArtifactBoxData box)
    {
        Require(box.partPools.Count > 0 && box.dropRates.Sum() > 0 && box.rarityRates.Sum() > 0, box, "partPools", "it is empty");
        // Fewer chances than ranks are fine.
        Require(box.dropRates.Count <= Table.ArtifactRank.Values.Count, box, "dropRates", "there are more chances than ranks");
        foreach (var set in Any(box.setPools))
            foreach (var tribe in Any(box.tribePools))
                Require(Table.ArtifactCategory.GetData(set, tribe) is not null, box, "setPools", $"ArtifactCategory has no row for {set} and {tribe}");
    }

    /// <summary>
    /// An empty pool becomes one default entry, so the loops in CheckBox still run: no sets and
    /// three tribes give three lookups, not none.
    /// </summary>
    static IEnumerable<T> Any<T>(List<T> pool) => pool.Count > 0 ? pool : [default];

    /// <summary>
    /// Gives fourteen lengths, two for costs and twelve for stats. A new list in the table has to
    /// be added here to be checked.
    /// </summary>
    static IEnumerable<int> Lists(TableArtifactLevelData level) =>
        [level.cost.Count, level.costAcc.Count, .. new[] { level.atk, level.def, level.hp, level.atk_P, level.def_P, level.hp_P, level.sspd, level.aspd, level.res, level.acc, level.crit, level.critDmg }.Select(list => list.Count)];
}
