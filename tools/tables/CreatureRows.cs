using System.Text.RegularExpressions;
using KOL.Vantor.Table;

namespace Tools.Tables;

/// <summary>The rows of a creature: those that have its number in their names.</summary>
static class CreatureRows
{
    /// <summary>People and buffs have numbers of their own, which only look like those of creatures.</summary>
    public static readonly string[] Tabs =
        ["Creature", "TribeRule", "CreatureEvo", "CreatureStat", "Item", "Skill", "SkillLevel", "SkillAction", "SkillObject", "SkillEffect", "Localize"];

    /// <summary>Whether the key is that of a row of this creature: Creature_10035, Skill_1003511, Localize_Lore_10035_1.</summary>
    public static bool Belongs(string key, string number) => Regex.IsMatch(key, $"_{number}(\\d\\d)?(_|$)");

    /// <summary>10035 for Creature_10035, 10035 and Pipwit; nothing if nobody is called like that.</summary>
    public static string? NumberOf(Sheets sheets, string name)
    {
        if (sheets.Find("Creature", "Creature_" + name) is not null) return name;
        if (sheets.Find("Creature", name) is not null) return name["Creature_".Length..];
        // The text of a form's name has the form's number: Localize_CreatureEvo_10002_1.
        return sheets.Tabs.Find(tab => tab.Name == "Localize")?.Rows
            .FirstOrDefault(row => row.Key.StartsWith("Localize_CreatureEvo_", StringComparison.Ordinal) && row[1].Equals(name, StringComparison.OrdinalIgnoreCase))?.Key.Split('_')[2];
    }

    /// <summary>What is there, and what is only a name yet: "CreatureEvo: CreatureEvo_10035_1".</summary>
    public static void Write(Sheets sheets, string number)
    {
        foreach (var tab in Tabs.Select(name => sheets.Tabs.Find(tab => tab.Name == name)!))
        {
            var rows = tab.Rows.Where(row => Belongs(row.Key, number)).ToList();
            foreach (var (reserved, keys) in rows.GroupBy(row => row.IsReserved).Select(group => (group.Key, string.Join(" ", group.Select(row => row.Key)))))
                Console.WriteLine($"  {tab.Name + ".csv",-18}{(reserved ? "only names yet: " : "")}{keys}");
        }
    }
}
