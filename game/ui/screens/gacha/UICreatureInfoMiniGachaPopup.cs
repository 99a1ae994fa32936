using KOL.Vantor.Table;

public class UICreatureInfoMiniGachaPopupParam(string creatureKey, TableGachaData gachaData, int selectIndex) : UICreatureInfoMiniBasePopupParam(creatureKey)
{
    public TableGachaData TableGachaData = gachaData;
    /// <summary>The page that the hatchery goes back to.</summary>
    public int SelectIndex = selectIndex;
}

/// <summary>Who came out of an egg.</summary>
public class UICreatureInfoMiniGachaPopup : UICreatureInfoMiniBasePopup
{
    public UIGachaElement uiGachaElements;

    public new UICreatureInfoMiniGachaPopupParam Param => base.Param as UICreatureInfoMiniGachaPopupParam;

    public override void Initialize()
    {
        base.Initialize();
        UIPopupManager.Instance.ClosePopup<UIGachaPopup>();
        uiGachaElements.Initialize(Param.TableGachaData);
        // In time for another egg.
        OnPopupClosed += () => UIPopupManager.Instance.OpenPopup<UIGachaPopup>(new UIGachaPopupParam(Param.SelectIndex));
    }

    public void OnClickGacha()
    {
        var again = uiGachaElements;
        OnClosePopup();
        again.OnPurchaseClick();
    }

    protected override string Title => LocalizeKey.Localize_Gacha_6;

    protected override SceneObject Button(Place place)
    {
        uiGachaElements = new UIGachaElement { Clicked = OnClickGacha };
        // The price needs more room than a word.
        return new SceneObject("Again", Place.BottomRight(360, 72).Offset(-52, 34)) { uiGachaElements.Layout() };
    }
}
