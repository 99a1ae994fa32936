/*
 * Follows sheet text through the whole import: SheetTab.Parse reads the CSV, SheetExport makes a
 * tab of it, and a table asset or JsonTableLoader turns that into typed rows. One test takes the
 * way over files, for which each instance has a temporary folder that Dispose deletes. The last
 * test reads the game's real sheets and compares their columns with the row classes.
 */
using KOL.Vantor.Table;

namespace Tests;

public sealed class SheetImportTests : IDisposable
{
    /// <summary>
    /// Only Rarity_Rare is a usable row: lines that begin with "//" are notes, and Rarity_Mythic
    /// has nothing but its key. The column without a name at the end holds a note and is not
    /// imported. Doubled quotes stand for one, and a quoted cell may contain commas.
    /// </summary>
    const string Rarities = """
        //,a note above
        DB_FIELD_NAMES,rarity,name,iconPanel,itemBg,skillRankUpCost,maxEvoStep,gachaInterval,artifactSubOptionCount,coefArtifactSell,artifactUpgradeLimitLv,wildCreatureRate,minArea,wildCreatureSuccessRate,getMysticPowder,getRewards,getRewardAmounts,getDestinations,captureRewards,captureRewardAmounts,captureDestinations,evolutionRewards,evolutionRewardAmounts,evolutionDestinations,
        DB_FIELD_TYPES,enum_Rarity,string,string,string,int,int,float,int,float,int,float,int,float,float,list_string,list_int,list_int,list_string,list_int,list_int,list_string,list_int,list_int,
        Rarity_Rare,Rare,"say ""rare"", twice",,,7,,,,,,,,,,"A,B",,,,,,,,,a note
        //,Rarity_Epic,Epic
        Rarity_Mythic
        """;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static KolSpreadSheetTab Tab(string text = Rarities) => SheetExport.Export(SheetTab.Parse("Rarity", text));

    [Fact]
    public void RowsComeAsTheSheetSays()
    {
        var asset = new RarityTableAsset();
        Assert.True(asset.Import(Tab()));

        var row = Assert.Single(asset.Items);
        Assert.Equal(("Rarity_Rare", Rarity.Rare, "say \"rare\", twice", 7), (row.Key, row.rarity, row.name, row.skillRankUpCost));
        Assert.Equal(["A", "B"], row.getRewards);
        // An empty cell of a list column gives an empty list, not null.
        Assert.Empty(row.getDestinations);
    }

    [Theory]
    [InlineData(",skillRankUpCost,", ",skillPrice,")]
    [InlineData(",skillRankUpCost,", ",,")]
    public void ATabWithOtherColumnsLeavesTheRowsAlone(string column, string other)
    {
        var asset = new RarityTableAsset();
        // A good import comes first, so that there are rows which the refused one could damage.
        asset.Import(Tab());

        // A renamed or a blanked column makes Import return false before the rows are touched.
        Assert.False(asset.Import(Tab(Rarities.Replace(column, other))));

        Assert.Equal("Rarity_Rare", Assert.Single(asset.Items).Key);
    }

    [Fact]
    public void ExportsAreReadByTheirMarks()
    {
        // The list of tabs says which sheet each belongs to: the tab Rarity is part of Creature,
        // and its text is expected in Rarity.csv.
        File.WriteAllText(Path.Combine(folder, "_tables.csv"), "Tab,Sheet\nRarity,Creature");
        File.WriteAllText(Path.Combine(folder, "Rarity.csv"), Rarities);
        SheetExport.Write(SheetExport.Export(new Sheets(folder)), folder);

        // The loader is disposed when the method ends, which is before xUnit calls Dispose and the
        // folder is deleted.
        using var loader = new JsonTableLoader<DBHelper>(folder);
        Assert.Equal(Rarity.Rare, Assert.Single(loader.Load<RarityKey, TableRarity, TableRarityData>()).rarity);
        // With false as the last argument a tab that does not exist gives no rows instead of an
        // exception.
        Assert.Empty(loader.Load<TableRarityData>("Creature", "Unknown", false));

        // The names in Table.json must stay within the folder; one that climbs out with ".." is
        // refused as soon as a loader is constructed.
        File.WriteAllText(Path.Combine(folder, "Assets", "Table.json"), "[\"../Creature\"]");
        Assert.Throws<InvalidDataException>(() => new JsonTableLoader<DBHelper>(folder));
    }

    [Fact]
    public void ConstantsHaveTheirOwnTypes()
    {
        var tab = new KolSpreadSheetTab { Name = "Rules", BaseTabName = "Define" };
        // Each row carries key, type and value. The row "odd" has no value and is left out, so K3
        // ends up at index 2.
        foreach (var row in new[] { "K1|int|5", "K2|list_float|0.5,1.5", "odd|int", "K3|ulong|10" }) tab.Items.Add(new KolSpreadSheetItem { Datas = [.. row.Split('|')] });
        var asset = new DefineTableAsset();
        asset.Import(tab);

        Assert.Equal(["K1", "K2", "K3"], asset.Items.Select(row => row.Key));
        Assert.Equal(5, asset.Items[0].IntValue);
        Assert.Equal([0.5f, 1.5f], asset.Items[1].FloatList);
        Assert.Equal(10ul, asset.Items[2].ULongValue);

        tab.Items[0].Datas[1] = "colour";
        // An unknown type stops the import, and the message ends with the type's name so that the
        // cell can be found.
        Assert.EndsWith("colour", Assert.Throws<InvalidOperationException>(() => asset.Import(tab)).Message);
    }

    /// <summary>The marks of the row classes and the importer's order must agree, or values would land in other columns.</summary>
    [Fact]
    public void AllRowClassesNumberTheirColumnsInTheOrderOfTheirNames()
    {
        // Define is skipped because its rows name their own types and have no fixed columns.
        foreach (var tab in new Sheets(GameTables.Sheets).Tabs.Where(tab => tab.Name != "Define"))
        {
            var names = DataTableAsset.RowClass(tab.Name).GetProperties().Where(property => property.IsDefined(typeof(DataFieldAttribute), false))
                .OrderBy(property => ((DataFieldAttribute)property.GetCustomAttributes(typeof(DataFieldAttribute), false)[0]).Order).Select(property => property.Name).ToList();
            // Key is sorted as "key", the way the sheet spells it. The comparer has to be the
            // invariant culture's: an ordinal one would put all capitals before the small letters
            // and give another order.
            Assert.Equal(names.OrderBy(name => name == "Key" ? "key" : name, StringComparer.InvariantCulture), names);
        }
    }
}
