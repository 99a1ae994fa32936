/*
 * Supplies a three-key table for the engine tests, with rows, columns and indexes small enough to
 * check by hand. BoatKey fixes the slot numbers, BoatCol names the columns, and OnInit declares
 * the indexes that the tests query. Tests that need indexes go through Loaded, while a plain
 * constructor call is enough for lookups by key.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>A small table of the tests' own.</summary>
class BoatKey : TableKeyBase<BoatKey>
{
    public static readonly TableItemKey<BoatKey> Boat_Raft = new(0), Boat_Canoe = new(1), Boat_Ferry = new(2);

    /// <summary>
    /// Static field initializers run before this body, so the keys exist when the map is built from
    /// the type.
    /// </summary>
    static BoatKey() => SetKeyMap(typeof(BoatKey));
}

class BoatData : KolTableItem
{
    public override string Key { get; set; }
    public RoleType role { get; init; }
    public Rarity rarity { get; init; }
    public string harbour { get; init; } = "";
    public int speed { get; init; }
}

class BoatTable(params BoatData[] rows) : DataTable<BoatKey, BoatData>(rows)
{
    public enum BoatCol
    {
        key,
        role,
        rarity,
        harbour,
        speed,
        /// <summary>
        /// BoatData has no property of this name, so reading the column gives null.
        /// </summary>
        wrong,
    }

    public enum Alias
    {
        Fastest,
        ByHarbour,
        Unused,
        /// <summary>
        /// Lies beyond the range of aliases the table accepts, so a query with it throws.
        /// </summary>
        TooMany = 8,
    }

    public override void OnInit(ThreadsafeCacheBuilder cacheBuilder)
    {
        // The filter keeps boats with speed 0 out of the index.
        CreateIndex(BoatCol.rarity, BoatCol.role, null, boat => boat.speed > 0);
        CreateSortingIndexWithAlias(Alias.Fastest, Order(BoatCol.speed, isAscending: false), boat => boat.speed > 0);
        CreateIndexWithAlias(Alias.ByHarbour, BoatCol.harbour, Order(BoatCol.speed));
    }

    /// <summary>As the load of the game does it.</summary>
    public static BoatTable Loaded(params BoatData[] rows)
    {
        var table = new BoatTable(rows);
        table.LateBinding();
        table.InitColumnInfo(typeof(BoatCol));
        table.PostProcessing();
        table.Initialize();
        table.OnCreate();
        return table;
    }
}
