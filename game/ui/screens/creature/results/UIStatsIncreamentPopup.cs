/*
 * Shows pairs of values before and after a growth, one element for each entry of prevs. Layout
 * builds the elements, and Refresh fills them from Param once the popup is initialized.
 */
using BigNum = Vantor.BigNum;

public class UIStatsIncreamentPopupParam
{
    /// <summary>As many before as after.</summary>
    public List<BigNum> prevs = [];
    /// <summary>
    /// Read by the index of prevs, so a shorter list would throw in Refresh.
    /// </summary>
    public List<BigNum> nexts = [];
}

/// <summary>Any values that have grown.</summary>
public class UIStatsIncreamentPopup : BaseUIPopup<UIStatsIncreamentPopupParam>
{
    const int MostValues = 8;

    public UIStatsIncreamentElement[] uiElements;

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        // The empty first argument leaves the element without a name.
        UIUtility.ActivateElements(uiElements, Param.prevs, (i, element, before) => element.Initialize("", (float)before, (float)Param.nexts[i]));
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Growth_14),
            .. Look.Elements(MostValues, out uiElements),
            Look.Buttons(Look.MainButton(Place.Left(230, 72), LocalizeKey.Localize_Common_Confirm, OnClosePopup)),
        ], spacing: 12),
    ];
}
