/*
 * Fills the cells of a creature that can be worked out from other cells. Name writes the names of
 * its forms, and Follow then carries names, rarity and the figures of the first ascension to the
 * rows that depend on them. Name has to come first when both run, because Follow reads the texts
 * it writes. Changes are made in the SheetFiles passed in, and saving is left to the caller.
 */
using System.Globalization;

namespace Tools.Tables;

/// <summary>Cells of a creature that say again what others decide.</summary>
static class CreatureCells
{
    /// <summary>Each ascension adds this share of the first row's figures, and these points of resistance and accuracy.</summary>
    const decimal Growth = 0.06m;
    const int Points = 2;

    /// <summary>Names its forms in their order: "Fernip/퍼닢". Drawing, portrait and figure have the English name.</summary>
    public static void Name(SheetFiles files, string number, string[] names)
    {
        // Zip stops at the shorter side: forms without a name keep their cells, and names without
        // a form are reported below.
        foreach (var (form, name) in FormsOf(files, number).Zip(names))
        {
            // Without exactly one slash the whole text is taken as English and the Korean cell
            // stays as it is.
            var (english, korean) = name.Split('/') is [var first, var second] ? (first, second) : (name, "");
            files["CreatureEvo"][form, "prefab"] = english;
            files["CreatureEvo"][form, "icon"] = english + "_Icon";
            files["CreatureEvo"][form, "spine"] = english;
            files["Localize"]["Localize_" + form, "en"] = english;
            if (korean.Length > 0) files["Localize"]["Localize_" + form, "kr"] = korean;
        }
        foreach (var name in names.Skip(FormsOf(files, number).Count())) Console.WriteLine($"  No form is left for {name}.");
    }

    public static void Follow(SheetFiles files, string number)
    {
        var (creature, texts) = ("Creature_" + number, files["Localize"]);
        // The creature is called like its first form.
        files["Creature"][creature, "nameKo"] = texts["Localize_" + FormsOf(files, number).First(), "kr"];
        if (files["Item"].Has("Item_" + creature)) FollowRarity(files, creature);
        foreach (var skill in files["Skill"].Keys.Where(key => CreatureRows.Belongs(key, number) && !files["Skill"].IsReserved(key)))
            files["Skill"][skill, "debugName"] = texts["Localize_SkillName_" + skill, "en"];
        // Counts up from 0 and stops at the first missing row, so rows behind a gap aren't
        // reached.
        for (var ascension = 0; files["CreatureStat"].Has($"CreatureStat_{number}_{ascension}"); ascension++) FollowStats(files, number, ascension);
    }

    /// <summary>Each rarity has a group of eggs, unless the creature doesn't hatch.</summary>
    static void FollowRarity(SheetFiles files, string creature)
    {
        var (item, rarity, groups) = ("Item_" + creature, files["Creature"][creature, "rarity"], files["ItemGroup"]);
        files["Item"][item, "rarity"] = rarity;
        // A filled noGacha leaves this empty. No group matches then, and the item is taken out of
        // all of them.
        var egg = files["Creature"][creature, "noGacha"].Length > 0 ? "" : $"ItemGroup_Gacha_{(int)Enum.Parse<Rarity>(rarity) + 1}";
        foreach (var group in groups.Keys.Where(key => key.StartsWith("ItemGroup_Gacha_", StringComparison.Ordinal)))
        {
            var rewards = groups[group, "rewards"].Split(',').ToList();
            // Reads as (group == egg) == Contains: nothing to do if the item is in its own group
            // or absent from another.
            if (group == egg == rewards.Contains(item)) continue;
            if (group == egg) rewards.Add(item);
            else rewards.Remove(item);
            // Splitting an empty cell gives one empty text, which would otherwise leave a comma at
            // the front.
            groups[group, "rewards"] = string.Join(',', rewards.Where(static reward => reward.Length > 0));
        }
    }

    static void FollowStats(SheetFiles files, string number, int ascension)
    {
        var (file, first, row) = (files["CreatureStat"], $"CreatureStat_{number}_0", $"CreatureStat_{number}_{ascension}");
        // The first column, which holds the row's key, is skipped. Columns without a rule are
        // copied from ascension 0, so a value typed into a higher row is overwritten.
        foreach (var column in file.Columns.Skip(1).Select(column => column.Info.Name))
            file[row, column] = column switch
            {
                "index" => $"{number}{ascension}",
                "ascend" => ascension.ToString(),
                "nameKo" => files["Creature"]["Creature_" + number, "nameKo"],
                "healthPoint" => Grown(file[first, column], ascension, "0"),
                "attackDamage" or "defense" => Grown(file[first, column], ascension, "0.#"),
                "Resistance" or "Accuracy" => Text(Number(file[first, column]) + Points * ascension, "0.#"),
                _ => file[first, column],
            };
    }

    static IEnumerable<string> FormsOf(SheetFiles files, string number) => files["CreatureEvo"].Keys.Where(key => CreatureRows.Belongs(key, number));

    /// <summary>
    /// The growth is counted from the first row and doesn't compound: 1000 at ascension 3 becomes
    /// 1000 * 1.18 = 1180.
    /// </summary>
    static string Grown(string cell, int ascension, string format) => Text(Number(cell) * (1 + Growth * ascension), format);

    static decimal Number(string cell) => decimal.Parse(cell, CultureInfo.InvariantCulture);

    /// <summary>
    /// "0" rounds to whole numbers, the longer "0.#" to one decimal. Halves go up, so 25 * 1.06 =
    /// 26.5 becomes 27, where the default rounding would give 26.
    /// </summary>
    static string Text(decimal number, string format) => Math.Round(number, format.Length > 1 ? 1 : 0, MidpointRounding.AwayFromZero).ToString(format, CultureInfo.InvariantCulture);
}
