/*
 * Checks how a point in time is turned into a numbered season with its periods, and how a season
 * is found again by number or id. SeasonService takes the present time in its constructor, so each
 * case sets its own clock. Regular seasons repeat one length; irregular ones run through a list of
 * minutes in which play and rest alternate, and Irregular, Periods and Minute let those cases be
 * written in minutes from the start.
 */
using KOL.Base;

namespace Tests;

public class ServiceSeasonTests
{
    static readonly DateTime End = new(2030, 1, 1);

    /// <summary>
    /// Numbers count from 0 and a time before a daily season gives none. Two weeks are 14 days, so
    /// 20 January, 19 days in, falls in number 1. The hourly case lies beyond End and still counts
    /// on: 5844 days × 4 = 23376. Months begin on the first, even if the start is the 15th.
    /// </summary>
    [Theory]
    [InlineData(PeriodUnit.Day, 1, "2024-01-01", "2024-01-01 12:00", 0, "2024-01-01", "2024-01-02")]
    [InlineData(PeriodUnit.Day, 1, "2024-01-01", "2024-01-03", 2, "2024-01-03", "2024-01-04")]
    [InlineData(PeriodUnit.Day, 1, "2024-01-01", "2023-12-31 23:00", null)]
    [InlineData(PeriodUnit.Week, 2, "2024-01-01", "2024-01-20", 1, "2024-01-15", "2024-01-29")]
    [InlineData(PeriodUnit.Hour, 6, "2024-01-01", "2040-01-01 05:00", 23376, "2040-01-01", "2040-01-01 06:00")]
    [InlineData(PeriodUnit.Month, 2, "2024-01-15", "2024-03-10", 1, "2024-03-01", "2024-05-01")]
    [InlineData(PeriodUnit.Month, 1, "2024-06-01", "2024-03-01", 3, "2024-09-01", "2024-10-01")]
    public void ASeasonHasANumberAndAPeriod(PeriodUnit unit, long length, string start, string now, int? idx, string from = null, string to = null)
    {
        var setting = new SeasonSettingInfo { StartAt = DateTime.Parse(start), EndAt = End, PeriodUnit = unit, PeriodValue = length };
        var season = new SeasonService(DateTime.Parse(now)).GetCurrentSeasonInfo(setting);
        Assert.Equal(idx, season?.SeasonIdx);
        if (season is null) return;
        var period = Assert.Single(season.Periods);
        Assert.Equal((SeasonState.Active, DateTime.Parse(from), DateTime.Parse(to)), (period.State, period.StartAt, period.EndAt));
        // The id alone, without setting or clock, has to be enough to work out the same end.
        Assert.Equal(season.Periods[0].EndAt, new SeasonService(default).GetSeasonInfoBySeasonId(season.SeasonId).Periods[0].EndAt);
    }

    [Fact]
    public void TheIdNamesTheSetting() =>
        Assert.Equal("Day-7-86400-0000000003", new SeasonService(default).GetNextSeason(new SeasonSettingInfo { StartAt = new(1970, 1, 2), PeriodUnit = PeriodUnit.Day, PeriodValue = 7 }, 2).SeasonId);

    [Theory]
    [InlineData(-1, null)]
    [InlineData(0, 0, SeasonState.Active, 0, 60)]
    [InlineData(60, 0, SeasonState.Rest, 60, 90)]
    [InlineData(100, 1, SeasonState.Active, 90, 210)]
    [InlineData(215, 1, SeasonState.Rest, 210, 240)]
    [InlineData(250, 2, SeasonState.Active, 240, 300)]
    public void SeasonsOfUnequalLengthComeInTurns(int minute, int? idx, SeasonState state = default, int from = 0, int to = 0)
    {
        // One round takes 240 minutes and holds two seasons, each with its rest. Minute 100 lies
        // in the second, which plays from 90 to 210; minute 250 is 10 into the next round, so
        // number 2.
        var setting = Irregular(60, 30, 120, 30);
        var season = new SeasonService(setting.StartAt.AddMinutes(minute)).GetCurrentSeasonInfo(setting);
        Assert.Equal(idx, season?.SeasonIdx);
        if (season is not null) Assert.Equal([(state, from, to)], Periods(season));
    }

    [Fact]
    public void ASeasonAskedForByNumberHasItsRestToo()
    {
        // Number 3 is the second of the second round: 240 + 90 = 330. Asked for by number, a
        // season brings both periods, not just the current one.
        var season = new SeasonService(default).GetSeasonBySeasonIdx(Irregular(60, 30, 120, 30), 3);
        Assert.Equal([(SeasonState.Active, 330, 450), (SeasonState.Rest, 450, 480)], Periods(season));
    }

    [Fact]
    public void EachTimeOfPlayNeedsARest() =>
        Assert.Equal("periodMinutes Length Must be multiple of 2", Assert.Throws<ArgumentException>(() => new IrregularPeriodSeasonCalculator(Irregular(1, 2, 3))).Message);

    static SeasonSettingInfo Irregular(params int[] minutes) => new() { StartAt = new(2024, 1, 1), EndAt = End, PeriodUnit = PeriodUnit.IrregularHours, IrregularPeriodMinutes = minutes };

    static (SeasonState, int, int)[] Periods(SeasonInfo season) =>
        Array.ConvertAll(season.Periods, period => (period.State, Minute(period.StartAt), Minute(period.EndAt)));

    /// <summary>
    /// Counts from the same date as the start in Irregular; the two have to change together.
    /// </summary>
    static int Minute(DateTime time) => (int)(time - new DateTime(2024, 1, 1)).TotalMinutes;
}
