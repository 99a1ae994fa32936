/*
 * Shows a creature's skeleton with its rate as a text and two bars, all from values that the
 * caller passes in, and works out nothing itself but the tint of the rate bar.
 */
using KOL.Vantor.Table;

/// <summary>The creature that is to be caught, and how likely that is.</summary>
public partial class UICaptureRate : Component
{
    public Skeleton skeleton;
    public UIText textCaptureRate;
    public Image imageCaptureRate;
    public Image imageCaptureBonusRate;
    public Slider sliderCaptureRate;

    /// <summary>Where the next throw would begin.</summary>
    public Slider silderCaptureBonusRate;

    public void Refresh(TableCreatureEvoData tableCreatureEvoData, in CaptureRateData captureRateData, float bonusRate)
    {
        // The capture popup calls this for every step of its rising rate, so the skeleton is
        // loaded only when the spine differs; otherwise the clip would start over each time.
        // Before the first load Data may be null, which also counts as different.
        if (skeleton.Data?.Name != tableCreatureEvoData.spine)
        {
            skeleton.SetSkeletonAnimation(tableCreatureEvoData.spine, loop: true, "Idle");
            skeleton.FitInto(FigureWidth, FigureHeight);
        }
        textCaptureRate.text = Localize.Format(LocalizeKey.Localize_CaptureRate, Localize.Get(captureRateData.localize));
        RefreshRate(captureRateData.rate);
        silderCaptureBonusRate.Value = bonusRate;
    }

    public void RefreshRate(float from)
    {
        sliderCaptureRate.Value = from;
        imageCaptureRate.Tint = CaptureRateData.Create(from).color;
    }
}
