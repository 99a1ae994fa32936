/*
 * Runs each rule of ContentRule.All as its own test case, in sorted order of the keys, and expects
 * it to report nothing about the loaded sheets.
 */
using KOL.Vantor.Table;
using KOL.Vantor.Table.Checks;

namespace Tests;

public class TableContentTests
{
    public static IEnumerable<TheoryDataRow<string>> Rules => ContentRule.All.Keys.Order().Select(rule => new TheoryDataRow<string>(rule));

    [Theory, MemberData(nameof(Rules))]
    public async Task TheTablesKeepTheRule(string rule)
    {
        await GameTables.Load();
        Assert.Empty(ContentRule.All[rule].Run(new Sheets(GameTables.Sheets)));
    }
}
