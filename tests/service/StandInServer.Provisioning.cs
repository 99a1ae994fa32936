/*
 * Answers the request for the title's data with one channel, one user battle and two schedules,
 * while the other contest lists stay empty. The schedule ids match those that the game rule
 * answers report. FirstDay is the shared beginning for the channel, tokens, mails and seasons.
 */
using KOL.Base;
using KOL.GameProvisioning;

namespace Tests;

public sealed partial class StandInServer
{
    /// <summary>
    /// In UTC, so that it doesn't shift with the time zone of the machine.
    /// </summary>
    public static readonly DateTime FirstDay = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    void AnswerProvisioning() => Answer(qo.ClientServiceDefines.PATHGPALLDATA, _ => new GetAllDataResponse
    {
        GameTitleData = new GameTitleData { Name = "Sample", CreatedAt = FirstDay, Region = ["KR"] },
        GameChannelDatas = [new GameChannelData { ChannelId = "one", Name = "One", OpenAt = FirstDay }],
        GameChannelConfigData = new GameChannelConfigData { DefaultChannelId = "one" },
        GameAccountConfigData = new GameAccountConfigData { AllowedServiceProviders = [ServiceProviderEnum.Guest] },
        TournamentContents = [],
        UserBattleContents = [new UserBattleContent { ContentId = "arena", LeaderBoardType = LeaderBoardType.Swap }],
        LeagueLeaderBoardContents = [],
        SimpleLeaderBoardContents = [],
        SwapLeaderBoardContents = [],
        ScheduleDatas =
        [
            new ScheduleData { ScheduleId = "daily", SeasonSetting = Days(FirstDay) },
            new ScheduleData { ScheduleId = "later", SeasonSetting = Days(DateTime.UtcNow.AddYears(1)) },
        ],
    });

    /// <summary>
    /// Seasons of one day, for a hundred years from the given start. "daily" is under way, while
    /// "later" begins a year from now.
    /// </summary>
    static SeasonSettingInfo Days(DateTime from) => new() { StartAt = from, EndAt = from.AddYears(100), PeriodUnit = PeriodUnit.Day, PeriodValue = 1 };
}
