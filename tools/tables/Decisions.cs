/*
 * Prints the cells of a creature that are still to be decided, then the next steps. Write goes
 * through the tabs in cells, keeps the filled rows that CreatureRows.Belongs ties to the number,
 * and shows those of the listed columns that aren't empty. It changes nothing in the sheets.
 */
using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>The cells in which a new creature differs from the one that it was made from.</summary>
static class Decisions
{
    /// <summary>
    /// Tab names with the columns to show. Each name has to be a tab of the sheets, since Write
    /// uses what Find returns without a check; a column name that matches nothing is passed over.
    /// </summary>
    static readonly Dictionary<string, string[]> cells = new()
    {
        ["Creature"] = ["rarity", "role", "tribe", "skills"],
        ["TribeRule"] = ["advantageType", "advantageValue", "targets"],
        ["CreatureEvo"] = ["spine", "weight", "height"],
        ["CreatureStat"] = ["healthPoint", "attackDamage", "defense", "attackSpeed", "attackRange", "moveSpeed"],
        ["Skill"] = ["icon"],
        ["SkillAction"] = ["actionType", "objectType", "animation", "actionTarget"],
        ["SkillObject"] = ["prefabName"],
        ["SkillEffect"] = ["effectType", "value", "damageType", "buff", "buffDuration", "applyEffects"],
        ["Localize"] = ["en"],
    };

    public static void Write(Sheets sheets, string number)
    {
        Console.WriteLine("To decide, now as the other one has it:");
        foreach (var (name, columns) in cells)
        {
            var tab = sheets.Tabs.Find(tab => tab.Name == name)!;
            // The other rows of CreatureStat follow from the first.
            foreach (var row in tab.Rows.Where(row => !row.IsReserved && CreatureRows.Belongs(row.Key, number) && (name != "CreatureStat" || row.Key.EndsWith("_0"))))
                Console.WriteLine($"  {row.Key,-40}{string.Join(", ", tab.Columns.Where(column => columns.Contains(column.Info.Name) && row[column.Index].Length > 0).Select(column => $"{column.Info.Name} {row[column.Index]}"))}");
        }
        Console.WriteLine($"""
            Then: ./sheets stats {number} sets the other ascensions, the egg and whatever else follows.
                  content/creatures.md lists it, content/skeletons/ shows it.
            """);
    }
}
