/*
 * Offers a number of eggs at a price and carries out the purchase. Layout creates the two price
 * displays, so it comes before Initialize, which works out the prices for the row and fills them
 * in. A press checks for room, then pays, and the callback draws the creatures, hands them out and
 * sends StartGacha. The page and the popup listen for that event and show the hatching.
 */
using KOL.Vantor.Table;

/// <summary>Hatches so many eggs of a kind.</summary>
public class UIGachaElement : UKolTableItemElement<TableGachaData>, IWidget
{
    public int gachaCount = 1;
    /// <summary>The eggs, before the gold.</summary>
    public UIPrice uiPriceEgg;
    public UIPrice uiPrice;

    /// <summary>For popups that have to close first.</summary>
    [MayBeMissing] public Action Clicked;

    /// <summary>
    /// Entry 0 is the egg price and entry 1 the other one, so GetPrice has to yield at least two.
    /// </summary>
    Price[] m_GachaPrice;

    public override void Initialize(TableGachaData row)
    {
        base.Initialize(row);
        m_GachaPrice = row.GetPrice(gachaCount);
        OnRefresh();
    }

    public void OnRefresh()
    {
        uiPriceEgg.Refresh(m_GachaPrice[0]);
        uiPrice.Refresh(m_GachaPrice[1]);
        uiPrice.Ask(m_GachaPrice);
    }

    /// <summary>Several at once are offered to those who have them.</summary>
    public void CheckCanPurchase(GachaType gachaType)
    {
        // A single egg is left as it is. A larger number shows only outside the premium page, and
        // only if the egg price can be paid; the second price is not asked about here.
        if (gachaCount > 1) SceneObject.Active = gachaType != GachaType.Premium && PurchaseManager.CanPurchase(m_GachaPrice[0]);
    }

    public void OnPurchaseClick()
    {
        // Checked before paying, so a full storage costs nothing. While the storage can still
        // grow, the popup for that opens; at the last step only a toast is left.
        if (CreatureUtility.HasMaxCreature(gachaCount))
        {
            if (!Table.CreatureSlot.IsMaxStep(User.Creature.slotStep)) UIPopupManager.Instance.OpenPopup<UICreatureStorageExpandPopup>();
            else UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_14));
            return;
        }
        // Nothing is drawn until PurchaseManager calls back. The results are drawn once and then
        // used for the reward, the event and the log, so what hatches on screen is what the player
        // receives.
        PurchaseManager.Buy(m_GachaPrice, RSN.Gacha, Data.Key, () =>
        {
            NotificationBadge.NotifyAll(BadgeType.Gacha);
            var results = Logic.Gacha.Execute(Data.Key, gachaCount);
            RewardManager.Instance.ClearRewards().AddReward(results.ConvertAll(static result => result.RewardData)).Receive(RSN.Gacha, Data.Key);
            // Comes after the rewards are received, so listeners that refresh already count the
            // new creatures.
            EventManager.Send(EventName.Gacha.StartGacha, results);
            EventManager.LogEvent.Send(EventName.LogCheckPoint.Gacha, Data.Key, results);
        });
    }

    public SceneObject Layout()
    {
        // Clicked is read here once, so it has to be set before Layout, as
        // UICreatureInfoMiniGachaPopup does when it creates the element.
        var button = Look.PriceButton(Place.Fill, out uiPrice, Clicked ?? OnPurchaseClick).Named("Hatch" + gachaCount);
        // How many on the left, the price on the right.
        var price = button.Children[0];
        // Leaves the left 40% of the button to the label.
        price.RectTransform.AnchorMin = new Vector2(0.4f, 0);
        price.Add(Egg(uiPriceEgg = new UIPrice()));
        // The egg price was added at the end; this puts it ahead of the gold.
        price.Children[^1].MoveToBack();
        button.Add(Look.Number(Place.Fill.Inset(20, 4, 0, 12) with { AnchorMax = new Vector2(0.5f, 1) }, gachaCount == 1 ? LocalizeKey.Localize_Gacha_1 : LocalizeKey.Localize_Gacha_2, Align.Left));
        return new SceneObject(nameof(UIGachaElement), Place.TopStrip(84)) { this, new LayoutHint { Height = 84 }, button };
    }

    static SceneObject Egg(UIPrice price) => new("Egg", Place.Left(0, 40))
    {
        price,
        new RowLayout { Spacing = 4, Align = Align.Center, Heights = Sizing.Own, Widths = Sizing.Preferred },
        new SceneObject("Icon", Place.Left(38, 38)) { new LayoutHint { Width = 38 }, new Image { KeepsShape = true, TakesPointer = false }.As(out price.imageIcon) },
        Look.Number(Place.Left(0, 40)).As(out price.textAmount),
    };
}
