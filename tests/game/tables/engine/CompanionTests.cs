/*
 * Checks that TableExtension.GetTableData makes one companion object per row and hands the same
 * one out again. The companion's OnInit already sees the row through Data.
 */
using KOL.Vantor.Table;

namespace Tests;

public class CompanionTests
{
    class BoatClient : TableDataClient<BoatData>
    {
        public string Name { get; private set; }

        public override void OnInit() => Name = Data.Key;
    }

    class OtherClient : TableDataClient<BoatData>;

    [Fact]
    public void ARowHasOneCompanionForGood()
    {
        var boat = new BoatData { Key = "Boat_Raft" };
        var client = TableExtension.GetTableData<BoatData, BoatClient>(boat);

        Assert.Equal("Boat_Raft", client.Name);
        Assert.Same(client, TableExtension.GetTableData<BoatData, BoatClient>(boat));
        // The row is already bound to a BoatClient, so asking for another companion type throws
        // instead of replacing it.
        Assert.Throws<InvalidCastException>(() => TableExtension.GetTableData<BoatData, OtherClient>(boat));
        Assert.NotSame(client, TableExtension.GetTableData<BoatData, BoatClient>(new BoatData()));
    }
}
