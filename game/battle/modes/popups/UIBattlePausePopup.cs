/// <summary>
/// Pauses the battle and offers ways out of it; the popup takes no data, so its parameter is empty.
/// Initialize stops the engine's time layer and Release gives it back, so the two must stay paired
/// or the time remains stopped. Refresh chooses the buttons by whether battles repeat.
/// </summary>
public class UIBattlePausePopupParam;

/// <summary>Holds the battle until the player goes on or gives up.</summary>
public partial class UIBattlePausePopup : BaseUIPopup<UIBattlePausePopupParam>
{
    public SceneObject goEndBattle;

    // During repeated battles.
    public SceneObject goEndCurrentBattle;
    public SceneObject goStopMultiBattle;

    public override void Initialize()
    {
        base.Initialize();
        TimeScale.Stop(TimeScaleLayer.Engine);
        Refresh();
    }

    public override void Release()
    {
        base.Release();
        TimeScale.End(TimeScaleLayer.Engine);
    }

    public override void Refresh()
    {
        var repeats = !Logic.MultiBattle.IsMultiBattleStop();
        goEndCurrentBattle.Active = goStopMultiBattle.Active = repeats;
        goEndBattle.Active = !repeats;
    }

    public void OnContinueClick() => OnClosePopup();

    public void OnEndBattleClick() => UICommonPopup.Ask(LocalizeKey.Localize_Common_QuitBattle_Name, LocalizeKey.Localize_Common_QuitBattle_Desc, GiveUp);

    /// <summary>The series ends in any case.</summary>
    public void OnEndCurrentBattleClick()
    {
        Logic.MultiBattle.StopMultiBattle();
        OnEndBattleClick();
    }

    public void OnStopMultiBattleClick()
    {
        // Ends the series only: the current battle goes on once the popup is closed.
        Logic.MultiBattle.StopMultiBattle();
        OnClosePopup();
    }

    void GiveUp()
    {
        OnClosePopup();
        // Nothing is defeated if no mode is running any more.
        GameMode.Current?.Defeat(Team.Player1);
        Logic.MultiBattle.StopMultiBattle();
    }
}
