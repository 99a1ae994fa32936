/// <summary>A bar whose front jumps to a new value while what lies behind it follows slowly.</summary>
public partial class DoubleSlider : Component
{
    const float FrontSeconds = 0.25f, BackSeconds = 0.75f;

    public Image imageFront, imageBack;

    float target = 1;

    /// <summary>Where the front stands now.</summary>
    public float Value => imageFront.FillAmount;

    /// <param name="duration">0 for at once; anything else takes as long as it always does.</param>
    public virtual void UpdateBar(float value, float duration)
    {
        if (duration == 0)
        {
            SetValueInstant(value);
            return;
        }
        StopAllTweens();
        Move(imageFront, value, FrontSeconds, Ease.OutCirc);
        Move(imageBack, value, BackSeconds, Ease.InCubic);
        target = value;
    }

    /// <summary>Whatever was on its way stops there.</summary>
    public void SetValueInstant(float value)
    {
        StopAllTweens();
        target = imageFront.FillAmount = imageBack.FillAmount = value;
    }

    public void Rewind() => SetValueInstant(1);

    public void StopAllTweens()
    {
        imageFront.KillTweens();
        imageBack.KillTweens();
    }

    public void SetColor(Color front, Color back) => (imageFront.Tint, imageBack.Tint) = (front, back);

    protected override void WhenEnabled() => Rewind();

    /// <summary>From where it was last sent to, wherever it has come since.</summary>
    void Move(Image fill, float to, float seconds, Ease ease) => Tween.Value(target, to, seconds, amount => fill.FillAmount = amount).Ease(ease).On(fill);
}
