/// <summary>One of the tabs.</summary>
public class UIShopProgressTabElement : Component, IWidget
{
    public Image imageBanner;
    public Image imageSelect;
    public UIText txtPackName;
    public ActiveToggler toggleNoti;

    public ShopData Data { get; private set; }
    /// <summary>
    /// The place given by the caller, sent back on a press to tell which tab was meant.
    /// </summary>
    public int Index { get; private set; }

    public void Initialize(ShopData t, int index)
    {
        (Data, Index) = (t, index);
        Refresh();
    }

    /// <summary>
    /// Needs Data, so Initialize has to come first. Calling it again brings the badge up to date
    /// after a claim, as that depends on the player's pack and not only on the table.
    /// </summary>
    public void Refresh()
    {
        var offer = Data.TableShopOfferData;
        txtPackName.text = Localize.Get(offer.nameKey);
        imageBanner.Sprite = ResourceManager.GetSprite(offer.tabImage);
        toggleNoti.SetToggle(User.Shop.ProgressPack.HasReceivableReward(Data.TableShopData.progressPackGroupKey));
    }

    /// <summary>
    /// 0 hides the mark of the chosen tab and 1 shows it in full. Layout starts it at 0.
    /// </summary>
    public void OnUpdateState(float alpha) => imageSelect.Tint = Color.White.WithAlpha(alpha);

    /// <summary>
    /// Doesn't mark the tab itself; that is left to whoever calls OnUpdateState.
    /// </summary>
    public void OnClick() => EventManager.UI.Send(EventName.Shop.OnSelectProgressTab, Index);

    /// <summary>
    /// The images don't take the pointer, so they don't keep a press from the button.
    /// </summary>
    public SceneObject Layout() => new(nameof(UIShopProgressTabElement), Place.Left(230, 84) with { Pivot = new Vector2(0.5f, 0.5f) })
    {
        this,
        Look.Cell(),
        new ButtonEx { Clicked = OnClick },
        new SceneObject("Chosen", Place.Fill) { new Image { Sprite = Look.Art("CellChosen"), Tint = Color.White.WithAlpha(0), TakesPointer = false }.As(out imageSelect) },
        new SceneObject("Banner", Place.Fill.Inset(9)) { new Image { KeepsShape = true, TakesPointer = false }.As(out imageBanner) },
        Look.Outlined(Place.BottomStrip(30).Inset(6, 0).Offset(0, 4), size: 20).As(out txtPackName),
        Look.Badge().ShownBy(out toggleNoti),
    };
}
