/*
 * Supplies the keys that the console suggests for arguments. Each property builds a new list
 * whenever it is read, and nearly all draw on the tables, so those must be loaded first.
 * CheatSystem reads them while it adds its commands in Initialize, so a command keeps the keys
 * that were there at that moment.
 */
using KOL.Vantor.Table;

namespace Devtools;

/// <summary>What the arguments of commands may be.</summary>
public static class CheatSystemArgs
{
    public static List<string> Items => Keys(Table.Item.Values);
    public static List<string> Currencies => Keys(Table.Currency.Values);
    public static List<string> Creatures => Keys(Table.Creature.Values);
    public static List<string> LimitedPackages => Keys(Table.Shop.Values.Where(static row => row.type == ShopType.Limited));
    public static List<string> Missions => Quests;
    public static List<string> AreaSymbols => Keys(Table.AreaSymbol.Values);
    public static List<string> Quests => Keys(Table.Quest.Values);
    public static List<string> Languages => [.. Enum.GetNames<SystemLanguage>()];

    /// <summary>One for each set of places that a currency can be found at.</summary>
    public static List<string> LackCurrencies => Keys(Table.Currency.Values.DistinctBy(static row => string.Join(",", row.lacks.Order(StringComparer.Ordinal))));

    static List<string> Keys(IEnumerable<KolTableItem> rows) => [.. rows.Select(static row => row.Key)];
}
