using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tests;

/// <summary>The rules find what they are for, and name the place.</summary>
public sealed class ContentRuleTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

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
        Write("Rarity", "DB_FIELD_NAMES,rarity,name,skillRankUpCost,getRewards\nDB_FIELD_TYPES,enum_Rarity,ref_Localize,int,list_ref_Item\n" + rows);

        var problems = ContentRule.All[rule].Run(new Sheets(folder));

        Assert.Equal(problem is null ? [] : [problem], problems);
    }

    void Write(string tab, string text) => File.WriteAllText(Path.Combine(folder, tab + ".csv"), text);
}
