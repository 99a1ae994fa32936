/*
 * Asks after a missed throw whether the player pays for another one. Initialize picks the cost
 * from the number of throws so far, and Refresh shows it beside the rates. Both buttons end in
 * Answer, Continue only after a successful purchase, and the callback in Param carries out the
 * decision.
 */
using KOL.Vantor.Table;

/// <summary>So close! Another throw costs gems, more each time, and begins where this one ended.</summary>
public partial class UICaptureRetryDialogPopup : BaseUIPopup<UICaptureRetryDialogPopupParam>
{
    public UIText textGem;
    public UICaptureRate uiCaptureRate;

    public IReadOnlyList<int> Costs { get; private set; }

    /// <summary>Which of the costs it is. The last one stays.</summary>
    public int Attempts { get; private set; }

    public Price Price => new(CurrencyKey.Currency_Gem, Costs[Attempts]);

    public override CurrencyState[] Currencies => CurrencyState.Gem;

    /// <summary>The creature waits for an answer.</summary>
    public UICaptureRetryDialogPopup() => SupportsBackKey = false;

    public override void Initialize()
    {
        base.Initialize();
        Costs = Table.Define.FIELD_CAPTURE_SWING_COST;
        // Attempt is already 1 after the first throw, hence the minus one. With three costs, the
        // fifth miss gives min(4, 2) = 2, the last of them.
        Attempts = Math.Min(Param.Attempt - 1, Costs.Count - 1);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        textGem.text = Costs[Attempts].ToString();
        // The next throw starts at this total plus the base rate: a total of 0.45 and a base of
        // 0.3 put the second bar at 0.75.
        uiCaptureRate.Refresh(Param.TableCreatureEvoData, Param.CaptureRateData, Param.BaseSuccessRate + Param.TotalSuccessRate);
    }

    public void OnContinueClick() => PurchaseManager.Instance.Purchase(Price, RSN.FieldCaptureSpin, Param.Key, OnPurchased, PurchaseFailResponse.Popup);

    public void OnGiveUpClick() => Answer(false);

    void OnPurchased(PurchaseResult result)
    {
        // Without success nothing is answered, so the dialog stays open and the player can still
        // choose.
        if (result != PurchaseResult.Success) return;
        Answer(true);
        LOG.Send_CREATURE_CAPTURE_RETRY(Param.Key, Param.Attempt);
    }

    void Answer(bool isContinue)
    {
        Param.OnRetryDialogueClosed?.Invoke(isContinue);
        OnClosePopup();
    }
}
