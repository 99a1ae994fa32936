namespace KOL.Vantor.Table;

/// <summary>Fields stand in the order in which the player walks them.</summary>
public partial class TableField
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(FieldCol.level);

    public TableFieldData GetData(int level) => GetIndexingData(level);

    public int GetLastFieldLevel() => Values.Last().level;
}

public partial class TableFieldData : ICampaignModeData
{
    public RSN reason => RSN.FieldBattle;
    public ModeType ModeType => ModeType.Campaign;
}
