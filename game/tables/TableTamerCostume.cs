/*
 * Describes what each costume piece puts on the tamer's figure. Three helpers, for skin, hair and
 * tops, build the rows from a style and a colour, so the naming pattern of attachments stands in
 * one place. In each row, slots and attachments run in parallel: the attachment at an index
 * belongs to the slot at the same index.
 */
namespace KOL.Vantor.Table;

public partial class Table
{
    public static TableTamerCostume TamerCostume { get; } = new();
}

/// <summary>What tamers can wear.</summary>
public class TableTamerCostume
{
    readonly Dictionary<string, TableTamerCostumeData> rows = new TableTamerCostumeData[]
    {
        Skin("TamerCostume_01001", "fair"),
        Skin("TamerCostume_01002", "skin"),
        Skin("TamerCostume_01003", "tan"),
        Skin("TamerCostume_01004", "brown"),
        Skin("TamerCostume_01005", "umber"),
        Hair("TamerCostume_03001", "_Bob", "chestnut"),
        Hair("TamerCostume_03002", "_Tail", "copper"),
        Top("TamerCostume_05001", "_Hoodie", "green"),
        Top("TamerCostume_05002", "_Dress", "yellow"),
    }.ToDictionary(row => row.Key);

    public TableTamerCostumeData GetData(string key) => rows.GetValueOrDefault(key);

    static TableTamerCostumeData Skin(string key, string color) =>
        new(key, SkinPart.Skin, ["Head", "HandNear", "HandFar"], [$"Head@{color}", $"HandNear@{color}", $"HandFar@{color}"]);

    /// <summary>
    /// "_Bob" in "chestnut" gives HairFront_Bob@chestnut and HairBack_Bob@chestnut.
    /// </summary>
    static TableTamerCostumeData Hair(string key, string style, string color) =>
        new(key, SkinPart.Hair, ["HairFront", "HairBack"], [$"HairFront{style}@{color}", $"HairBack{style}@{color}"]);

    /// <summary>
    /// Only the torso carries the style. Sleeves are named by colour alone, so tops of one colour
    /// share them.
    /// </summary>
    static TableTamerCostumeData Top(string key, string style, string color) =>
        new(key, SkinPart.Top, ["Torso", "SleeveNear", "SleeveFar"], [$"Torso{style}@{color}", $"SleeveNear@{color}", $"SleeveFar@{color}"]);
}

public record TableTamerCostumeData(string Key, SkinPart part, List<string> slots, List<string> attachments);
