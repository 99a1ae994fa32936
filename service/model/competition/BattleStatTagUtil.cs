/*
 * Turns battle results into changes of counters, and stored counters back into figures. Keys look
 * like "D#tag_suffix": the Make methods write the suffixes and GetStatistics reads them, so both
 * sides have to agree on each suffix.
 */
namespace KOL.Base;

/// <summary>Counts battles by the tags of the opponents, and reads the counts.</summary>
public static class BattleStatTagUtil
{
    /// <summary>
    /// GetStatistics knows battle counters by this prefix, so counters stored under another one
    /// would land among the game's own.
    /// </summary>
    public const string BATTLE_STAT_TAG_PREFIX = "D#";

    /// <summary>
    /// A win against "A" adds 1 to D#A_W and D#A_SW. A loss adds 1 to D#A_L and sets D#A_SW to 0,
    /// which ends the row of wins. A tag that is listed twice counts once, because the entry is
    /// overwritten.
    /// </summary>
    public static BattleStatTag MakeTagWithResultType(string[] opponentTags, UserBattleResultType result)
    {
        var tag = new BattleStatTag();
        foreach (var key in opponentTags.Select(KeyOf))
        {
            var counted = result switch { UserBattleResultType.Win => "_W", UserBattleResultType.Lose => "_L", UserBattleResultType.Draw => "_D", _ => null };
            if (counted is null) continue;
            tag.Add[key + counted] = 1;
            if (result == UserBattleResultType.Win) tag.Add[key + "_SW"] = 1;
            else tag.Set[key + "_SW"] = 0;
        }
        return tag;
    }

    public static BattleStatTag MakeTagForSwapLeaderboard(string[] opponentTags, UserBattleResultType result, long rank)
    {
        var tag = MakeTagWithResultType(opponentTags, result);
        // The rank is noted for any result, even one that isn't counted above.
        foreach (var key in opponentTags.Select(KeyOf)) tag.Lower[key + "_R"] = rank;
        return tag;
    }

    /// <summary>
    /// A small rank and a large score are the good ones, so rank goes to Lower and score to Higher.
    /// A rank of 7 doesn't replace a known 4.
    /// </summary>
    public static BattleStatTag MakeTagWithRank(string[] opponentTags, long score, long rank)
    {
        var tag = new BattleStatTag();
        foreach (var key in opponentTags.Select(KeyOf)) (tag.Lower[key + "_R"], tag.Higher[key + "_SC"]) = (rank, score);
        return tag;
    }

    /// <summary>Keys that begin otherwise are counts of the game's own.</summary>
    public static ContentUsageStat GetStatistics(Dictionary<string, long> statTag)
    {
        Dictionary<string, BattleStatItem> battles = [];
        Dictionary<string, long> others = [];
        foreach (var (key, value) in statTag)
        {
            if (!key.StartsWith(BATTLE_STAT_TAG_PREFIX, StringComparison.Ordinal))
            {
                others[key] = value;
                continue;
            }
            var rest = key[BATTLE_STAT_TAG_PREFIX.Length..];
            // Tags may contain underscores, so the last one counts: "TOP_10_W" is the tag "TOP_10"
            // with the suffix "W".
            var cut = rest.LastIndexOf('_');
            // A key with the prefix but no suffix is dropped.
            if (cut < 0) continue;
            if (!battles.TryGetValue(rest[..cut], out var item)) battles[rest[..cut]] = item = new BattleStatItem();
            switch (rest[(cut + 1)..])
            {
                case "W": item.Wins = value; break;
                case "L": item.Losses = value; break;
                case "D": item.Draws = value; break;
                case "SW": item.WinsStreight = value; break;
                case "SC": item.BestScore = value; break;
                case "R": item.BestRank = value; break;
            }
        }
        return new ContentUsageStat(battles, others);
    }

    static string KeyOf(string opponentTag) => BATTLE_STAT_TAG_PREFIX + opponentTag;
}
