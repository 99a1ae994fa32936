public partial class UIBattlePausePopup
{
    /// <summary>
    /// The three quiet buttons are kept in fields because Refresh shows either the first alone or
    /// the other two, never all three. Continue and the closing cross do the same, so leaving the
    /// popup resumes the battle.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(460,
        [
            Look.Header(LocalizeKey.Localize_Common_Pause),
            Look.MainButton(Place.TopStrip(76), LocalizeKey.Localize_Common_Continue, OnContinueClick),
            Look.QuietButton(Place.TopStrip(76), LocalizeKey.Localize_Common_EndBattle, OnEndBattleClick).As(out goEndBattle),
            Look.QuietButton(Place.TopStrip(76), LocalizeKey.Localize_Common_EndCurrentBattle, OnEndCurrentBattleClick).As(out goEndCurrentBattle),
            Look.QuietButton(Place.TopStrip(76), LocalizeKey.Localize_Common_StopMultiBattle, OnStopMultiBattleClick).As(out goStopMultiBattle),
            Look.Close(OnContinueClick),
        ], spacing: 18),
    ];
}
