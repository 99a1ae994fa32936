/// <summary>How much the player has of what something costs.</summary>
public partial class UIDetailPrice : Component
{
    public const string RED_COLOR_TAG = "<color=red>";
    public const string GREEN_COLOR_TAG = "<color=green>";
    public const string END_COLOR_TAG = "</color>";

    public Image imageIcon;
    public Label textPrice;

    /// <summary>Green when it is enough, else red.</summary>
    public bool useColoring;

    public void Refresh(Price price)
    {
        var balance = User.Currency.GetValue(price.currencyKey);
        imageIcon.Sprite = price.Data.GetIcon();
        textPrice.Text = useColoring
            ? $"{(balance >= price.price ? GREEN_COLOR_TAG : RED_COLOR_TAG)}{balance}{END_COLOR_TAG}/{price.price}"
            : $"{balance}/{price.price}";
    }
}
