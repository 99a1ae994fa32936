/*
 * Shows a crystal with a number and reports a touch on it. OnRefresh has to come first, because
 * ItemData and OnClick read the data that it stores. Icon and name come from the item that belongs
 * to the currency key.
 */
using KOL.Vantor.Table;

/// <summary>A crystal of the mixer and how many there are.</summary>
public partial class UIPotionItemElement : Component
{
    public Image imageIcon;
    public UIText textAmount;
    [MayBeMissing] public UIText textName;

    /// <summary>This is what is mixed.</summary>
    public ActiveToggler toggleSelect;

    TableCurrencyData m_CurrencyData;

    public TableItemData ItemData => Table.Item.GetConvertData(m_CurrencyData.Key);

    public void OnRefresh(TableCurrencyData data, int count)
    {
        m_CurrencyData = data;
        imageIcon.Sprite = ResourceManager.GetSprite(ItemData.FindIcon());
        textAmount.text = count.ToString();
        if (textName != null) textName.text = ItemData.FindName();
    }

    /// <summary>
    /// Sends the currency key and not that of the item, as the mixer looks it up in recipe.
    /// </summary>
    public void OnClick() => EventManager.Send(EventName.UICrystalMixerPopup.OnClickElement, m_CurrencyData.Key);
}
