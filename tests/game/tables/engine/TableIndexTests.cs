/*
 * Checks the indexes that BoatTable declares: the default one by rarity and role, the sorted one,
 * and the one by harbour. The four boats are loaded anew for each test case, since xUnit creates a
 * new instance of the class each time. Keys joins the found keys into a text such as "AC", and
 * keeps null apart from an empty list.
 */
using KOL.Vantor.Table;
using static Tests.BoatTable;

namespace Tests;

public class TableIndexTests
{
    readonly BoatTable boats = Loaded(
        new() { Key = "A", rarity = Rarity.Rare, role = RoleType.Attack, harbour = "North", speed = 3 },
        new() { Key = "B", rarity = Rarity.Uncommon, role = RoleType.Support, harbour = "north", speed = 2 },
        new() { Key = "C", rarity = Rarity.Rare, role = RoleType.Support, harbour = "North", speed = 1 },
        new() { Key = "D", rarity = Rarity.Epic, role = RoleType.Support, harbour = null, speed = 0 });

    /// <summary>
    /// Null means that the value has no entry in the index, and an empty text that it has one
    /// without rows. Epic gives the latter, because D has that rarity but its speed of 0 fails the
    /// filter; no boat is Common, which gives null.
    /// </summary>
    static string Keys(List<BoatData> rows) => rows is null ? null : string.Concat(rows.Select(row => row.Key));

    [Theory]
    [InlineData(Rarity.Rare, "AC")]
    [InlineData(Rarity.Uncommon, "B")]
    [InlineData(Rarity.Epic, "")]
    [InlineData(Rarity.Common, null)]
    [InlineData(Rarity.Legendary, null)]
    public void FindsRowsByTheFirstColumn(Rarity rarity, string keys) => Assert.Equal(keys, Keys(boats.GetIndexingList(rarity)));

    [Theory]
    [InlineData(Rarity.Rare, RoleType.Support, "C")]
    [InlineData(Rarity.Rare, RoleType.Defence, null)]
    [InlineData(Rarity.Uncommon, RoleType.Attack, null)]
    [InlineData(Rarity.Epic, RoleType.Support, null)]
    public void FindsRowsByBothColumns(Rarity rarity, RoleType role, string key) => Assert.Equal(key, boats.GetIndexingData(rarity, role)?.Key);

    [Fact]
    public void SortsAndKeepsLetterCaseApart()
    {
        // The speeds 3, 2, 1 run downwards, and D with speed 0 is filtered out.
        Assert.Equal("ABC", Keys(boats.GetSortingListWithAlias(Alias.Fastest)));
        // A and C share "North" and come by rising speed, 1 before 3; B lies under "north", a
        // different key.
        Assert.Equal("CA", Keys(boats.GetIndexingListWithAlias(Alias.ByHarbour, "North")));
        // A null harbour finds nothing, although D has just that value.
        Assert.Null(boats.GetIndexingListWithAlias(Alias.ByHarbour, (string)null));
    }

    [Fact]
    public void AnAliasWithoutAnIndexAsksTheDefaultOne()
    {
        Assert.Equal("B", boats.GetIndexingDataWithAlias(Alias.Unused, Rarity.Uncommon).Key);
        // An alias out of range throws, unlike one that merely has no index of its own.
        Assert.Throws<ArgumentOutOfRangeException>(() => boats.GetIndexingDataWithAlias(Alias.TooMany, Rarity.Uncommon));
        // Fastest names a sorted list without key columns, so it cannot be asked for a rarity.
        Assert.Throws<InvalidOperationException>(() => boats.GetIndexingDataWithAlias(Alias.Fastest, Rarity.Uncommon));
    }

    /// <summary>
    /// The FormatException must arrive unwrapped: Assert.Throws accepts the exact type only, so a
    /// wrapper around it would fail the test.
    /// </summary>
    [Fact]
    public void WhatFailsInAnIndexIsToldAsItIs() => Assert.Throws<FormatException>(() => new LeakyTable(boats.Get("A")).Initialize());

    [Fact]
    public void ColumnsAreReadByNumber()
    {
        var boat = boats.Get("A");
        Assert.Equal("A", boat.GetColumnValue(BoatCol.key));
        Assert.Equal(RoleType.Attack, boat.GetColumnValue((int)BoatCol.role));
        Assert.Null(boat.GetColumnValue((int)BoatCol.wrong));
    }

    sealed class LeakyTable(params BoatData[] rows) : DataTable<BoatKey, BoatData>(rows)
    {
        public override void OnInit(ThreadsafeCacheBuilder cacheBuilder) => CreateIndex(BoatCol.rarity, null, static _ => throw new FormatException());
    }
}
