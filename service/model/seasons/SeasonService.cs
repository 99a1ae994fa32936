/*
 * Works out which season a moment falls in and when a numbered season begins and ends.
 * GetCurrentSeasonInfo first gets the number from the time passed, then GetSeasonBySeasonIdx turns
 * it into a period; irregular seasons go to IrregularPeriodSeasonCalculator instead. Season builds
 * the result and its id, whose four parts GetSeasonInfoBySeasonId reads again.
 */
namespace KOL.Base;

/// <summary>Finds seasons as seen from a moment. Device and server must come to the same numbers and ids.</summary>
public class SeasonService(DateTime serverTime)
{
    /// <summary>
    /// Ten digits with leading zeros, 7 as 0000000007, so ids of one setting sort as text in the
    /// order of their numbers.
    /// </summary>
    public const string SEASON_NUMBER_FORMAT = "D10";

    public DateTime ServerTime { get; } = serverTime;

    /// <returns>Null before the first season.</returns>
    public SeasonInfo GetCurrentSeasonInfo(SeasonSettingInfo setting, long? personalAddMin = null)
    {
        if (setting.StartAt > ServerTime && setting.EndAt < ServerTime) return null;
        return setting.PeriodUnit switch
        {
            PeriodUnit.IrregularHours => new IrregularPeriodSeasonCalculator(setting).GetSeasonInfo(ServerTime),
            PeriodUnit.Month => GetSeasonBySeasonIdx(setting, GetMonthSeasonId(ServerTime, setting.StartAt, setting.PeriodValue)),
            _ => GetSeasonBySeasonIdx(setting, GetCurrentSeasonId(setting.StartAt, GetIntervalMin(setting, personalAddMin))),
        };
    }

    public SeasonInfo GetSeasonBySeasonIdx(SeasonSettingInfo setting, int seasonIdx, long? personalAddMin = null)
    {
        if (seasonIdx < 0) return null;
        if (setting.PeriodUnit == PeriodUnit.IrregularHours) return new IrregularPeriodSeasonCalculator(setting).GetSeasonInfoById(seasonIdx);
        // Month seasons begin on the first of the month, whatever the day of StartAt; the others
        // keep its exact time.
        Func<int, DateTime> startOf = setting.PeriodUnit == PeriodUnit.Month
            ? idx => new DateTime(setting.StartAt.Year, setting.StartAt.Month, 1).AddMonths(idx * unchecked((int)setting.PeriodValue))
            : idx => setting.StartAt.AddMinutes(idx * GetIntervalMin(setting, personalAddMin));
        // The end is computed as the next season's start, so seasons follow each other without gap
        // or overlap.
        return Season(setting, seasonIdx, new SeasonPeriod { StartAt = startOf(seasonIdx), EndAt = startOf(seasonIdx + 1) });
    }

    public SeasonInfo GetBeforeSeason(SeasonSettingInfo setting, int curSeasonIdx, long? personalAddMin = null) =>
        curSeasonIdx < 1 ? null : GetSeasonBySeasonIdx(setting, curSeasonIdx - 1, personalAddMin);

    public SeasonInfo GetNextSeason(SeasonSettingInfo setting, int curSeasonIdx, long? personalAddMin = null) =>
        GetSeasonBySeasonIdx(setting, curSeasonIdx + 1, personalAddMin);

    public SeasonInfo GetSeasonInfoBySeasonId(string seasonId, long? personalAddMin = null)
    {
        // The order is unit, value, start and number, as Season writes it.
        var parts = seasonId.Split('-');
        var setting = new SeasonSettingInfo
        {
            PeriodUnit = Enum.Parse<PeriodUnit>(parts[0]),
            PeriodValue = long.Parse(parts[1]),
            StartAt = long.Parse(parts[2]).UnixTimeStampToDateTime(),
        };
        return GetSeasonBySeasonIdx(setting, int.Parse(parts[3]));
    }

    /// <summary>The length of a season, or 0 for units that have none in minutes.</summary>
    public long GetIntervalMin(SeasonSettingInfo setting, long? personalAddMin = null)
    {
        var minutes = setting.PeriodUnit switch
        {
            PeriodUnit.Minute => 1,
            PeriodUnit.Hour => 60,
            PeriodUnit.Day => 1440,
            PeriodUnit.Week => 10080,
            _ => 0,
        };
        // Day with a value of 2 and 30 personal minutes gives 2 * 1440 + 30 = 2910. For units
        // without minutes the personal part is dropped as well.
        return minutes == 0 ? 0 : minutes * setting.PeriodValue + (personalAddMin ?? 0);
    }

    /// <summary>
    /// 150 minutes after the start, at 60 minutes each, gives 2.5 and so number 2, the third
    /// season.
    /// </summary>
    public int GetCurrentSeasonId(DateTime startAt, long intervalMin) => WholeNumber((ServerTime - startAt).TotalMinutes / intervalMin);

    /// <summary>The days don't count, nor which date is the earlier one.</summary>
    public int GetMonthSeasonId(DateTime date1, DateTime date2, long intervalVal) =>
        WholeNumber(Math.Abs((date1.Year - date2.Year) * 12 + date1.Month - date2.Month) / (double)intervalVal);

    internal static SeasonInfo Season(SeasonSettingInfo setting, int seasonIdx, params SeasonPeriod[] periods) => new()
    {
        SeasonIdx = seasonIdx,
        SeasonId = $"{setting.PeriodUnit}-{setting.PeriodValue}-{setting.StartAt.ToUnixTimestamp()}-{seasonIdx.ToString(SEASON_NUMBER_FORMAT)}",
        Periods = periods,
    };

    /// <summary>
    /// Floor takes -0.5 to -1, where a plain cast would give 0, the first season. The checked cast
    /// throws on overflow, and also on the infinity or NaN that an interval of 0 leads to.
    /// </summary>
    static int WholeNumber(double value) => checked((int)Math.Floor(value));
}
