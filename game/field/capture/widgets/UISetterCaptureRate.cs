/// <summary>A chance in four steps.</summary>
public class UISetterCaptureRate : UISetter
{
    /// <summary>
    /// Lower bounds of the upper three steps, each inclusive: exactly 0.35 is already medium.
    /// </summary>
    const float CAPTURE_RATE_HIGH = 0.7f, CAPTURE_RATE_MEDIUM = 0.35f, CAPTURE_RATE_LOW = 0.18f;

    public Image bar;
    public Image fill;
    public UIText text;

    public void Set(float rate)
    {
        bar.FillAmount = GetCaptureFillAmount(rate);
        SetText(text, GetCaptureText(rate));
    }

    /// <summary>
    /// The arms are tried from the top, so the bounds must stay in falling order. A rate of 0.5
    /// misses 0.7, meets 0.35 and fills 0.6 of the bar.
    /// </summary>
    public static float GetCaptureFillAmount(float rate) => rate switch
    {
        >= CAPTURE_RATE_HIGH => 0.8f,
        >= CAPTURE_RATE_MEDIUM => 0.6f,
        >= CAPTURE_RATE_LOW => 0.4f,
        _ => 0.2f,
    };

    /// <summary>
    /// Uses the same bounds as the fill, so text and bar agree. Anything below 0.18, even a
    /// negative rate, ends in the last arm.
    /// </summary>
    public static string GetCaptureText(float rate) => rate switch
    {
        >= CAPTURE_RATE_HIGH => "Rate : High",
        >= CAPTURE_RATE_MEDIUM => "Rate : Medium",
        >= CAPTURE_RATE_LOW => "Rate : Low",
        _ => "Rate : Very Low",
    };
}
