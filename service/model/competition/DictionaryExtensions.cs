/*
 * Changes the dictionary it is given in four passes, Add, Set, Higher, Lower, so a key in both Add
 * and Set ends with the value from Set.
 */
namespace KOL.Base.Extensions;

public static class DictionaryExtensions
{
    /// <summary>Changes the statistics, or new ones where there are none, and answers them.</summary>
    public static Dictionary<string, long> Apply(this Dictionary<string, long> statTag, BattleStatTag tag)
    {
        statTag ??= [];
        foreach (var (key, value) in tag.Add) statTag[key] = statTag.GetValueOrDefault(key) + value;
        foreach (var (key, value) in tag.Set) statTag[key] = value;
        // A missing key is compared with the new value itself, not with 0: a Lower of 5 on a
        // missing key stores 5, where a default of 0 would store 0.
        foreach (var (key, value) in tag.Higher) statTag[key] = Math.Max(value, statTag.GetValueOrDefault(key, value));
        foreach (var (key, value) in tag.Lower) statTag[key] = Math.Min(value, statTag.GetValueOrDefault(key, value));
        return statTag;
    }
}
