/*
 * Sends what is true of the player to LogEventSystem as named text properties. A method without an
 * underscore reads the present value from User or LogPrefs, turns it into text and hands it to its
 * twin with the underscore, which takes any text and calls Update. Update gets the property's name
 * from the name of the method that calls it, so renaming such a method renames the property.
 * Numbers are padded with zeros by the STRING helpers of LOG.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using static LOG;

/// <summary>What is true of the player at the moment. Each is called like its property; with "_" in front it takes any value.</summary>
public static class USER_PROPERTY
{
    public const int NAME_MAX_LENGTH = 24;
    /// <summary>
    /// In characters. _SET_UID cuts its value to this length; Update passes its values on as they
    /// are.
    /// </summary>
    public const int VALUE_MAX_LENGTH = 36;

    public static void _START_VERSION(string value) => Update(value);
    public static void START_VERSION() => _START_VERSION(User.Account.initialVersion);

    public static void _STARTING_CREATURE(string value) => Update(value);
    /// <summary>
    /// Without data for a starting creature the value is null, and null goes on to Update.
    /// </summary>
    public static void STARTING_CREATURE() => _STARTING_CREATURE(User.Creature.TableStartingCreatureData?.player);

    public static void _LAST_ACTIVATE_DATETIME(string value) => Update(value);
    /// <summary>
    /// Written as milliseconds since 1970 in UTC. DateTimeOffset takes a DateTime of unspecified
    /// kind for local time, so the kind of lastPlayedAt decides the result.
    /// </summary>
    public static void LAST_ACTIVATE_DATETIME() =>
        _LAST_ACTIVATE_DATETIME(new DateTimeOffset(User.Account.lastPlayedAt).ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture));

    public static void _PLAY_DAY(string value) => Update(value);
    public static void PLAY_DAY() => _PLAY_DAY(STRING_0000(User.Account.playdays));

    public static void _TOTAL_PLAY_TIME(string value) => Update(value);
    /// <summary>
    /// Divides by 60 and drops the rest before padding: 3599 becomes 59 and is sent as "0059". Four
    /// digits are only the least, so 12345 stays "12345".
    /// </summary>
    public static void TOTAL_PLAY_TIME() => _TOTAL_PLAY_TIME(STRING_0000((int)(User.Account.accumTimeSinceAppInstalled / 60)));

    public static void _TOTAL_SESSION_COUNT(string value) => Update(value);
    public static void TOTAL_SESSION_COUNT() => _TOTAL_SESSION_COUNT(STRING_00(LogPrefs.SESSION_COUNT));

    public static void _SPENDING_TIER(string value) => Update(value);
    public static void SPENDING_TIER() => _SPENDING_TIER(STRING_00(User.Shop.PST.Tier));

    public static void _TAMER_LEVEL(string value) => Update(value);
    public static void TAMER_LEVEL() => _TAMER_LEVEL(STRING_0000(User.Account.Level));

    public static void _CREATURE_COUNT(string value) => Update(value);
    public static void CREATURE_COUNT() => _CREATURE_COUNT(STRING_0000(User.Creature.GetOwnCreatureCount()));

    public static void _FIELD_CLEAR_MAX_LEVEL(string value) => Update(value);
    public static void FIELD_CLEAR_MAX_LEVEL() => _FIELD_CLEAR_MAX_LEVEL(STRING_0000(User.Stage.StageLevelHighest));

    public static void _MISSION_CLEAR_STEP(string value) => Update(value);
    public static void MISSION_CLEAR_STEP() => _MISSION_CLEAR_STEP(STRING_0000(User.Account.Statistics.missionClaimCount));

    public static void _CRY_DUN_MAX_LV(string value) => Update(value);
    public static void CRY_DUN_MAX_LV() => _CRY_DUN_MAX_LV(STRING_0000(User.Dungeon.GetCrystalDungeonMaxLevel()));

    public static void _RUNE_DUN_MAX_LV(string value) => Update(value);
    public static void RUNE_DUN_MAX_LV() => _RUNE_DUN_MAX_LV(STRING_0000(User.Dungeon.GetRuneDungeonMaxLevel()));

    /// <summary>
    /// Only sends. The form without the underscore raises the saved statistic first, so each call
    /// of it changes the player's data: from 4 it saves 5 and sends "0005".
    /// </summary>
    public static void _IMPRESSION_COUNT(string value) => Update(value);
    /// <summary>Counts one more offer that the player has seen.</summary>
    public static void IMPRESSION_COUNT() => _IMPRESSION_COUNT(STRING_0000(++User.Account.Statistics.pacakgeImpressions));

    /// <summary>
    /// Sends a given text without counting, whereas PAYMENT_COUNT adds one to the saved payments
    /// before it sends them, so it must be called once for a payment.
    /// </summary>
    public static void _PAYMENT_COUNT(string value) => Update(value);
    /// <summary>Counts one more payment.</summary>
    public static void PAYMENT_COUNT() => _PAYMENT_COUNT(STRING_0000(++User.Account.Statistics.payments));

    /// <summary>"N/A", "YES" or "NO".</summary>
    public static void IS_POSSIBLE_BOT(string value) => Update(value);

    /// <summary>
    /// Names the property itself, since the method's name would give "SET_UID". An id of 40
    /// characters is sent as its first 36, and null as an empty text.
    /// </summary>
    public static void _SET_UID(string value) => LogEventSystem.UpdateUserProperty("UID", value is { Length: > VALUE_MAX_LENGTH } ? value[..VALUE_MAX_LENGTH] : value ?? "");
    public static void SET_UID() => _SET_UID(User.Account.UserId);

    /// <summary>
    /// The compiler fills in the name of the calling method, and TrimStart takes off its
    /// underscore: _PLAY_DAY updates "PLAY_DAY". A helper put between the two would send its own
    /// name instead.
    /// </summary>
    static void Update(string value, [CallerMemberName] string name = "") => LogEventSystem.UpdateUserProperty(name.TrimStart('_'), value);
}
