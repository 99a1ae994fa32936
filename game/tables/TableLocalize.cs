/*
 * Keeps the game's texts in code, English beside Korean, and finds them by key. Table.Localize
 * holds the one shared instance, whose dictionary is filled when it is created and only read
 * afterwards. Choosing between the two languages is left to the caller, who gets the whole row.
 */
namespace KOL.Vantor.Table;

public partial class Table
{
    public static TableLocalize Localize { get; } = new();
}

/// <summary>Every text of the game.</summary>
public class TableLocalize
{
    /// <summary>
    /// The arguments are key, English, Korean. All three are strings, so the compiler won't notice
    /// if two are swapped. Each key may stand here once: ToDictionary throws on a second one, and
    /// as this runs while Table's static members are set up, the other tables there would become
    /// unreachable too. The two language names read the same in both columns, so each stays in its
    /// own language whichever is chosen.
    /// </summary>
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
        new("Localize_CheckNetworkConnection", "Looking for the network...", "네트워크를 찾는 중..."),
        new("Localize_InitializeExternalManager", "Lighting the lamps...", "등불을 켜는 중..."),
        new("Localize_InitializeInternalManager", "Waking the creatures...", "크리처들을 깨우는 중..."),
        new("Localize_NoNetwork", "There is no network right now. That is fine: your creatures are all here.", "지금은 네트워크에 연결되지 않아요. 괜찮아요, 크리처들은 모두 여기 있어요."),
        new("Localize_Common_Claim", "Claim", "받기"),
        new("Localize_Common_Cancel", "Cancel", "취소"),
        new("Localize_Common_Confirm", "OK", "확인"),
        new("Localize_Common_Continue", "Keep fighting", "계속 싸우기"),
        new("Localize_Common_Giveup", "Give up", "포기하기"),
        new("Localize_Common_Creature", "Creatures", "크리처"),
        new("Localize_Common_Runestone", "Rune stones", "룬 스톤"),
        new("Localize_Common_Skill", "Skills", "스킬"),
        new("Localize_Common_Growth", "Growth", "성장"),
        new("Localize_Common_QuitBattle_Name", "Leave the battle?", "전투를 그만둘까요?"),
        new("Localize_Common_QuitBattle_Desc", "Your creatures are still standing. The energy that this battle took will not come back.", "크리처들이 아직 버티고 있어요. 이번 전투에 쓴 에너지는 돌아오지 않습니다."),
        new("Localize_Common_RewardToMail", "What doesn't fit into your bag waits in the mail.", "가방에 들어가지 않는 보상은 우편함으로 보내 드려요."),
        new("Localize_Stat_Atk", "Attack power", "공격력"),
        new("Localize_Stat_Hp", "Health", "체력"),
        new("Localize_Stat_Def", "Defence", "방어력"),
        new("Localize_Stat_Aspd", "Attack speed", "공격 속도"),
        new("Localize_Setting_1", "Music", "배경 음악"),
        new("Localize_Role_1", "Attack", "공격"),
        new("Localize_Role_2", "Defence", "방어"),
        new("Localize_Role_3", "Special", "특수"),
        new("Localize_Role_4", "Support", "지원"),
    }.ToDictionary(row => row.Key);

    /// <summary>
    /// Null for a key without a row, so callers must be ready for that; a null key throws.
    /// </summary>
    public TableLocalizeData Get(string key) => rows.GetValueOrDefault(key);
}

/// <summary>
/// A record's properties can't be set after creation, so callers can share a row without changing
/// its text for others.
/// </summary>
public record TableLocalizeData(string Key, string en, string kr);
