namespace KOL.Vantor.Table;

/// <summary>Levels stand in order, so the last row is the highest.</summary>
public partial class TableTamerLevel
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(TamerLevelCol.index);

    public int MaxLevel => Values[^1].index;

    public TableTamerLevelData GetData(int level) => GetIndexingData(level);
}
