namespace KOL.Base;

/// <summary>Seasons of unequal length: each is a time of play and a time of rest, and the whole list begins anew when it ends.</summary>
public class IrregularPeriodSeasonCalculator
{
    public SeasonSettingInfo Setting { get; }
    public int CycleMinutes { get; }

    int[] Minutes => Setting.IrregularPeriodMinutes;
    int SeasonsInCycle => Minutes.Length / 2;

    public IrregularPeriodSeasonCalculator(SeasonSettingInfo setting)
    {
        if (setting.IrregularPeriodMinutes.Length % 2 != 0) throw new ArgumentException("periodMinutes Length Must be multiple of 2");
        Setting = setting;
        CycleMinutes = Minutes.Sum();
        if (CycleMinutes <= 0) throw new ArgumentException("periodMinutes must add up to more than 0");
    }

    /// <summary>The season of that time, with only the part, play or rest, that the time lies in.</summary>
    public SeasonInfo GetSeasonInfo(DateTime currentTime)
    {
        var minute = checked((int)(currentTime - Setting.StartAt).TotalMinutes);
        if (minute < 0) return null;
        var (cycle, minuteOfCycle) = Math.DivRem(minute, CycleMinutes);
        var (part, before) = (0, 0);
        while (minuteOfCycle >= before + Minutes[part]) before += Minutes[part++];
        return SeasonService.Season(Setting, SeasonsInCycle * cycle + part / 2, Period(part, before + (long)CycleMinutes * cycle));
    }

    /// <summary>The season with both parts.</summary>
    public SeasonInfo GetSeasonInfoById(int seasonId)
    {
        if (seasonId < 0) return null;
        var (cycle, seasonOfCycle) = Math.DivRem(seasonId, SeasonsInCycle);
        var play = 2 * seasonOfCycle;
        var before = (long)CycleMinutes * cycle + Minutes[..play].Sum();
        return SeasonService.Season(Setting, seasonId, Period(play, before), Period(play + 1, before + Minutes[play]));
    }

    SeasonPeriod Period(int part, long startMinute) => new()
    {
        State = part % 2 == 0 ? SeasonState.Active : SeasonState.Rest,
        StartAt = Setting.StartAt.AddMinutes(startMinute),
        EndAt = Setting.StartAt.AddMinutes(startMinute + Minutes[part]),
    };
}
