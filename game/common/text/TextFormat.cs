/// <summary>How screens write levels, experience and amounts.</summary>
public static class TextFormat
{
    public const string LEVEL_FORMAT = "Lv.";
    public const string XP_FORMAT = "/";
    public const string REWARD_AMOUNT_FORMAT = "x";

    public static readonly string MAX_LEVEL = "Max Lv";

    public static string Level(int level) => LEVEL_FORMAT + level;

    public static string Xp(int start, int end) => start + XP_FORMAT + end;

    /// <param name="useAbbv">Large amounts with their unit.</param>
    public static string Amount(int amount, bool useAbbv) => REWARD_AMOUNT_FORMAT + (useAbbv ? UtilNumber.ToString(amount, 2) : amount);
}
