/// <summary>How much a stat would rise or fall.</summary>
public partial class UISetterStatValueChanged : UISetter
{
    public ActiveToggler toggleUp;
    public ActiveToggler toggleDown;
    public Label textStatValueChanged;
    public Color ColorIncrease = new(0.98f, 0.95f, 0.17f);
    public Color ColorDecrease = new(0.96f, 0.18f, 0.16f);

    /// <summary>
    /// The sign picks mark and color, and only the magnitude is formatted: -5 shows toggleDown and
    /// the text for 5 in ColorDecrease. At 0 both comparisons fail, so both marks go off and the
    /// text is emptied.
    /// </summary>
    public void Set(StatType statType, float valueChanged)
    {
        SetToggle(toggleUp, valueChanged > 0);
        SetToggle(toggleDown, valueChanged < 0);
        if (valueChanged == 0) SetText(textStatValueChanged, "", Color.White);
        else SetText(textStatValueChanged, StatUtility.Format(statType, MathF.Abs(valueChanged)), valueChanged > 0 ? ColorIncrease : ColorDecrease);
    }
}
