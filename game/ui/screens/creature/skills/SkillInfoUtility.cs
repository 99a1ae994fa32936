/*
 * Turns a skill's localized description into rich text by putting the row's values in place of its
 * placeholders. GenerateDescription works in two passes over one table of values: first the
 * placeholders with a format, found by the regex, then the plain ones by literal replacement. Both
 * wrap what they insert in the same highlight.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using KOL.Vantor.Table;

/// <summary>Writes the numbers of a skill into its description: "{value1:P}" becomes 25%, "{value1}" stays as the table has it.</summary>
public static partial class SkillInfoUtility
{
    const string Highlight = "<size=120%><color=yellow>{0}</color></size>";

    public static string GenerateDescription(TableSkillInfoData data)
    {
        var values = Values(data);
        // A name that is not in the table keeps its placeholder, braces included, but is
        // highlighted all the same.
        var text = Formatted().Replace(Localize.Get(data.desc), match =>
            Highlighted(values.TryGetValue(match.Groups[1].Value, out var value) ? Format(value, match.Groups[2].Value) : match.Value));
        // The braces belong to the search, so "{value1}" does not touch "{value1Inc}".
        foreach (var (name, value) in values) text = text.Replace($"{{{name}}}", Highlighted(value), StringComparison.Ordinal);
        return text;
    }

    /// <summary>Its name as a link that leads to the buff.</summary>
    public static string MakeBuffText(TableSkillInfoData data) =>
        !string.IsNullOrEmpty(data.buff) && Table.Buff.GetData(data.buff) is { } buff ? $"<u><link=\"{buff.Key}\">{Localize.Get(buff.name)}</link></u>" : "";

    /// <summary>
    /// The keys are the names that a description may use. All come straight from the row but
    /// "buff", which becomes a link.
    /// </summary>
    static OrderedDictionary<string, string> Values(TableSkillInfoData data) => new()
    {
        ["value1"] = data.value1,
        ["value1Inc"] = data.value1Inc,
        ["value2"] = data.value2,
        ["value2Inc"] = data.value2Inc,
        ["value3"] = data.value3,
        ["value3Inc"] = data.value3Inc,
        ["animationActionDuration"] = data.animationActionDuration,
        ["skillObjectInterval"] = data.skillObjectInterval,
        ["skillObjectCount"] = data.skillObjectCount,
        ["effectCycle"] = data.effectCycle,
        ["effectDuration"] = data.effectDuration,
        ["effectCount"] = data.effectCount,
        ["size"] = data.size,
        ["sizeInc"] = data.sizeInc,
        ["lifetime"] = data.lifetime,
        ["lifetimeInc"] = data.lifetimeInc,
        ["executeProb"] = data.executeProb,
        ["buff"] = MakeBuffText(data),
        ["buffDuration"] = data.buffDuration,
        ["buffDurationInc"] = data.buffDurationInc,
        ["valueDivideCooltime"] = data.valueDivideCooltime,
    };

    static string Format(string text, string format)
    {
        // Text that is no number passes unchanged; the invariant culture reads "0.25" alike in
        // every language.
        if (!float.TryParse(text, CultureInfo.InvariantCulture, out var value)) return text;
        // P cuts decimals off and P1 keeps one: 0.125 gives 12% or 12.5%.
        return format switch
        {
            "P" => (int)(value * 100) + "%",
            "P1" => (value * 100).ToString("F1", CultureInfo.InvariantCulture) + "%",
            "F" => MathF.Round(value).ToString(CultureInfo.InvariantCulture),
            _ => text,
        };
    }

    static string Highlighted(string text) => Highlight.Replace("{0}", text, StringComparison.Ordinal);

    /// <summary>
    /// Group 1 is the name, group 2 the format. Without a colon nothing matches, which leaves plain
    /// placeholders to the second pass.
    /// </summary>
    [GeneratedRegex(@"\{(\w+):([PF]\d?)\}")]
    private static partial Regex Formatted();
}
