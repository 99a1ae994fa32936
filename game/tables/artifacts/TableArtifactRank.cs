/*
 * Finds the artifact rank row of a grade through an index that OnInit builds.
 */
namespace KOL.Vantor.Table;

public partial class TableArtifactRank
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(ArtifactRankCol.grade);

    public TableArtifactRankData GetData(int grade) => GetIndexingData(grade);
}
