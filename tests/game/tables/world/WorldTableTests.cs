/*
 * Checks tribe flags, campaign modes by level, and the link between items and currencies. The
 * symbol is made here, the rest comes from the game's tables.
 */
using KOL.Vantor.Table;

namespace Tests;

public class WorldTableTests
{
    [Fact]
    public void ASymbolKnowsItsTribes()
    {
        var symbol = new TableAreaSymbolData { targetTribes = [TribeType.Fire, TribeType.Ice] };
        symbol.OnCreate();
        // Each tribe sets a bit of its own, and 258 is 256 + 2, two bits for two tribes.
        Assert.Equal(258, symbol.Flags);
        Assert.Equal((true, false), (symbol.HasFlags(TribeType.Ice), symbol.HasFlags(TribeType.Aqua)));
    }

    [Fact]
    public void FieldsAreBattlesOfTheirOwnKind()
    {
        var field = ICampaignModeData.GetData(Table.Field.GetLastFieldLevel());
        Assert.Equal((ModeType.Campaign, RSN.FieldBattle), (field.ModeType, field.reason));
        Assert.Null(ICampaignModeData.GetData(99));
    }

    [Fact]
    public void ItemsSayWhatTheyStandFor()
    {
        Assert.Equal("Item_Gold", Table.Item.Convert("Currency_Gold"));
        Assert.Null(Table.Item.Convert("Currency_Shells"));
        Assert.Throws<ArgumentException>(Table.Item.Get("Item_DynamicArtifact").FindName);
        // Artifacts are left out because FindName throws for them. Joining the texts lets an item
        // pass that has just a name or just an icon.
        foreach (var item in Table.Item.Values.Where(item => item.type != ItemType.Artifact)) Assert.NotEmpty(item.FindName() + item.FindIcon());
    }
}
