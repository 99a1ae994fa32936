/// <summary>
/// Stands between two battles of a series and starts the next one when its countdown runs out.
/// Initialize shows how far the series has come and starts the CountDown routine, which ends by
/// closing this popup and the battle result and sending the Retry event. The player can leave
/// through OnTurnOffClick instead, which ends the series and opens its summary. Release stops the
/// routine.
/// </summary>
public class UIBattleMultiBattleProgressPopupParam;

/// <summary>Counts down to the next battle of a series.</summary>
public class UIBattleMultiBattleProgressPopup : BaseUIPopup<UIBattleMultiBattleProgressPopupParam>
{
    const int Seconds = 5;

    public UIText textCountdown;
    public UIText textCompletions;

    /// <summary>Without its countdown the series would hang.</summary>
    public UIBattleMultiBattleProgressPopup() => SupportsBackKey = false;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        StartRoutine(CountDown());
    }

    public override void Release()
    {
        base.Release();
        // Keeps a countdown from running on after the popup is released.
        StopRoutines();
    }

    public override void Refresh()
    {
        base.Refresh();
        if (Logic.MultiBattle.GetMultiBattle() is { } series) textCompletions.text = Localize.Format(LocalizeKey.Localize_MultiBattle_BattleComplete, series.CurrentAttempt, series.TargetCount);
    }

    public void OnTurnOffClick()
    {
        // Opened before the series is ended, because the summary fetches the series from
        // Logic.MultiBattle in its own Initialize and keeps it from then on.
        UIPopupManager.Instance.OpenPopup<UIBattleMultiBattleCompletePopup>();
        Logic.MultiBattle.StopMultiBattle();
        Logic.MultiBattle.EndMultiBattle();
        OnClosePopup();
    }

    IEnumerator<Wait> CountDown()
    {
        // Puts the full number on the screen before the waiting below, during which the countdown
        // stands still.
        Show(Seconds);
        // The frame in between lets a level-up popup appear before the first check; while one is
        // open the count doesn't begin.
        yield return Wait.Frame;
        while (UIPopupManager.Instance.IsOpen<UITamerLevelupPopup>()) yield return Wait.Frame;
        // Runs from 5 down to 0 and shows each number for a second, the 0 too, so it takes six
        // seconds in all.
        for (var left = Seconds; left >= 0; left--)
        {
            Show(left);
            yield return Wait.Seconds(1);
        }
        // Turned off in the last moment, it can still be seen.
        if (WasClosed) yield break;
        // Both popups are closed before Retry is sent, so that neither is left lying over the next
        // battle.
        OnClosePopup();
        UIPopupManager.Instance.ClosePopup<UIBattleResultPopup>();
        EventManager.Send(EventName.Dungeon.Retry);
    }

    void Show(int seconds) => textCountdown.text = Localize.Format(LocalizeKey.Localize_MultiBattle_NextBattleStart, seconds);

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(520,
        [
            Look.Header(LocalizeKey.Localize_MultiBattle_Setting),
            Look.Title(Place.TopStrip(0)).As(out textCountdown),
            Look.Body(Place.TopStrip(0)).As(out textCompletions),
            Look.Buttons(Look.QuietButton(Place.Left(300, 72), LocalizeKey.Localize_MultiBattle_TurnOff, OnTurnOffClick).Named("TurnOff")),
        ]),
    ];
}
