/*
 * Keeps a slider and its background color in step. OnSlided snaps the value, shows it through
 * SetValue and then tells OnSlideCallback; calling SetValue directly doesn't invoke the callback.
 */
using Vantor;

/// <summary>A slider whose background tells whether it stands at 0.</summary>
public class UIToggleSlider : Component
{
    const float Step = 0.2f;

    public Image ImageBG;
    public Slider Slider;
    public Color On = new Color32(50, 212, 37);
    public Color Off = new Color32(242, 51, 49);
    public float TweenDuration = 0.2f;

    public delegate void OnSlide(float value);

    public OnSlide OnSlideCallback { get; set; }

    public float GetValue() => Slider.Value;

    public void SetValue(float value, bool instant)
    {
        // The threshold is about 1e-44, so in practice only 0 gives Off; 0.2 gives On.
        var color = MathF.Abs(value) < float.Epsilon * 8 ? Off : On;
        // Stops a running tint, which could otherwise overwrite the new color.
        ImageBG.KillTweens();
        if (instant) ImageBG.Tint = color;
        else ImageBG.TintTo(color, TweenDuration).Unscaled();
        Slider.SetQuietly(value);
    }

    public void OnSlided(float value)
    {
        value = Util.Snap(value, Step);
        SetValue(value, instant: false);
        OnSlideCallback?.Invoke(value);
    }
}
