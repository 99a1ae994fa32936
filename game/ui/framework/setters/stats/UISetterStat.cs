/// <summary>A stat with its value.</summary>
public partial class UISetterStat : UISetter
{
    public Label textStatType;
    public Label textStatValue;

    public void Set(StatData data) => Set(data.type, data.value);

    /// <summary>
    /// The type decides both the name and the way the value is written, so a value has to come with
    /// its own type.
    /// </summary>
    public void Set(StatType type, float value)
    {
        SetText(textStatType, StatUtility.ToAbbreviation(type));
        SetText(textStatValue, StatUtility.Format(type, value));
    }
}
