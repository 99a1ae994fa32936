/*
 * Checks that loading the tables yields usable keys, rows and constants, and that string and
 * generated keys lead to the same row object.
 */
using KOL.Vantor.Table;

namespace Tests;

/// <summary>The road from the sheets to the game, as the start of the game takes it.</summary>
public class TableLoadTests
{
    [Fact]
    public async Task ReadsWhatTheSheetsSay()
    {
        await GameTables.Load();

        Assert.Equal(TableState.Initialized, TableBase.State);
        Assert.Equal("Rarity_Common", RarityKey.Rarity_Common);
        Assert.Same(Table.Rarity.Get("Rarity_Epic"), Table.Rarity.Get(RarityKey.Rarity_Epic));
        Assert.Equal(Rarity.Epic, Table.Rarity.Get(RarityKey.Rarity_Epic).rarity);
        Assert.Equal([5, 10, 20, 40], Table.Define.FIELD_CAPTURE_SWING_COST);
        Assert.Equal(14400, Table.Define.MARKET_REROLL_TIME);
        // The constant is a whole number; GetFloat does not convert it and answers 0.
        Assert.Equal(0, Table.Define.GetFloat(DefineKey.MARKET_REROLL_TIME));
    }

    /// <summary>
    /// Pins one text's index, which would shift if texts were inserted before it.
    /// </summary>
    [Fact]
    public void NewTextsStandAfterTheOthers() => Assert.Equal(4319, LocalizeKey.Localize_Mission_Intermediate_2_46.Index);
}
