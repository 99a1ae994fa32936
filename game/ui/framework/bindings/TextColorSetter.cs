/*
 * Hands a bound colour to the label's Tint as it is.
 */
namespace QW.Binding;

public class TextColorSetter : ValueSetter<Label, Color>
{
    public override void UpdateTargetValue(Label target, Color value) => target.Tint = value;
}
