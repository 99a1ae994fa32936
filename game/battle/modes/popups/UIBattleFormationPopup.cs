/*
 * Shows a start button that closes the popup first and then applies the formation through its
 * parameter.
 */
using KOL.Vantor.Table;

public partial class UIBattleFormationPopup : BaseUIPopup<UIBattleFormationPopupParam>
{
    public void OnStartClick()
    {
        OnClosePopup();
        Param.ApplyFormation();
    }

    protected override SceneObject[] Layout() => [Look.Shade(), Look.MainButton(Place.Bottom(240, 72), LocalizeKey.Localize_Common_Start, OnStartClick)];
}
