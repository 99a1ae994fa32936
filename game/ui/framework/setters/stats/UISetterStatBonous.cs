/// <summary>What comes on top of a stat.</summary>
public partial class UISetterStatBonous : UISetter
{
    public Label textStatBonus;
    /// <summary>
    /// Read at each Set, so a change shows with the next bonus that isn't zero.
    /// </summary>
    public Color Color = new(0.4f, 1, 0.13f);

    public void Set(StatType type, float value)
    {
        // No bonus leaves the text empty instead of showing a plus with a zero.
        if (value == 0) SetText(textStatBonus, "");
        else SetText(textStatBonus, StatUtility.TEXT_PLUS + StatUtility.Format(type, value), Color);
    }
}
