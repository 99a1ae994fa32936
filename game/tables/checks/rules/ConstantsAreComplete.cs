/*
 * Looks up the listed names in the Define tab and complains when a row is absent or reserved, or
 * when the type in its second cell isn't the one that the name is listed under. The values aren't
 * read here. TypeOf turns links into texts before the types are compared, so a constant that names
 * rows of another table can stand under a text type.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>Code reads these constants by name and type. One that is missing would only be noticed in the middle of a game.</summary>
sealed class ConstantsAreComplete : ContentRule
{
    /// <summary>
    /// The types are compared as text with the type cell, so they have to be spelled as in the
    /// sheet, and an int doesn't pass for a float. A name belongs under one type: listed under two,
    /// it would bring a complaint whatever the sheet says.
    /// </summary>
    static readonly Dictionary<string, string[]> constants = new()
    {
        ["float"] =
        [
            "MODE_STAGE_CAMERA_ORTHO",
            "MODE_STAGE_BOSS_CAMERA_ORTHO",
            "CREATURE_MAX_ENERGY",
            "FLOATING_TEXT_QUEUE_TIME_MIN",
            "FLOATING_TEXT_QUEUE_TIME_MAX",
            "DAMAGE_FLOATING_TEXT_RANDOM_RANGE",
            "DEFAULT_SKILLENERGY_PLAYER",
            "SKILLENERGY_COEF",
            "DEFAULT_SKILLENERGY_DUNGEON_BOSS",
            "TAMER_DEFAULT_MOVE_SPEED",
            "CAPTURE_GAUGE_LOW",
            "CAPTURE_GAUGE_MID",
            "CAPTURE_GAUGE_HI",
            "MARKET_PRICE_RULE_BASE_RATIO",
        ],
        ["int"] =
        [
            "STORAGE_LIMIT_COUNT_ARTIFACT",
            "STORAGE_LIMIT_COUNT_MAIL",
            "EXPDRINK_EXP_ON_MATCH",
            "EXPDRINK_EXP_ON_MISSMATCH",
            "EXPDRINK_GOLD_COST",
            "FLOATING_TEXT_QUEUE_MAX_SPEED_COUNT",
            "MODE_STAGE_BOSS_LIMIT_TIME",
            "FIELD_WILD_CREATURE_REFRESH_TIME",
            "FIELD_WILD_CREATURE_RESPAWN_TIME",
            "FIELD_CAPTURE_MYSTERY_DUST_COST",
            "ARTIFACT_RING_LIMIT_RANK_LEVEL",
            "ARTIFACT_AMULET_LIMIT_ASCEND_LEVEL",
            "ARTIFACT_BANNER_LIMIT_ASCEND_LEVEL",
            "CURRENCY_ENERGY_PRICE",
            "MARKET_RARE_TICKET_MONTHLY_LIMIT",
            "MARKET_PRICE_NORMAL_TICKET",
            "MARKET_PRICE_RARE_TICKET",
            "MARKET_REROLL_TIME",
            "MARKET_REROLL_PRICE_GEM",
            "MARKET_MAX_SLOT",
            "MARKET_BASE_OPEN_SLOT",
            "IDLE_REWARD_MAX_TIME",
            "DUNGEON_FORCE_OPEN_COST",
        ],
        ["list_int"] =
        [
            "FIELD_CAPTURE_SWING_COST",
        ],
        ["list_float"] =
        [
            "CAPTURE_PROBS",
        ],
        ["list_string"] =
        [
            "ASCEND_MATERIAL_CURRENCY_KEYS_ATTACK",
            "ASCEND_MATERIAL_CURRENCY_KEYS_DEFENCE",
            "ASCEND_MATERIAL_CURRENCY_KEYS_SPECIAL",
            "ASCEND_MATERIAL_CURRENCY_KEYS_SUPPORT",
            "ASCEND_MATERIAL_CURRENCY_KEYS_COMMON",
        ],
    };

    protected override void Check()
    {
        // A reserved row fails the pattern just as an absent one does, so it is told as missing
        // and its type isn't looked at. For the others TypeOf keeps what stands before "ref_":
        // list_ref_Item becomes list_string, and ref_Item becomes string.
        foreach (var (type, names) in constants)
            foreach (var name in names)
                if (Sheets.Find("Define", name) is not { IsReserved: false } row) Complain("Define", $"{name} is missing");
                else if (TypeOf(row[1]) != type) Complain("Define", $"{name} is a {row[1]} instead of a {type}");
    }

    // A link is a text.
    static string TypeOf(string type) => type.Contains("ref_") ? type[..type.IndexOf("ref_", StringComparison.Ordinal)] + "string" : type;
}
