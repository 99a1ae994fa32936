using Vantor;

/// <summary>Notices when a new day, week or month begins on the game clock, and resets what belongs to it.</summary>
/// <remarks>After a long time away one reset covers all that was missed.</remarks>
public class TimeManager : MonoSingletonDontDestory<TimeManager>
{
    public delegate void DayChangeHandler();
    public delegate void WeekChangeHandler();
    public delegate void MonthChangeHandler();

    /// <summary>How many frames lie between two looks at the clock.</summary>
    const float dateUpdateFrame = 10;

    public static event DayChangeHandler OnDayChanged;
    public static event WeekChangeHandler OnWeekChanged;
    public static event MonthChangeHandler OnMonthChanged;

    /// <summary>Looks at the clock at once.</summary>
    public void Initialize() => UpdateInternal();

    public void UpdateInternal()
    {
        UpdateDay();
        UpdateWeek();
        UpdateMonth();
    }

    public void UpdateDay()
    {
        if (User.Account.playdays < User.Account.GetPlaydays()) ProcessDailyReset();
    }

    public void UpdateWeek()
    {
        if (User.Account.ShouldResetWeekly()) ProcessWeeklyReset();
    }

    public void UpdateMonth()
    {
        if (User.Account.ShouldResetMonthly()) ProcessMonthlyReset();
    }

    public void ProcessDailyReset()
    {
        DataManager.UserData.StartDay();
        User.Save();
        OnDayChanged?.Invoke();
        EventManager.Send(EventName.Time.StartDay);
        TaskManager.Instance.ReportOnDailyStart(FixedDateTime.UtcNow);
    }

    public void ProcessWeeklyReset()
    {
        DataManager.UserData.StartWeek();
        User.Account.UpdateWeeklyResetTime();
        User.Save();
        OnWeekChanged?.Invoke();
        EventManager.Send(EventName.Time.StartWeek);
        TaskManager.Instance.ReportOnWeeklyStart(FixedDateTime.UtcNow);
    }

    public void ProcessMonthlyReset()
    {
        DataManager.UserData.StartMonth();
        User.Account.UpdateMonthlyResetTime();
        User.Save();
        OnMonthChanged?.Invoke();
        EventManager.Send(EventName.Time.StartMonth);
        TaskManager.Instance.ReportOnMonthlyStart(FixedDateTime.UtcNow);
    }

    protected override void EachFrame()
    {
        if (DataManager.UserData is not null && Time.Frame % dateUpdateFrame == 0) UpdateInternal();
    }
}
