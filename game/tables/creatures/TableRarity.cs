/*
 * Finds rarity rows and draws the rarity of a wild creature, weighted by wildCreatureRate among
 * the rows open in the area.
 */
namespace KOL.Vantor.Table;

public partial class TableRarity
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(RarityCol.rarity);

    public TableRarityData GetData(Rarity rarity) => GetIndexingData(rarity);

    /// <summary>How rare a wild creature of the area is.</summary>
    public RandomResult RandomRarity(int areaNumber)
    {
        var candidates = FindAll(row => row.minArea <= areaNumber);
        // Without a candidate Data is null, so callers must look at IsSuccess first.
        return candidates.Count == 0 ? new RandomResult(false, null)
            : new RandomResult(true, UtilRandom.Range(candidates, candidates.ConvertAll(row => row.wildCreatureRate)));
    }

    public readonly record struct RandomResult(bool IsSuccess, TableRarityData Data);
}
