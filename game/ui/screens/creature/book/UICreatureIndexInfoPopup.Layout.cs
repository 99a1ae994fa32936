public partial class UICreatureIndexInfoPopup
{
    /// <summary>
    /// Creates uiSelector and a state for each tab, so it has to run before Initialize calls
    /// uiSelector.OnInitialize, which hands over this popup.
    /// </summary>
    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Screen(1040, LocalizeKey.Localize_CreatureIndex_Name, OnClosePopup, Look.Tabs(Place.Fill.Inset(22, 86, 22, 22), uiSelector = new(),
            (LocalizeKey.Localize_CreatureIndex_DefaultInfo, new UICreatureIndexInfoPopupBasicState()),
            (LocalizeKey.Localize_CreatureIndex_DetrailInfo, new UICreatureIndexInfoPopupSpecialState()),
            (LocalizeKey.Localize_CreatureIndex_Mission, new UICreatureIndexInfoPopupMissionState()))),
    ];
}
