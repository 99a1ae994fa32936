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
        if (skeleton.Data?.Name != tableCreatureEvoData.spine) Show(tableCreatureEvoData.spine);
        textCaptureRate.text = Localize.Format(LocalizeKey.Localize_CaptureRate, Localize.Get(captureRateData.localize));
        RefreshRate(captureRateData.rate);
        silderCaptureBonusRate.Value = bonusRate;
    }

    public void RefreshRate(float from)
    {
        sliderCaptureRate.Value = from;
        imageCaptureRate.Tint = CaptureRateData.Create(from).color;
    }

    /// <summary>Small and large ones fill the same room.</summary>
    void Show(string spine)
    {
        skeleton.SetSkeletonAnimation(spine, loop: true, "Idle");
        var figure = skeleton.Figure;
        if (figure.Height > 0) skeleton.Transform.LocalScale = new Vector3(Math.Min(FigureHeight / figure.Height, FigureWidth / figure.Width));
    }
}
