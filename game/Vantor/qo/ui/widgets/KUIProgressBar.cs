/*
 * Every property setter goes through SetValues, which stores the three numbers and redraws slider
 * and text together. WhenCreated must have run before, since it finds the slider and prepares the
 * format. Writing the public fields directly redraws nothing.
 */
namespace qo;

/// <summary>Shows a value between two others on the slider of its object, and as text.</summary>
public class KUIProgressBar : KUIElement
{
    public float minValue;
    public float maxValue = 1;
    public float value;

    /// <summary>VAL, MIN and MAX stand for the numbers.</summary>
    public string stringFormatter = "{VAL:#,##0.00} / {MAX:#,##0.00}";

    public Label uiLabel;

    string stringFormatterCached;
    Slider uiSlider;

    public float MinValue { get => minValue; set => SetValues(value, maxValue, this.value); }
    public float MaxValue { get => maxValue; set => SetValues(minValue, value, this.value); }
    public float Value { get => value; set => SetValues(minValue, maxValue, value); }

    public void SetValues(float min, float max, float val)
    {
        (minValue, maxValue, value) = (min, max, val);
        // With 0, 200 and 50 the slider gets 0.25; a value above the maximum gives 1. The equality
        // case also avoids 0/0 when all three are equal.
        uiSlider.Value = value == maxValue ? 1 : MathF.Min((value - minValue) / (maxValue - minValue), 1);
        uiLabel.Text = string.Format(stringFormatterCached, value, minValue, maxValue);
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        uiSlider = Get<Slider>();
        // Turns {VAL:#,##0.00} into {0:#,##0.00}; the indexes must match the order of arguments in
        // SetValues.
        stringFormatterCached = stringFormatter.Replace("VAL", "0").Replace("MIN", "1").Replace("MAX", "2");
    }
}
