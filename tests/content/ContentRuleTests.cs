/*
 * Runs content rules on tables with one thing wrong and checks what they report. NamesTheCell
 * writes small CSV files into a temporary folder and compares the whole list of problems.
 * NamesTheRow loads the real tables, changes one property of a row in memory and looks for the
 * blamed row among the problems. The loaded rows outlive a test, so each change has to be undone.
 */
using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tests;

/// <summary>The rules find what they are for, and name the place.</summary>
public sealed class ContentRuleTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// A null problem means that the rows are sound. Names and types take rows 1 and 2, so the
    /// first row given here is row 3. The sound cases also hold rules: "rare" fits Rarity in spite
    /// of its small letter, and a link may lead to Item_Soon, which has only a key.
    /// </summary>
    [Theory]
    [InlineData("CellsFitTheirTypes", "Rarity_Rare,rare,x,12,", null)]
    [InlineData("CellsFitTheirTypes", "Rarity_Rare,Shiny,x,12,", "Rarity.csv, row 3 (Rarity_Rare), rarity: \"Shiny\" is no Rarity")]
    [InlineData("CellsFitTheirTypes", "Rarity_Rare,Rare,x,1.5,", "Rarity.csv, row 3 (Rarity_Rare), skillRankUpCost: \"1.5\" is no Int")]
    [InlineData("CellsFitTheirTypes", "Rarity_Rare,Rare,x,1,Item_A,Item_B", "Rarity.csv, row 3 (Rarity_Rare), at the end: there are more cells than columns; a list with commas stands in quotes")]
    [InlineData("KeysAreUnique", "Rarity_Rare,Rare\nRarity_Rare,Epic", "Rarity.csv, row 4 (Rarity_Rare), key: row 3 has the same key")]
    [InlineData("LinksLeadToRows", "Rarity_Rare,Rare,x,1,\"Item_A,Item_Soon\"", null)]
    [InlineData("LinksLeadToRows", "Rarity_Rare,Rare,x,1,\"Item_A,Item_B\"", "Rarity.csv, row 3 (Rarity_Rare), getRewards: Item has no row Item_B")]
    public void NamesTheCell(string rule, string rows, string problem)
    {
        Write("_tables", "Tab,Sheet\nRarity,Creature\nItem,Item\nLocalize,Text");
        Write("Item", "DB_FIELD_NAMES,icon\nDB_FIELD_TYPES,string\nItem_A,a\nItem_Soon");
        // There are five columns with the key, so Item_A,Item_B without quotes makes a sixth cell.
        Write("Rarity", "DB_FIELD_NAMES,rarity,name,skillRankUpCost,getRewards\nDB_FIELD_TYPES,enum_Rarity,ref_Localize,int,list_ref_Item\n" + rows);

        var problems = ContentRule.All[rule].Run(new Sheets(folder));

        // The whole list is compared, so one problem too many fails as well.
        Assert.Equal(problem is null ? [] : [problem], problems);
    }

    /// <summary>One cell is spoilt in tables that are sound.</summary>
    public static TheoryData<string, Func<KolTableItem>, string, object, string> Spoilt => new()
    {
        { "SkillsCanWork", () => Table.SkillEffect.Get("SkillEffect_1001021"), "soundApply", "Sound_Common_Wave_1", "SkillAction_1001021" }, // a zone
        { "SkillsCanWork", () => Table.SkillEffect.Get("SkillEffect_1001121"), "soundApply", "Sound_Common_Spray_1", "SkillAction_1001121" }, // a projectile
        { "SkillsCanWork", () => Table.SkillEffect.Get("SkillEffect_1003421"), "soundApply", "Sound_Common_Explosion_1", "SkillAction_1003421" }, // a rush bomb, with the zone after it
        { "ShopsSellSomething", () => Table.Gacha.Get("Gacha_Basic_1"), "priceAmounts", new List<int> { 1 }, "Gacha_Basic_1" },
        { "ShopsSellSomething", () => Table.Gacha.Get("Gacha_Premium_1"), "pityCounts", new List<int> { 5, 10 }, "Gacha_Premium_1" },
        { "ShopsSellSomething", () => Table.ItemGroup.Get("ItemGroup_Gacha_6"), "rewards", new List<string> { "Item_Gold" }, "Gacha_Premium_1" },
    };

    /// <summary>
    /// The row comes as a function because the cases can be listed before the tables are loaded.
    /// The blamed row may be another than the spoilt one: ItemGroup_Gacha_6 gets the wrong rewards,
    /// and Gacha_Premium_1 is named.
    /// </summary>
    [Theory, MemberData(nameof(Spoilt))]
    public async Task NamesTheRow(string rule, Func<KolTableItem> find, string column, object value, string blamed)
    {
        await GameTables.Load();
        var row = find();
        var cell = row.GetType().GetProperty(column);
        var usual = cell.GetValue(row);
        try
        {
            // SetValue doesn't turn text into lists or the like, so the value must already fit the
            // property's type.
            cell.SetValue(row, value);
            Assert.Contains(ContentRule.All[rule].Run(new Sheets(GameTables.Sheets)), problem => problem.Contains($"({blamed})"));
        }
        finally
        {
            // Runs even when the assertion fails; otherwise later tests would meet the spoilt
            // value.
            cell.SetValue(row, usual);
        }
    }

    void Write(string tab, string text) => File.WriteAllText(Path.Combine(folder, tab + ".csv"), text);
}
