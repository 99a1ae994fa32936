/*
 * Takes a purchase of energy from the offer to the grant. Initialize builds the price and the
 * reward before Refresh shows them, and a click hands the price to PurchaseManager.Buy with
 * OnBought as its callback. OnBought grants the reward, tells whoever asked for the energy, and
 * closes the popup. Callers register through SetPurchaseCallback once the popup is open, and
 * Release forgets them.
 */
using KOL.Vantor.Table;

public class UIEnergyPurchasePopupParam;

/// <summary>Sells one energy drink for gems.</summary>
public partial class UIPurchaseEnergyPopup : BaseUIPopup<UIEnergyPurchasePopupParam>
{
    public delegate void SubstitutePurchaseHandler();

    public SubstitutePurchaseHandler OnSubstitutePurchased;

    public UIItemElement uiElement;
    public UIPrice uiPrice;

    public override CurrencyState[] Currencies => [CurrencyState.On(CurrencyKey.Currency_Energy), CurrencyState.On(CurrencyKey.Currency_Gem)];

    public CurrencyData CurrencyData { get; private set; }
    public RewardData RewardData { get; private set; }
    public Price Price { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        Price = new Price(CurrencyKey.Currency_Gem, Table.Define.CURRENCY_ENERGY_PRICE);
        CurrencyData = User.Currency.Energy;
        RewardData = RewardData.Create(ItemKey.Item_EnergyDrink, 1);
        Refresh();
        EventManager.LogEvent.Send(EventName.LogCheckPoint.TouchEvent, TOUCH_EVENT_TYPE.EnergyPurchase, "");
    }

    public override void Release()
    {
        base.Release();
        OnSubstitutePurchased = null;
    }

    public override void Refresh()
    {
        base.Refresh();
        uiElement.Initialize(RewardData);
        uiPrice.Refresh(Price);
    }

    /// <summary>
    /// Adds to the handlers already there, so one that is given twice is called twice for a
    /// purchase.
    /// </summary>
    public void SetPurchaseCallback(SubstitutePurchaseHandler onPurchased) => OnSubstitutePurchased += onPurchased;

    public void OnPurchaseClick() => PurchaseManager.Buy(Price, RSN.BuyEnergy, CurrencyData.Key, OnBought);

    void OnBought()
    {
        // The grant comes before the callback, so that whoever ran short finds the energy there
        // when they are called.
        Logic.Shop.PurchaseEnergy(RewardData, User.Account.MaxEnergy, showSummary: true);
        OnSubstitutePurchased?.Invoke();
        OnClosePopup();
        LOG.FTUES.Send(LOG.FIRST.BUY_QUICK_ENERGY);
    }
}
