namespace KOL.Vantor.Table;

/// <summary>How many creatures one can keep. Steps stand in order, so the last row is the highest.</summary>
public partial class TableCreatureSlot
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureSlotCol.step);

    public TableCreatureSlotData GetData(int step) => GetIndexingData(step);

    public bool IsMaxStep(int step) => step >= Values[^1].step;
}
