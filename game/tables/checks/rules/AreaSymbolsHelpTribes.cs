/*
 * Complains about an area symbol whose targetTribes is empty or longer than two.
 */
namespace KOL.Vantor.Table.Checks;

sealed class AreaSymbolsHelpTribes : ContentRule
{
    protected override void Check()
    {
        foreach (var symbol in Table.AreaSymbol.Values) Require(symbol.targetTribes.Count is 1 or 2, symbol, "targetTribes", "a symbol helps one tribe or two");
    }
}
