using System.Globalization;

/// <summary>Where days, weeks and months begin. A week begins on Monday.</summary>
public static class DateTimeUtility
{
    public static DateTime GetNextMidnight(DateTime dateTime) => dateTime.Date.AddDays(1);

    /// <summary>Always a later day: on a Monday, that of next week.</summary>
    public static DateTime GetNextMonday(DateTime dateTime)
    {
        var days = (8 - (int)dateTime.DayOfWeek) % 7;
        return dateTime.Date.AddDays(days == 0 ? 7 : days);
    }

    public static DateTime GetNextMonthFirst(DateTime dateTime) => GetLastFirstDayInMonth(dateTime).AddMonths(1);

    public static DateTime GetLastMidnight(DateTime dateTime) => dateTime.Date;

    public static DateTime GetLastMonday(DateTime dateTime) => dateTime.Date.AddDays(-(((int)dateTime.DayOfWeek + 6) % 7));

    public static DateTime GetLastFirstDayInMonth(DateTime dateTime) => new(dateTime.Year, dateTime.Month, 1, 0, 0, 0, DateTimeKind.Utc);

    public static DateTime GetNextTime(DateTime dateTime, int timeSec) => dateTime.AddSeconds(timeSec);

    /// <summary>Never below zero.</summary>
    public static TimeSpan GetRemainingTime(DateTime from, DateTime to) => to > from ? to - from : TimeSpan.Zero;

    /// <summary>Reads a date of a table, which a sheet may have wrapped in "#". Without a zone it counts as UTC.</summary>
    public static DateTime ParseToUTC(string dateString)
    {
        var text = dateString.Trim('#');
        var styles = text.EndsWith('Z') ? DateTimeStyles.RoundtripKind : DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        return DateTime.SpecifyKind(DateTime.Parse(text, CultureInfo.CurrentCulture, styles), DateTimeKind.Utc);
    }

    /// <summary>Unix milliseconds as text. A date that isn't marked as UTC counts as the machine's local time.</summary>
    public static string ToTimeStamp(DateTime dateTime) =>
        new DateTimeOffset(dateTime).ToUnixTimeMilliseconds().ToString(CultureInfo.InvariantCulture);
}
