namespace UI;

/// <summary>The health of a whole team.</summary>
public class UISetterTotalHpBar : UISetter
{
    public Image bar;
    public Label txt;

    /// <param name="value">From 0 to 1.</param>
    public void Set(float value, float amount)
    {
        bar.FillAmount = value;
        SetText(txt, $"{amount:0}");
    }
}
