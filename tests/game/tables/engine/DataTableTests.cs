/*
 * Checks where DataTable puts its rows and what lookups cost. A row whose key has a constant goes
 * to that constant's slot, and other rows go behind. Lookups by text, constant or number must meet
 * in the same row, and a miss gives null. Most tests build the table directly; only the allocation
 * test needs the indexes and uses BoatTable.Loaded.
 */
namespace Tests;

public class DataTableTests
{
    static BoatData Boat(string key) => new() { Key = key };

    [Fact]
    public void RowsLieWhereTheirConstantsSay()
    {
        var table = new BoatTable(Boat("Boat_Ferry"), Boat("Boat_Raft"));

        // The order is that of the constants, 0 and 2, not the order in which the rows were
        // passed.
        Assert.Equal(["Boat_Raft", "Boat_Ferry"], table.Keys);
        Assert.Same(table.Get("Boat_Ferry"), table.Get(BoatKey.Boat_Ferry));
        Assert.Same(table.Get("Boat_Ferry"), table.Get(2));
        Assert.Null(table.Get(BoatKey.Boat_Canoe));
        Assert.False(table.Contains("Boat_Canoe"));
        // Count includes the empty slot 1 of Boat_Canoe, so it is 3 for two rows.
        Assert.Equal(3, table.Count);
        Assert.Null(table.Get("Boat_Unknown"));
        Assert.Null(table.Get(ushort.MaxValue));
    }

    [Fact]
    public void UnknownRowsTakeNobodysPlace()
    {
        var table = new BoatTable(Boat("Boat_New"), Boat("Boat_Ferry"), Boat("Boat_New"));

        // Boat_New was passed twice but is listed once, behind the row that has a constant.
        Assert.Equal(["Boat_Ferry", "Boat_New"], table.Keys);
        Assert.Same(table.Get("Boat_New"), table.Get(table.GetKeyIndex("Boat_New")));
    }

    [Fact]
    public void AFullTableTakesAllItsSlotsAndNotOneMore()
    {
        // Rows without a constant come behind as many slots as there are rows.
        var rows = Enumerable.Range(0, 32769).Select(i => Boat($"Boat_{i}")).ToArray();
        // 32768 slots plus 32768 rows make 65536, just what a ushort index can number; one row
        // more no longer fits.
        Assert.Equal(32768, new BoatTable(rows[..32768]).Values.Count);
        Assert.Throws<InvalidOperationException>(() => new BoatTable(rows));
    }

    [Fact]
    public void LookingUpAllocatesNothing()
    {
        var table = BoatTable.Loaded(new BoatData { Key = "Boat_Raft", rarity = Rarity.Rare, speed = 1 });
        BoatData found = null;
        void LookUp()
        {
            found = table.Get(BoatKey.Boat_Raft);
            found = table.Get((string)BoatKey.Boat_Raft);
            found = table.GetIndexingData(Rarity.Rare, RoleType.None);
        }

        // The first call takes the one-time costs, such as compiling the method, so that only the
        // lookups are measured in the second.
        LookUp();
        var before = GC.GetAllocatedBytesForCurrentThread();
        LookUp();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.NotNull(found);
    }
}
