/// <summary>Until new goods come, and what it costs not to wait.</summary>
public class UIMarketTimer : Component, IWidget
{
    public UIText txtPrice;
    public UIText txtLeftTime;

    /// <summary>The new goods have to be seen before they can be sent away for more.</summary>
    TimeToLook restocked;

    public Price price => Logic.Market.GetRerollPrice();

    public void Refresh()
    {
        txtPrice.text = price.price.ToString();
        var left = User.Market.GetResetRemainingTime();
        txtLeftTime.text = Localize.Format(LocalizeKey.Localize_Common_RefreshIn, UtilTime.ToString(left > TimeSpan.Zero ? left : TimeSpan.Zero));
    }

    public void OnClickRefresh()
    {
        if (restocked.IsRunning) return;
        PurchaseManager.Buy(price, RSN.Market, "MarketRefresh", () =>
        {
            restocked.Begin();
            Logic.Market.OnClickRestock();
            Refresh();
        });
    }

    public SceneObject Layout()
    {
        var reroll = Look.PriceButton(Place.Right(340, 60), "Currency_Gem", clicked: OnClickRefresh).Named("Reroll");
        reroll.Children[0].As("Number", out txtPrice);
        return new(nameof(UIMarketTimer), Place.Fill)
        {
            this,
            Look.Body(Place.Fill.Inset(10, 0, 360, 0), align: Align.Left).As(out txtLeftTime),
            reroll.Saying(LocalizeKey.Localize_Common_RefreshNow),
        };
    }
}
