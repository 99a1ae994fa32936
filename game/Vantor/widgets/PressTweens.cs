namespace Vantor;

/// <summary>How what is pressed gives way and springs back, as the theme says.</summary>
public sealed class PressTweens
{
    Tween inTweener;
    Tween outTweener;

    public void Down(Transform target)
    {
        outTweener?.Pause();
        if (inTweener is null) inTweener = target.ScaleTo(VantorTheme.ButtonInScale, VantorTheme.ButtonInDuration).Ease(VantorTheme.ButtonInCurve).Unscaled();
        else inTweener.Restart();
    }

    public void Up(Transform target)
    {
        inTweener?.Pause();
        if (outTweener is null) outTweener = target.ScaleTo(VantorTheme.ButtonOutScale, VantorTheme.ButtonOutDuration).Ease(VantorTheme.ButtonOutCurve).Unscaled();
        else outTweener.Restart();
    }

    /// <summary>Ends both at once and forgets them.</summary>
    public void Stop()
    {
        inTweener?.Kill(complete: true);
        outTweener?.Kill(complete: true);
        inTweener = outTweener = null;
    }
}
