/*
 * Writes a price and keeps the material of its button in step with what the player has. The
 * Refresh overloads go through Ask, which remembers the prices that decide the material, and
 * through Show, which sets icon and text. While enabled, it works the material out again from
 * those prices at every currency change.
 */
using KOL.Vantor.Table;

/// <summary>What something costs. Grey when the player can't pay it.</summary>
public class UIPrice : Component
{
    [MayBeMissing] public SceneObject goAmount;
    [MayBeMissing] public Image imageIcon;
    [MayBeMissing] public Image imageButton;
    [MayBeMissing] public UIText textAmount;

    /// <summary>Shows nothing in place of 0.</summary>
    public bool hideFree;

    Price[] asked = [];

    public void Refresh(TableShopData tableShopData)
    {
        if (tableShopData.IsInAppPurchasesProduct()) Refresh(TableClient.Client(tableShopData).IapPrice);
        else Refresh(tableShopData.Price);
    }

    public void Refresh(Price price)
    {
        Ask(price);
        if (goAmount != null) goAmount.Active = price.price != 0 || !hideFree;
        if (price.IsFree())
        {
            // A free price gets a localized word and no icon, in place of the number 0.
            Show(null, Localize.Get(Price.Free.Data.name));
            return;
        }
        Show(price.Data.GetIcon(), price.price.ToString());
    }

    /// <summary>As a store writes it.</summary>
    public void Refresh(string price)
    {
        // Without prices, or those of an earlier Refresh would go on deciding the material.
        Ask();
        if (goAmount != null) goAmount.Active = true;
        Show(null, price);
    }

    /// <summary>For buttons that take more than the price that is written here.</summary>
    public void Ask(params Price[] prices)
    {
        // Refresh replaces these as well, so call Ask after it, not before.
        asked = prices;
        RefreshButton();
    }

    public void SetTextColor(Color color)
    {
        if (textAmount != null) textAmount.color = color;
    }

    protected override void WhenEnabled()
    {
        GameEvent.OnCurrencyChanged += OnCurrencyChanged;
        // Changes went unheard while this was disabled, so catch up.
        RefreshButton();
    }

    protected override void WhenDisabled() => GameEvent.OnCurrencyChanged -= OnCurrencyChanged;

    void OnCurrencyChanged(string key) => RefreshButton();

    void RefreshButton()
    {
        if (imageButton != null) imageButton.Material = ResourceManager.GetPurchasableMaterial(asked);
    }

    void Show(Sprite icon, string amount)
    {
        if (imageIcon != null)
        {
            imageIcon.SceneObject.Active = icon is not null;
            imageIcon.Sprite = icon;
        }
        if (textAmount != null) textAmount.text = amount;
    }
}
