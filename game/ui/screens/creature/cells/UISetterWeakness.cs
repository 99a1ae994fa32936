/*
 * Shows the creatures that somebody is weak against: Set converts the table rows to short data for
 * the cells, Toggle switches weakToggler, and Release passes the release on to the cells.
 */
using KOL.Vantor.Table;

namespace UI;

/// <summary>The creatures that somebody is weak against.</summary>
public class UISetterWeakness : UISetter
{
    public Image imgWeakElemental;
    public ActiveToggler weakToggler;
    public UICreatureBaseElement[] uiElements;

    public void Set(IReadOnlyList<TableCreatureData> tableCreatureDatas) =>
        UIUtility.ActivateElements(uiElements, tableCreatureDatas, static (_, element, row) => element.Initialize(CreatureShortData.Convert(row)));

    public void Release()
    {
        foreach (var element in uiElements) element.Release();
    }

    public void Toggle(bool isOn) => weakToggler.SetToggle(isOn);
}
