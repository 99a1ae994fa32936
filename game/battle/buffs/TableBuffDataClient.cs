using KOL.Vantor.Table;

public class TableBuffDataClient : TableDataClient<TableBuffData>
{
    /// <summary>Whether no status of the target makes it immune.</summary>
    public bool CanApply(Creature target) => !target.HasStatus(Data.immuneStatus);
}

public class TableBuffClient : TableClient<TableBuff>;
