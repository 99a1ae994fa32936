/// <summary>A net that can be chosen, with how much the player has of what a throw costs.</summary>
public class UISlotCaptureNet : Component
{
    public Toggler toggleSelected;
    public UIText txtCount;
    public Image image;

    int _index;
    string _currencyKey;
    Action<int> _onClick;

    public Price capturePrice => new(_currencyKey, 1);

    public void Initialize(int index, string currencyKey, Action<int> onClick)
    {
        (_index, _currencyKey, _onClick) = (index, currencyKey, onClick);
        Refresh();
    }

    public void Refresh()
    {
        var currency = User.Currency.GetCurrencyData(_currencyKey);
        image.Sprite = ResourceManager.GetSprite(currency.Data.icon);
        txtCount.text = currency.Balance.ToString();
    }

    public void Toggle(bool isOn) => toggleSelected.SetToggle(isOn);

    /// <summary>Only a net that can be paid is chosen. Nothing is spent yet.</summary>
    public void OnClickNet()
    {
        if (PurchaseManager.CanPurchase(capturePrice)) _onClick?.Invoke(_index);
    }

    public void Release() => _onClick = null;
}
