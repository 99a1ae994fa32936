using KOL.Vantor.Table;

/// <summary>A slot of the top bar. It counts to what the player has after a change, and sells energy.</summary>
public partial class UICurrencyElement : UICurrencyElementBase
{
    const int LargestWrittenOut = 9999;
    const float SecondsToCount = 0.33f;

    /// <summary>Where icons of the currency fly to.</summary>
    public Transform offsetDest;
    public Canvas canvas;
    public SceneObject objPurchase;

    Tween tween;

    public bool IsGold => CurrencyData?.Key == CurrencyKey.Currency_Gold;

    public override void Initialize(string key)
    {
        StopCounting();
        base.Initialize(key);
        objPurchase.Active = IsEnergy;
    }

    public void UpdateCurrency(int from) => UpdateAmount(from);

    public void TweenCurrency()
    {
        TweenCurrencyInternal(CurrencyData.GetPreviousBalance(), CurrencyData.Balance, 0, SecondsToCount, Ease.Linear);
        CurrencyData.ClearPrevious();
    }

    public void TweenCurrencyInternal(int from, int to, float delay, float duration, Ease ease)
    {
        StopCounting();
        tween = Tween.Count(from, to, duration, UpdateAmount).Delay(delay).Ease(ease).Unscaled().On(this);
    }

    public void Highlight(bool enable) { }

    public void OnClickPurchase()
    {
        if (IsEnergy && !UIPopupManager.Instance.IsOpen<UIPurchaseEnergyPopup>()) UIPopupUtility.OpenPurchasePopup(TweenCurrency);
    }

    protected override string TextOf(int amount) => IsGold && amount > LargestWrittenOut ? UtilNumber.ToString(amount, 2) : base.TextOf(amount);

    protected override void WhenDisabled() => StopCounting();

    /// <summary>At its end, so that the text is never left on the way.</summary>
    void StopCounting()
    {
        tween?.Kill(complete: true);
        tween = null;
    }
}
