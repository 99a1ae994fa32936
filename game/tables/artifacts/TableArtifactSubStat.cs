/*
 * Finds a substat row by grade and option key through the index built in OnInit; GetValue takes
 * the tier as a position in tierValues, counted from 0.
 */
namespace KOL.Vantor.Table;

public partial class TableArtifactSubStat
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ArtifactSubStatCol.grade, ArtifactSubStatCol.optionKey);

    public TableArtifactSubStatData GetData(int rank, string optionKey) => GetIndexingData(rank, optionKey);
}

public partial class TableArtifactSubStatData
{
    /// <summary>Draws how good a new or improved option is.</summary>
    public int GetTier() => UtilRandom.Range(tierWeights);

    public float GetValue(int tier) => tierValues[tier];
}
