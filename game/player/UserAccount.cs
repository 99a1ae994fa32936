/// <summary>Who the player is, and when the player was here.</summary>
public class UserAccount
{
    public string UserId = Device.Id;
    public int Level = 1;
    public int playdays;
    public DateTime activeTimestamp = FixedDateTime.UtcNow;
    public DateTime lastPlayedAt = FixedDateTime.UtcNow;
    public DateTime lastWeeklyResetAt = FixedDateTime.UtcNow;
    public DateTime lastMonthlyResetAt = FixedDateTime.UtcNow;

    /// <summary>The keys of the costumes that the tamer wears.</summary>
    public List<string> UsingSkins { get; } = [];

    public int MaxEnergy => Table.TamerLevel.GetData(Level).energyMax;

    public void AddSkin(string costumeKey, bool forceUse) => UsingSkins.Add(costumeKey);

    /// <summary>Days on the calendar since the first start.</summary>
    public int GetPlaydays() => (FixedDateTime.UtcNow.Date - activeTimestamp.Date).Days;

    public void StartDay() => playdays = GetPlaydays();

    public bool ShouldResetWeekly() => WeekOf(FixedDateTime.UtcNow) > WeekOf(lastWeeklyResetAt);
    public bool ShouldResetMonthly() => MonthOf(FixedDateTime.UtcNow) > MonthOf(lastMonthlyResetAt);

    public void UpdateWeeklyResetTime() => lastWeeklyResetAt = FixedDateTime.UtcNow;
    public void UpdateMonthlyResetTime() => lastMonthlyResetAt = FixedDateTime.UtcNow;
    public void UpdateOfflineTime() => lastPlayedAt = FixedDateTime.UtcNow;

    /// <summary>Weeks begin on Monday.</summary>
    static DateTime WeekOf(DateTime time) => time.Date.AddDays(-(((int)time.DayOfWeek + 6) % 7));

    static DateTime MonthOf(DateTime time) => new(time.Year, time.Month, 1);
}
