namespace KOL.Vantor.Table;

/// <summary>How many creatures one can keep. Steps stand in order, so the last row is the highest.</summary>
public partial class TableCreatureSlot
{
    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(CreatureSlotCol.step);

    public TableCreatureSlotData GetData(int step) => GetIndexingData(step);

    public bool IsMaxStep(int step) => step >= Values[^1].step;
}

public partial class TableCreatureSlotData
{
    public Price GoldPrice() => new(CurrencyKey.Currency_Gold, goldCost);

    public Price GemPrice() => new(CurrencyKey.Currency_Gem, diaCost);
}
