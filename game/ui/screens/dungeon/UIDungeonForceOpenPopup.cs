/*
 * Offers to open a closed dungeon for gems. Initialize shows the dungeon's name, boss and price,
 * and holds the button back for a moment. A press hands the purchase to PurchaseManager, and the
 * opening, the refresh of the dungeon list and the closing all happen in the callback given to it.
 */
using KOL.Vantor.Table;

public class UIDungeonForceOpenPopupParam(TableDungeonData tableDungeonData)
{
    public TableDungeonData TableDungeonData = tableDungeonData;
}

/// <summary>Opens a dungeon for a day, for gems.</summary>
public class UIDungeonForceOpenPopup : BaseUIPopup<UIDungeonForceOpenPopupParam>
{
    /// <summary>A press too many on the last question falls on the next door: it must not pay for that one, too.</summary>
    const float SecondsToRead = 0.6f;

    public Button buttonOpen;
    public UIText textOpenDesc;
    public Image imageIcon;
    public UIPrice uiPrice;

    public TableDungeonData Data => Param.TableDungeonData;
    /// <summary>
    /// Built anew on each read, so the shown price and the paid one both come from the same table
    /// value.
    /// </summary>
    public Price Price => new(CurrencyKey.Currency_Gem, Table.Define.DUNGEON_FORCE_OPEN_COST);

    public override void Initialize()
    {
        base.Initialize();
        Refresh();
        StartRoutine(LetRead());
    }

    public override void Refresh()
    {
        base.Refresh();
        textOpenDesc.text = Localize.Format(LocalizeKey.Localize_Dungeon_ForceOpenDesc, Localize.Get(Data.name));
        imageIcon.Sprite = ResourceManager.GetSprite(Data.bossIcon);
        uiPrice.Refresh(Price);
    }

    /// <summary>
    /// The dungeon is opened only from within the callback, not by the press itself.
    /// </summary>
    public void OnOpenClick() => PurchaseManager.Buy(Price, RSN.DungeonForceOpen, Data.Key, () =>
    {
        Logic.Dungeon.ForceOpen(Data);
        // The list need not be open; if it is, its doors are filled again so that this one shows
        // as open.
        if (UIPopupManager.Instance.GetPopup<UIDungeonPopup>() is { } list) list.Refresh();
        OnClosePopup();
    });

    IEnumerator<Wait> LetRead()
    {
        buttonOpen.Interactable = false;
        // Unscaled, so that the button also comes back while game time stands still.
        yield return Wait.UnscaledSeconds(SecondsToRead);
        buttonOpen.Interactable = true;
    }

    protected override SceneObject[] Layout() =>
    [
        Look.Shade(),
        Look.Dialog(560,
        [
            Look.Header(LocalizeKey.Localize_Dungeon_ForceOpen_Name),
            new SceneObject("Boss", Place.TopStrip(130)) { new LayoutHint { Height = 130 }, Look.Icon(Place.Center(130, 130)).As(out imageIcon) },
            Look.Body(Place.TopStrip(0)).As(out textOpenDesc),
            Look.Buttons(Look.PriceButton(Place.Left(240, 72), out uiPrice, OnOpenClick).Named("Open").As(out buttonOpen)),
            Look.Close(OnClosePopup),
        ]),
    ];
}
