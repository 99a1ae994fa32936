using KOL.Vantor.Table;

public class UICaptureRetryDialogPopupParam(string key, int attempt, float baseSuccessRate, float totalSuccessRate, CaptureRateData captureRateData, TableCreatureEvoData tableCreatureEvoData, UICaptureRetryDialogPopupParam.RetryDialogueCloseHandler onRetryDialogueClosed)
{
    /// <param name="isContinue">Another throw was paid for.</param>
    public delegate void RetryDialogueCloseHandler(bool isContinue);

    public readonly RetryDialogueCloseHandler OnRetryDialogueClosed = onRetryDialogueClosed;

    /// <summary>Of the creature.</summary>
    public readonly string Key = key;

    /// <summary>How often a net was thrown at it.</summary>
    public readonly int Attempt = attempt;
    public readonly float BaseSuccessRate = baseSuccessRate;

    /// <summary>Of the throw that missed.</summary>
    public readonly float TotalSuccessRate = totalSuccessRate;
    public readonly CaptureRateData CaptureRateData = captureRateData;
    public readonly TableCreatureEvoData TableCreatureEvoData = tableCreatureEvoData;
}
