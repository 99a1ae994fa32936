/*
 * Makes a stat modifier of a value, with the row's modeType and source.
 */
namespace KOL.Vantor.Table;

public partial class TableOptionData
{
    public StatModifier CreateStatModifier(float value) => new(value, modeType, source);
}
