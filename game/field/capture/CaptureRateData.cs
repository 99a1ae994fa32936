/// <summary>How likely a catch is, in a word and a colour.</summary>
/// <param name="rate">1 is certain.</param>
/// <param name="localize">The key of the word.</param>
public readonly record struct CaptureRateData(float rate, string localize, Color color)
{
    static readonly Color high = new(0, 1, 0, 1), middle = new(1, 235 / 255f, 4 / 255f, 1), low = new(1, 0, 0, 1);

    public static CaptureRateData Create(float rate) =>
        rate >= Table.Define.CAPTURE_GAUGE_HI ? new(rate, LocalizeKey.Localize_CaptureRate_Hi, high)
        : rate >= Table.Define.CAPTURE_GAUGE_MID ? new(rate, LocalizeKey.Localize_CaptureRate_Mid, middle)
        : new(rate, LocalizeKey.Localize_CaptureRate_Lo, low);
}
