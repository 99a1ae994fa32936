/*
 * Finds the row of a stat type through an index, and loads the icon that it names.
 */
namespace KOL.Vantor.Table;

public partial class TableStat
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(StatCol.type);

    public TableStatData GetData(StatType statType) => GetIndexingData(statType);
}

public partial class TableStatData
{
    public Sprite GetStatIcon() => ResourceManager.GetSprite(icon);
}
