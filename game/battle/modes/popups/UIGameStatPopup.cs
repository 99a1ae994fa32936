/// <summary>
/// Compares what the creatures of both teams did in the battle. Refresh asks StatsOf for each entry
/// of sides and hands the answer to the element with the same index.
/// </summary>
public class UIGameStatPopupParam;

/// <summary>Who did how much in the battle that has just been fought, side by side.</summary>
public partial class UIGameStatPopup : BaseUIPopup<UIGameStatPopupParam>
{
    static readonly Team[] sides = [Team.Player1, Team.Player2];

    /// <summary>One for each side.</summary>
    public UIGameStatElement[] uiElements;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.BattleStatistic, "");
    }

    public override void Refresh()
    {
        base.Refresh();
        for (var i = 0; i < uiElements.Length; i++) uiElements[i].Initialize(StatsOf(sides[i]));
    }

    /// <summary>
    /// Without a current mode or its stats the result is empty but not null, so the elements can be
    /// initialized all the same.
    /// </summary>
    static GameStatisticsData StatsOf(Team side)
    {
        var stats = new GameStatisticsData(side);
        if (GameMode.Current?.GameStats is not { } battle) return stats;
        // Units nothing was noted for are left out, and TryAdd keeps the first entry if a Guid
        // comes twice.
        foreach (var creature in UnitManager.Instance.FindUnits(side))
            if (battle.GetStatData(creature.Guid) is { } noted) stats.StatDatas.TryAdd(creature.Guid, noted);
        return stats;
    }
}
