namespace KOL.Vantor.Table;

public partial class Table
{
    public static TableLocalize Localize { get; } = new();
}

/// <summary>Every text of the game.</summary>
public class TableLocalize
{
    readonly Dictionary<string, TableLocalizeData> rows = new TableLocalizeData[]
    {
        new("Localize_Language_Korean", "한국어", "한국어"),
        new("Localize_Language_English", "English", "English"),
        new("Localize_Time_Day", "Day", "일"),
        new("Localize_Time_Week", "Week", "주"),
        new("Localize_Time_Month", "Month", "개월"),
        new("Localize_DayOfWeek_Sunday", "Sunday", "일요일"),
        new("Localize_DayOfWeek_Monday", "Monday", "월요일"),
        new("Localize_DayOfWeek_Tuesday", "Tuesday", "화요일"),
        new("Localize_DayOfWeek_Wednesday", "Wednesday", "수요일"),
        new("Localize_DayOfWeek_Thursday", "Thursday", "목요일"),
        new("Localize_DayOfWeek_Friday", "Friday", "금요일"),
        new("Localize_DayOfWeek_Saturday", "Saturday", "토요일"),
        new("Localize_DayOfWeek_Everyday", "Every day", "매일"),
        new("Localize_Common_Claim", "Claim", "받기"),
        new("Localize_Common_Cancel", "Cancel", "취소"),
        new("Localize_Common_Confirm", "OK", "확인"),
        new("Localize_Role_1", "Attack", "공격"),
        new("Localize_Role_2", "Defence", "방어"),
        new("Localize_Role_3", "Special", "특수"),
        new("Localize_Role_4", "Support", "지원"),
    }.ToDictionary(row => row.Key);

    public TableLocalizeData Get(string key) => rows.GetValueOrDefault(key);
}

public record TableLocalizeData(string Key, string en, string kr);
