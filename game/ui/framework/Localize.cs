/// <summary>Texts by key in the language of the player.</summary>
public static class Localize
{
    /// <summary>
    /// Both languages stand side by side, so a new text needs both. Keys are matched exactly,
    /// including case. With this form of initializer a key entered twice doesn't throw: the later
    /// text silently wins.
    /// </summary>
    static readonly Dictionary<string, (string En, string Kr)> rows = new()
    {
        ["Localize_Time_Day"] = ("Day", "일"),
        ["Localize_Time_Week"] = ("Week", "주"),
        ["Localize_Time_Month"] = ("Month", "개월"),
        ["Localize_DayOfWeek_Sunday"] = ("Sunday", "일요일"),
        ["Localize_DayOfWeek_Monday"] = ("Monday", "월요일"),
        ["Localize_DayOfWeek_Tuesday"] = ("Tuesday", "화요일"),
        ["Localize_DayOfWeek_Wednesday"] = ("Wednesday", "수요일"),
        ["Localize_DayOfWeek_Thursday"] = ("Thursday", "목요일"),
        ["Localize_DayOfWeek_Friday"] = ("Friday", "금요일"),
        ["Localize_DayOfWeek_Saturday"] = ("Saturday", "토요일"),
        ["Localize_DayOfWeek_Everyday"] = ("Every day", "매일"),
        ["Localize_Role_1"] = ("Attack", "공격"),
        ["Localize_Role_2"] = ("Defence", "방어"),
        ["Localize_Role_3"] = ("Special", "특수"),
        ["Localize_Role_4"] = ("Support", "지원"),
    };

    /// <summary>
    /// Read anew by each Get, so a change reaches only texts fetched afterwards; strings already
    /// handed out stay as they are. Every language but Korean gets the English text.
    /// </summary>
    public static SystemLanguage Language { get; set; } = SystemLanguage.English;

    /// <summary>A key without a text is answered as it is.</summary>
    public static string Get(string key) =>
        !rows.TryGetValue(key, out var row) ? key : Language == SystemLanguage.Korean ? row.Kr : row.En;
}
