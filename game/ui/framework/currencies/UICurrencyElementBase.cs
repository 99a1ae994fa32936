/*
 * Ties a widget to one currency of the player. Initialize looks the currency up by its key and
 * then shows its icon and balance, while Release lets go of it. Subclasses change how an amount is
 * written through TextOf, which UpdateAmount calls for both forms of the text.
 */
using KOL.Vantor.Table;

/// <summary>How much the player has of a currency.</summary>
public partial class UICurrencyElementBase : UIEntity
{
    public Image imageIcon;
    public UIText textAmount;

    public CurrencyData CurrencyData { get; private set; }

    public TableCurrencyData TableCurrencyData => CurrencyData?.Data;

    public bool IsEnergy => CurrencyData?.Key == CurrencyKey.Currency_Energy;

    public virtual void Initialize(string key)
    {
        // Comes first: the icon and IsEnergy both depend on it.
        CurrencyData = User.Currency.GetCurrencyData(key);
        imageIcon.Sprite = TableCurrencyData.GetIcon();
        UpdateAmount(CurrencyData.Balance);
    }

    public override void Release()
    {
        base.Release();
        CurrencyData = null;
    }

    /// <summary>Energy with how much of it fills up by itself.</summary>
    public void UpdateAmount(int amount) => textAmount.text = IsEnergy ? $"{TextOf(amount)} / {User.Account.MaxEnergy}" : TextOf(amount);

    protected virtual string TextOf(int amount) => amount.ToString();
}
